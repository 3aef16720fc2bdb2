import type { PickedFile } from '@/platform/PickedFile';
import type { AftercareTemplateRecord, AftercareTemplateSavePayload } from '@/store/practice/templateTypes';

/** What the editor sheet holds. */
export type AftercareDraft = {
  /** 0 for a new template. */
  id: number;
  name: string;
  isShown: boolean;
  stored: { name: string; address: string; isPicture: boolean } | undefined;
  picked: PickedFile | undefined;
};

export const NEW_DRAFT: AftercareDraft = { id: 0, name: '', isShown: true, stored: undefined, picked: undefined };

export const draftOf = ({
  aftcr_dc_file,
  document_file,
  doc_type,
  ...template
}: AftercareTemplateRecord): AftercareDraft => ({
  id: template.aftcr_dc_id,
  name: template.aftcr_dc_name,
  isShown: template.aftcr_dc_status === 'active',
  stored: aftcr_dc_file
    ? { name: aftcr_dc_file, address: document_file ?? '', isPicture: !!doc_type?.includes('image') }
    : undefined,
  picked: undefined,
});

export const saveBodyOf = ({ id, name, isShown, picked }: AftercareDraft): AftercareTemplateSavePayload => ({
  name,
  status: isShown ? '1' : '0',
  elementId: id || undefined,
  template_file: picked,
});
