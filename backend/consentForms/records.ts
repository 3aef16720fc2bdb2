// The filled forms of each account. Bookings and deposits make and read theirs through these functions too.
import { randomUUID } from 'node:crypto';
import dayjs from 'dayjs';
import { type Id, sameId } from '@/constants/values';
import type { ConsentFormHistoryEntry, FilledConsentFormRecord } from '@/store/consentForms/types';
import { perAccount } from '../area';
import type { Account, Backend } from '../Backend';
import { formattedPhoneOf } from '../clients/records';
import { countFilledForm } from '../home';
import { hasRecords } from '../seed';
import { blankFields, changesOf, type FormChange, type FormFields, withChange } from './fields';
import { seedForms } from './seed';

export type StoredForm = {
  id: number;
  /** The secret in the addresses of its PDF and of the page on which the client completes it. */
  token: string;
  fields: FormFields;
  /** "sent" waits for the client. */
  status: 'draft' | 'sent' | 'filled';
  wasForwarded: boolean;
  /** The user ids of the prescribers who may read it. */
  prescriberIds: Id[];
  /** The day on which each photograph came, by its address. */
  addedOn: Record<string, string>;
  history: ConsentFormHistoryEntry[];
};

const newForm = (id: number, status: StoredForm['status'], fields: FormFields): StoredForm => ({
  id,
  token: randomUUID(),
  fields,
  status,
  wasForwarded: status === 'sent',
  prescriberIds: [],
  addedOn: {},
  history: [historyEntry(1, ['Consent form created'])],
});

function historyEntry(cfru_id: number, updates: string[]) {
  return { cfru_id, added_date: dayjs().format('DD MMM YYYY, HH:mm'), cfru_ip: '127.0.0.1', updates };
}

export const filledFormsOf = perAccount((account) => {
  const seeds = hasRecords(account) ? seedForms(account) : [];
  const forms = seeds.map(({ change, status, prescriberIds }, index): StoredForm => ({
    ...newForm(index + 1, status, withChange(account, blankFields(), change)),
    prescriberIds,
  }));
  return { forms, lastId: 100 };
});

export const findFilledForm = (account: Account, formId: Id | undefined) =>
  filledFormsOf(account).forms.find((form) => sameId(form.id, formId));

/** Makes a form: from nothing, or as a copy of the fields of `original`. */
export function addFilledForm(
  account: Account,
  status: StoredForm['status'],
  change: FormChange,
  original?: StoredForm,
) {
  const all = filledFormsOf(account);
  const start = original ? structuredClone(original.fields) : blankFields();
  const form = {
    ...newForm(++all.lastId, status, withChange(account, start, change)),
    addedOn: { ...original?.addedOn },
  };
  all.forms.push(form);
  return form;
}

export function noteInHistory(form: StoredForm, updates: string[]) {
  if (updates.length) form.history.unshift(historyEntry(form.history.length + 1, updates));
}

/** Changes the fields that `change` names, and notes what differs in the history. */
export function changeFilledForm(account: Account, form: StoredForm, change: FormChange) {
  const fields = withChange(account, form.fields, change);
  noteInHistory(form, changesOf(form.fields, fields));
  form.fields = fields;
}

export function completeFilledForm(account: Account, form: StoredForm) {
  if (form.status !== 'filled') countFilledForm(account, form.fields.total_amount);
  form.status = 'filled';
}

export function removeFilledForm(account: Account, form: StoredForm) {
  const all = filledFormsOf(account);
  all.forms = all.forms.filter((it) => it !== form);
}

export const pdfAddressOf = (form: StoredForm, backend: Backend) => `${backend.url}consent-forms/${form.token}/pdf`;

/** A form as the web service gives it. */
export function recordOf(form: StoredForm, backend: Backend) {
  const { fields } = form;
  // Seeded pictures are kept by their path on the site.
  const whole = (address: string) => address && new URL(address, backend.url).href;
  const dated = (addresses: string[]) => addresses.map((it) => ({ date: form.addedOn[it] ?? shownDate(form) }));
  return {
    ...fields,
    elementId: form.id,
    pdf: pdfAddressOf(form, backend),
    treatment_names: fields.treatments.map((it) => it.name).join(', '),
    formatted_phone_no: formattedPhoneOf({
      cl_dt_id: fields.client_id,
      cl_dt_mobile: fields.client_mobile,
      cl_dt_phone_country: fields.client_phone_no_country,
    }),
    before_images: fields.before_images.map(whole),
    after_images: fields.after_images.map(whole),
    before_dated: dated(fields.before_images),
    after_dated: dated(fields.after_images),
    client_signature_image: whole(fields.client_signature_image),
    user_signature_image: whole(fields.user_signature_image),
  } satisfies FilledConsentFormRecord;
}

export const shownDate = ({ fields }: StoredForm) => fields.date && dayjs(fields.date).format('DD MMM YYYY');

/** A client's forms, newest first, as the client's details list them. */
export const consentEntriesOf = (account: Account, clientId: Id, backend: Backend) =>
  filledFormsOf(account)
    .forms.filter((form) => form.status !== 'sent' && sameId(form.fields.client_id, clientId))
    .reverse()
    .map((form) => ({
      consent_id: form.id,
      consent_form_name: form.fields.form_types.map((it) => it.name).join(', '),
      clinic_name: form.fields.clinic_name,
      date: shownDate(form),
      is_draft: form.status === 'draft',
      pdf: pdfAddressOf(form, backend),
    }));

/** Mails the client the address of the page on which to complete the form. */
export function sendFormLink(form: StoredForm, backend: Backend, personalText = '') {
  backend.mails.push({
    to: form.fields.client_email,
    subject: 'Please complete your consent form',
    text: `Dear ${form.fields.client_name}, ${personalText} ${backend.url}consent-forms/${form.token}`,
  });
}
