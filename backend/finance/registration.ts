/*
 * Takes in the finance registration form and merges it into the settings held on the account's
 * user. The merging is exported apart from the endpoint, so that another form carrying the same
 * fields can use it.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { LOAN_TEXT_KEYS, type LoanSettings } from '@/store/finance/types';
import { app, type Area, endpoint, ok } from '../area';
import type { Account, Backend } from '../Backend';

/**
 * Two form fields fill the same setting. If both bring a file, `training_certificate` wins, as it
 * comes later.
 */
const DOCUMENTS = {
  certificate: 'certificate_doc_url',
  training_certificate: 'certificate_doc_url',
  insurance_document: 'insurance_doc_url',
  identity_document: 'identity_doc_url',
} as const;

/** Keeps what a registration form holds of the finance details. The account then waits for approval, unless it has it. */
export async function keepLoanSettings({ user }: Account, body: Record<string, unknown>, backend: Backend) {
  // Works on a copy that replaces the old settings only after every upload is kept, so a failing
  // upload leaves the user as before.
  const settings: LoanSettings = { ...user.usr_additional_data?.ridi8ru_loan_settings };
  for (const [name, key] of Object.entries({ ...LOAN_TEXT_KEYS, business_status: 'business_status' }))
    if (key in body) Object.assign(settings, { [name]: body[key] });
  for (const [key, name] of Object.entries(DOCUMENTS)) {
    const file = body[key];
    if (file instanceof File) settings[name] = await backend.keepUpload(file);
  }
  if (body.ridi8ru_esign) settings.signature_url = backend.keepPicture(body.ridi8ru_esign as string);

  user.usr_additional_data = { ...user.usr_additional_data, ridi8ru_loan_settings: settings };
  // Status 2 survives a new submission; any other becomes 1.
  if (Number(user.usr_ridi8ru_status) !== 2) user.usr_ridi8ru_status = 1;
}

/**
 * Optional, since a document left out leaves the stored one in place.
 */
const file = z.instanceof(File).optional();
export const SUBMITTED = 'Your finance details have been submitted.';

export const registration: Area = {
  endpoints: [
    endpoint({
      path: API_URL.LS_SUBMIT,
      body: z.strictObject({
        ...Object.fromEntries(Object.values(LOAN_TEXT_KEYS).map((key) => [key, z.string()])),
        business_status: z.enum(['Sole trader', 'Limited Company', 'Partnership']),
        certificate: file,
        insurance_document: file,
        identity_document: file,
        ridi8ru_esign: z.base64().min(1).optional(),
        'provider-type': z.literal('ridi8ru'),
        'request-from': app,
      }),
      async answer({ account, backend, body }) {
        await keepLoanSettings(account, body, backend);
        return ok({}, SUBMITTED);
      },
    }),
  ],
};
