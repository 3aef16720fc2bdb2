/*
 * Gives and saves an account's settings for the fields of the consent form, each either a switch
 * or a number of photos. The keys of LABELS drive everything: the starting values, the shape of a
 * save, the order of the answer and the loop that stores. A save replaces the whole set at once.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import type { Empty } from '@/services/envelope';
import { isCount, toggleOf } from '@/store/practice/fieldsData';
import type { FormSetting, FormSettingsSavePayload } from '@/store/practice/templateTypes';
import { type Area, endpoint, nothing, ok, perAccount, refuse } from '../area';

/**
 * A key added here also becomes required in a save.
 */
const LABELS = {
  treatment_date: 'Treatment Date',
  dob: 'Date of Birth',
  address: 'Address',
  house_no: 'House Number',
  street_name: 'Street Name',
  city: 'City',
  postcode: 'Postcode',
  phone_no: 'Mobile Number',
  client_id_file: 'Client ID Photo',
  batch_no_files: 'Batch Number Photos',
  client_signature_file: 'Client Signature',
  user_signature_file: 'Practitioner Signature',
  clinic: 'Clinic',
  treatments: 'Treatments',
  aftercare: 'Aftercare',
  total_amount: 'Treatment Price',
  deposit_amount: 'Deposit',
  discount: 'Discount',
  due_amount: 'Amount Due',
  before_image_file: 'Before Photos',
  before_image_file_no: 'Before Treatment Photos',
  after_image_file: 'After Photos',
  after_image_file_no: 'After Treatment Photos',
  notes: 'Notes',
  payment_type: 'Payment Method',
};

const NAMES = Object.keys(LABELS);
const MOST_PHOTOS = 10;

/** Every field starts switched on, with three photographs before and three after. */
export const customisationOf = perAccount(
  () => Object.fromEntries(NAMES.map((name) => [name, isCount(name) ? 3 : true])) as Record<string, boolean | number>,
);

/**
 * Counts arrive as text and switches as booleans or 1 and 0. Each count also brings a boolean
 * under the name from toggleOf; where that name is already a key, this later entry decides its
 * shape.
 */
const wholeMap: Record<string, z.ZodType<FormSetting['value']>> = Object.fromEntries([
  ...NAMES.map((name) => [name, isCount(name) ? z.string() : z.literal([true, false, 1, 0])]),
  ...NAMES.filter(isCount).map((name) => [toggleOf(name), z.boolean()]),
]);

export const customisation: Area = {
  endpoints: [
    endpoint<Empty, { elements: FormSetting[] }>({
      path: API_URL.CUSTOMIZE_CONSENT_FORM_GET,
      body: nothing,
      answer({ account }) {
        const values = customisationOf(account);
        return ok({ elements: Object.entries(LABELS).map(([name, label]) => ({ name, label, value: values[name] })) });
      },
    }),

    endpoint<FormSettingsSavePayload>({
      path: API_URL.CUSTOMIZE_CONSENT_FORM_SAVE,
      body: z.strictObject(wholeMap),
      answer({ account, body }) {
        // Accepts "0" to "10"; an empty text, "-1", "2.5" and "11" fail.
        const isSound = (count: string) => /^\d+$/.test(count) && Number(count) <= MOST_PHOTOS;
        // All counts are checked before the first value is stored, so a refused save changes
        // nothing.
        if (!NAMES.filter(isCount).every((name) => isSound(String(body[name]))))
          return refuse(`The number of photos must be between 0 and ${MOST_PHOTOS}.`);
        // Brings values to the stored form: "3" becomes 3, and a switch sent as 1 becomes true.
        // Only keys of LABELS are written.
        for (const name of NAMES) customisationOf(account)[name] = isCount(name) ? Number(body[name]) : !!body[name];
        return ok({}, 'Consent form settings saved successfully.');
      },
    }),
  ],
};
