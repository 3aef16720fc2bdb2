/*
 * Builds sixteen consent forms for an account out of records it already has. Clients and
 * treatments are taken in turn by index, so each form joins a real client to a real treatment, and
 * the status at that index decides how far the form is filled in. Nothing is stored here: the
 * caller gets the list of changes with their statuses and prescribers.
 */
import dayjs from 'dayjs';
import { DateFormat } from '@/constants/DateFormat';
import type { Account } from '../Backend';
import { clientsOf } from '../clients/records';
import { practiceOf } from '../practice/clinicSeed';
import { type FormChange, questionsOf } from './fields';

export const FACE = 'resources/facial-mapping/def-image-app.png';
export const SIGNATURE = 'pictures/signature.png';

/** The user id of the account "prescriber". */
const PRESCRIBER = 2;

/** Oldest first: twelve filled forms of the first four clients, a draft, and three that wait for their clients. */
const STATUSES = [...Array<'filled'>(12).fill('filled'), 'draft', 'sent', 'sent', 'sent'] as const;

/**
 * Dates lie six days apart around the draft: index 0 falls 72 days ago, the draft at index 12
 * today, and the last form 18 days ahead.
 */
export function seedForms(account: Account) {
  const clients = clientsOf(account).clients.slice(0, 4);
  const { treatments } = practiceOf(account);
  // Without this, the index modulo 0 would be NaN, and reading a field of the missing client would
  // throw.
  if (!clients.length || !treatments.length) return [];

  return STATUSES.map((status, index) => {
    const client = clients[index % clients.length];
    const treatment = treatments[index % treatments.length];
    const form_types = (treatment.additional_data?.consent_forms ?? []).map(Number);
    const [price, deposit] = [Number(treatment.cln_treat_price), Number(treatment.additional_data?.deposit)];
    const change: FormChange = {
      form_types,
      date: dayjs()
        .add((index - 12) * 6, 'day')
        .format(DateFormat.dd_MM_yyyy),
      client_id: client.cl_dt_id,
      client_name: client.cl_dt_name ?? '',
      client_email: client.cl_dt_email ?? '',
      client_mobile: client.cl_dt_mobile ?? '',
      client_dob: client.readable_dob ?? '',
      client_address: client.cl_dt_address ?? '',
      client_postcode: client.cl_dt_postcode ?? '',
      clinic_id: treatment.cln_id,
      treatments: [treatment.cln_treat_id],
      aftercare_ids: (treatment.additional_data?.aftercare_docs ?? []).map(Number),
      total_amount: price,
      deposit_amount: deposit,
      due_amount: price - deposit,
    };
    // A draft is still unsigned; a sent form has the user's signature but neither answers nor the
    // client's.
    if (status !== 'draft') change.user_signature_image = SIGNATURE;
    if (status === 'filled') {
      // The first three questions get answer 0, the rest 1, whatever the form types ask.
      change.qas = questionsOf(account, form_types).map((it, place) => ({ ...it, answer: place < 3 ? 0 : 1 }));
      change.client_signature_image = SIGNATURE;
      change.before_images = [FACE];
    }
    return { change, status, prescriberIds: index < 3 ? [PRESCRIBER] : [] };
  });
}
