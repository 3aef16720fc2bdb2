import type { Flag, Id } from '@/constants/values';
import type { PickedFile } from '@/platform/PickedFile';
import type { ListOf } from '@/services/envelope';

export type ConsentFormTemplateRecord = {
  con_frm_id: number;
  con_frm_prnt_id?: Id | null;
  con_frm_name: string;
  /** The disclaimer text. */
  con_frm_content: string | null;
  /** Anything but "active" is inactive. */
  con_frm_status: string;
  /** 0 or empty without a category. */
  con_frm_category_id?: Id | null;
  /** A question that was saved empty may come back as null. */
  consent_form_data?: { questions?: (string | null)[] | null } | null;
};

export type ConsentFormCategory = { cfc_id: number; cfc_name: string };

export type ConsentFormTemplateQuery = {
  page?: number;
  search?: string;
  limit?: -1;
  sortBy?: 'con_frm_name';
  sortOrder?: 'ASC';
  'request-from'?: 'app' | 'filter-consent-forms';
  /** Asks for just these templates. */
  form_ids?: Id[];
};

export type ConsentFormTemplateList = ListOf<ConsentFormTemplateRecord> & {
  'allow-consent-form-fill': boolean;
  'consent-form-restriction-message': string;
};

export type ConsentFormTemplateSavePayload = {
  /** Left out for a new template. */
  elementId?: Id;
  name: string;
  content: string;
  questions: string[];
  /** 0 for none. Left out, the template keeps its category. */
  category_id?: Id;
};

/** Whether the filled forms carry one field; for the two photograph counts, how many they may hold. */
export type FormSetting = { name: string; label: string; value: Flag | number | string };

/** Every setting by its name: switches as flags, counts as text. */
export type FormSettingsSavePayload = Record<string, FormSetting['value']>;

export type AftercareTemplateRecord = {
  aftcr_dc_id: number;
  aftcr_dc_parent_id?: Id | null;
  aftcr_dc_name: string;
  aftcr_dc_status: 'active' | 'hidden';
  /** The document's file name. Without one, `document_file` and `doc_type` mean nothing. */
  aftcr_dc_file?: string | null;
  /** The document's address. */
  document_file?: string | null;
  /** The document's media type. */
  doc_type?: string | null;
};

export type AftercareTemplateQuery = {
  page?: number;
  search?: string;
  limit?: -1;
  sortBy: 'aftcr_dc_name';
  sortOrder: 'ASC';
  'request-from'?: 'filter-aftercares';
};

export type AftercareTemplateSavePayload = {
  name: string;
  /** "1" is active, "0" hidden. */
  status: '1' | '0';
  /** Left out for a new template. */
  elementId?: Id;
  /** Left out, the template keeps its document. */
  template_file?: PickedFile;
};

export type AftercareForwardPayload = {
  template_id: Id;
  /** 0 for someone who is not in the directory. */
  client_id: Id;
  client_name: string;
  client_email: string;
};
