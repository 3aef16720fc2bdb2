// The three bodies that make a request or a prescription.
import { z } from 'zod';
import { app, bit, filled, id } from '../area';

/**
 * Day first, and required: unlike the days of the prescribing forms, neither an empty text nor
 * "null" passes. Only the shape is checked.
 */
const day = z.string().regex(/^\d\d-\d\d-\d{4}$/);
/**
 * May be an empty text, a text with a number or a number, so code that reads it can not count on
 * one type.
 */
const coordinate = z.union([z.string().regex(/^(-?[\d.]+)?$/), z.number()]);
const place = { longitude: coordinate, latitude: coordinate };
/**
 * The quantity may come as text: "2" becomes 2, while 0 and 1.5 are refused.
 */
const line = { id, quantity: z.coerce.number().int().min(1) };
const formTypes = z.array(z.union([id, z.literal('add_medical_form')]));

/**
 * The name needs at least two parts with a space between them, so Ann Lee passes and Ann does not.
 * The mobile number is digits only, with the calling code in a field of its own.
 */
const client = z.strictObject({
  'client-name': z.string().regex(/^\S.* .*\S$/),
  'client-email': z.email(),
  'client-dob': day,
  'client-address': z.string(),
  'client-mobile': z.string().regex(/^\d{8,15}$/),
  'client-phone-country': z.string().regex(/^\d+$/),
  'client-country-code': z.string().regex(/^[a-z]{2}$/),
  'client-postcode': filled,
  'client-house-no': filled,
  'client-street-name': filled,
  'client-city': filled,
});

/**
 * The coordinates are optional here because the request from the product page does not bring them.
 */
export type ClientBody = z.infer<typeof client> & { longitude?: string | number; latitude?: string | number };

/**
 * The date must be empty in a request; only a finished prescription carries a day.
 */
const request = client.extend({
  'prescriber-id': id,
  'product-data': z.array(z.strictObject(line)).min(1),
  consent_form_id: id,
  prescription_notes: z.string(),
  date: z.literal(''),
  user_signature_file: z.string(),
});

/**
 * Takes a list of vendors and up to three consent files, and the consent form can not be switched
 * off.
 */
const fromRequestForm = request.extend({
  ...place,
  prp_id: id,
  'request-from': z.literal('search-prescriber'),
  'vendor-id': z.array(id),
  is_consent_form_enabled: z.literal('1'),
  is_medical_form_enabled: z.enum(['0', '1']),
  form_types: formTypes.optional(),
  uploadConsentForm: z.array(z.file()).max(3).optional(),
});

/**
 * Takes a single vendor, where the other form has a list, and must name the client by id.
 */
const fromProductPage = request.extend({
  'vendor-id': id,
  'client-id': id,
  is_consent_form_enabled: bit,
  is_medical_form_enabled: bit,
  form_types: formTypes,
});

/**
 * A body can fit only one of the two: the first requires `request-from`, which the second refuses
 * as an unknown key.
 */
export const requestBody = z.union([fromRequestForm, fromProductPage]);

/**
 * The price must be a real number, as text is not converted here; 0 is allowed. Each product line
 * needs a direction besides its quantity. The answers in `qas` are grouped under keys made of
 * digits.
 */
export const prescriptionBody = client.extend({
  ...place,
  'request-from': app,
  'verification-code': z.string().regex(/^\d{4}$/),
  'prescription-request-id': id,
  'parent-prescription-request-id': id,
  'behalf-of-prescriber': id,
  'vendor-id': z.array(id).min(1),
  'client-id': id,
  'prescription-price': z.number().min(0),
  date: day,
  signature: filled,
  'product-data': z.array(z.strictObject({ ...line, direction: filled })).min(1),
  prescription_notes: z.string(),
  qas: z.record(z.string().regex(/^\d+$/), z.array(z.strictObject({ question: filled, answer: filled }))),
});
