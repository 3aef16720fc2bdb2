import { UploadedForms } from '@/components/prescriptions';
import { DetailRow, FormButton, groupOf, useField } from '@/components/ui';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import type { SectionProps } from '../prescriptionValues';

/** The evidence that came with the request. */
export function Documents({ form }: SectionProps) {
  const [opened] = useField(form, 'request');
  const [isRequested] = useField(groupOf(form, 'patient'), 'isRequested');
  const request = isRequested ? opened : undefined;
  const uploads = request?.uploaded_consent_forms;
  return (
    <>
      <PdfButton label="View consent form" pdf={request?.consent_form_pdf} />
      <PdfButton label="View medical form" pdf={request?.medical_form_pdf} />
      {!!uploads?.length && (
        <DetailRow label="Uploaded Consent Form :">
          <UploadedForms uploads={uploads} />
        </DetailRow>
      )}
    </>
  );
}

const PdfButton = ({ label, pdf }: { label: string; pdf?: string | null }) =>
  !!pdf && (
    <FormButton outlined click={() => openRoute(Routes.PDF_VIEWER, { pdf })}>
      {label}
    </FormButton>
  );
