/*
 * Holds the rules for a form with a registration number and two document slots, from the user
 * record to the request. `withStored` fills what the form leaves empty, the checks decide whether
 * it is complete, and `documentsRequestOf` builds the request. Of the slots it sends only newly
 * picked files, so a stored document is not uploaded again.
 */
import { type Check, isSlotFilled, type SlotContent } from '@/components/ui';
import type { DocumentsRequest, UserDocument, UserRecord } from '@/store/accounts/types';

type DocumentsForm = {
  registrationNo: string;
  /**
   * Belongs to the number on record, so `withStored` blanks it when the form already holds a
   * number.
   */
  registrationStatus: string;
  qualification: SlotContent;
  identity: SlotContent;
};

export const NO_DOCUMENTS: DocumentsForm = {
  registrationNo: '',
  registrationStatus: '',
  qualification: {},
  identity: {},
};

export const WHAT_IS_NEEDED =
  'Please provide GMC,GDC,NMC or GPHC number OR upload supporting qualifications document AND upload ID, Passport or Driving license document.';

export const documentsChecks: Check<DocumentsForm>[] = [
  {
    field: 'registrationNo',
    // A number of blanks trims to nothing and then needs the qualification.
    when: (form) => !form.registrationNo.trim() && !isSlotFilled(form.qualification),
    message: WHAT_IS_NEEDED,
  },
  { field: 'identity', when: (form) => !isSlotFilled(form.identity), message: WHAT_IS_NEEDED },
];

function slotWith(slot: SlotContent, stored?: UserDocument): SlotContent {
  // A fresh pick wins over the record.
  if (slot.picked || !stored?.usr_doc_doc) return slot;
  return { url: stored.document_url, name: stored.usr_doc_doc, status: stored.usr_doc_status };
}

/** The form with what is on record, wherever the user has not entered something new. */
export const withStored = (form: DocumentsForm, user: UserRecord): DocumentsForm => ({
  registrationNo: form.registrationNo || String(user.usr_reg_no ?? ''),
  registrationStatus: form.registrationNo ? '' : (user.usr_reg_no_status ?? ''),
  qualification: slotWith(form.qualification, user.documentsList?.[0]),
  identity: slotWith(form.identity, user.documentsList?.[1]),
});

function partOf({ picked }: SlotContent, index: 0 | 1) {
  if (!picked) return {};
  // The key carries the slot's index: for the identity, `doc_data_1` or `document-1`.
  return 'base64' in picked ? { [`doc_data_${index}`]: picked.base64 } : { [`document-${index}`]: picked };
}

export const documentsRequestOf = (form: DocumentsForm): DocumentsRequest => ({
  registration_no: form.registrationNo,
  ...partOf(form.qualification, 0),
  ...partOf(form.identity, 1),
});
