import type { FormStep, UploadedImages } from '@/store/consentForms/types';
import type { FieldsData } from '@/store/practice/fieldsData';
import { type ConsentCheck, stepChecks } from '../consentChecks';
import { type ConsentValues, storedPictures } from '../consentValues';

export type Step = {
  key: 'forms' | 'client' | 'batch' | 'signature' | 'treatment' | 'before-after' | 'final';
  /** Its place among all seven, whichever of them show. */
  formstep: FormStep;
  /** It shows while the customisation has one of these on; without any, always. */
  fields?: string[];
  checks?: ConsentCheck[];
  /** Only for a step with pictures: what their upload changes in the form. The other steps' pictures stay. */
  afterUpload?: (stored: UploadedImages) => Partial<ConsentValues>;
};

const STEPS: Step[] = [
  { key: 'forms', formstep: 'step1', checks: stepChecks.forms },
  { key: 'client', formstep: 'step2', checks: stepChecks.client },
  {
    key: 'batch',
    formstep: 'step3',
    fields: ['batch_no_files', 'client_id_file'],
    afterUpload: ({ client_id_image, batch_no_images }) => ({
      ...(client_id_image && { clientIdPictures: storedPictures([client_id_image]) }),
      ...(batch_no_images && { batchPictures: storedPictures(batch_no_images) }),
    }),
  },
  {
    key: 'signature',
    formstep: 'step4',
    fields: ['client_signature_file', 'user_signature_file'],
    checks: stepChecks.signature,
    afterUpload: () => ({}),
  },
  {
    key: 'treatment',
    formstep: 'step5',
    fields: ['aftercare', 'clinic', 'treatments', 'total_amount', 'deposit_amount', 'discount', 'due_amount'],
    checks: stepChecks.treatment,
  },
  {
    key: 'before-after',
    formstep: 'step6',
    fields: ['before_image_file_no', 'after_image_file_no'],
    afterUpload: ({ before_images, after_images }) => ({
      ...(before_images && { beforePictures: storedPictures(before_images) }),
      ...(after_images && { afterPictures: storedPictures(after_images) }),
    }),
  },
  { key: 'final', formstep: 'step7', afterUpload: () => ({ isMapUpdated: false }) },
];

/** The steps that the customisation leaves. */
export const stepsOf = (fieldsData: FieldsData) =>
  STEPS.filter(({ fields }) => !fields || fields.some((name) => fieldsData[name]));
