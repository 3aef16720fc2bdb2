// Saving a form, uploading its pictures, and sending one to the client.
import dayjs from 'dayjs';
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import type { ElementOf } from '@/services/envelope';
import type {
  ConsentFormImageUploadPayload,
  ConsentFormSavePayload,
  ConsentFormSendToClientPayload,
  UploadedImages,
} from '@/store/consentForms/types';
import { type Area, bit, endpoint, id, ok, refuse } from '../area';
import type { Account, Backend } from '../Backend';
import { findOrAddClient } from '../clients/records';
import { templatesOf } from '../practice/templates';
import type { FormChange } from './fields';
import {
  addFilledForm,
  changeFilledForm,
  completeFilledForm,
  findFilledForm,
  recordOf,
  sendFormLink,
  type StoredForm,
} from './records';

/**
 * Shared with the list endpoints, so a missing form gets the same answer everywhere.
 */
export const NO_SUCH_FORM = refuse('Consent form not found.');

/**
 * Takes DD-MM-YYYY or an empty text. It checks the shape, not whether the day exists in the
 * calendar.
 */
export const day = z.string().regex(/^(\d\d-\d\d-\d{4})?$/);
const formstep = z.enum(['step1', 'step2', 'step3', 'step4', 'step5', 'step6', 'step7']).optional();
/**
 * Accepts a web address, an empty text, or text whose first eight characters are from the Base64
 * alphabet. A data URL fails, because the colon in "data:ima" is not among them, so pictures must
 * come without that prefix.
 */
const picture = z.string().refine((it) => /^(https?:\/\/|[\w+/=]{8}|$)/.test(it), 'neither Base64 nor an address');
const duplicate = { duplicate_element: z.literal(true).optional(), duplicate_element_id: id.optional() };

/**
 * What saving and sending to a client have in common. At least one template is required, the
 * client's id may be empty for somebody who was typed in, and the amount due may be negative, as
 * in "-5.00".
 */
const common = {
  form_types: z.array(id).min(1),
  date: day,
  client_id: z.union([id, z.literal('')]),
  client_name: z.string(),
  client_email: z.string(),
  clinic_id: id.nullable(),
  treatments: z.array(id),
  aftercare_docs: z.array(id),
  total_amount: z.string(),
  deposit_amount: z.string(),
  discount_perc: z.string(),
  due_amount: z.string().regex(/^(-?[\d.]+)?$/),
  toggle_finance: bit,
};

/** The picture's address. What the form holds already, by address or by content, stays as it is kept. */
function addressOf(sent: string | null, held: string[], backend: Backend) {
  // Null and empty text both mean that the picture is removed.
  if (!sent) return '';
  // The app sends back the whole address that recordOf gave it, while the form may hold only a
  // path. Both are compared as whole addresses and the held one is returned, so an untouched
  // picture isn't noted as changed. An address that isn't held is taken as sent.
  if (sent.startsWith('http')) return held.find((it) => it && new URL(it, backend.url).href === sent) ?? sent;
  // The key of a kept file is the last but one part of its address: "ab12" in
  // "files/ab12/photo.png". An address without such a file has no content and can't match.
  const contentOf = (address: string) => backend.files.get(address.split('/').at(-2) ?? '')?.content;
  const content = Buffer.from(sent, 'base64');
  // Bytes equal to those of a held picture get its address back, so uploading the same picture
  // again stores no second copy and leaves no line in the history.
  return held.find((it) => contentOf(it)?.equals(content)) ?? backend.keepPicture(sent);
}

/** Only the groups that the upload names change. */
function uploadedTo({ fields }: StoredForm, body: ConsentFormImageUploadPayload, backend: Backend): FormChange {
  // Undefined passes through and withChange then leaves the field alone, whereas null goes on to
  // addressOf and clears it.
  const one = (sent: string | null | undefined, held: string) =>
    sent === undefined ? undefined : addressOf(sent, [held], backend);
  // The list sent is the whole new list, in its order. If A and B are held and A and a new C
  // arrive, the result is A and C, and B is gone.
  const many = (sent: string[] | undefined, held: string[]) => sent?.map((it) => addressOf(it, held, backend));
  // An empty map picture normally keeps the held one. Only with facial_map_update set does empty
  // mean cleared. It is called just when mapdata is present, which the assertions rely on.
  const mapPicture = (name: 'image' | 'canvas_image') =>
    body.mapdata![name] || body.facial_map_update
      ? addressOf(body.mapdata![name], [fields.facialMap[name]], backend)
      : fields.facialMap[name];
  return {
    client_id_image: one(body.client_id_file, fields.client_id_image),
    client_signature_image: one(body.client_signature_file, fields.client_signature_image),
    user_signature_image: one(body.user_signature_file, fields.user_signature_image),
    batch_no_images: many(body.batch_no_files, fields.batch_no_images),
    before_images: many(body.before_image_file_new, fields.before_images),
    after_images: many(body.after_image_file_new, fields.after_images),
    facialMap: body.mapdata && {
      image: mapPicture('image'),
      canvas_image: mapPicture('canvas_image'),
      canvas_text: body.mapdata.canvas_text,
    },
  };
}

/**
 * Translates the names that both requests use into those of the stored fields. A missing clinic
 * becomes 0, and an optional value that was left out stays undefined, so it doesn't overwrite what
 * is stored.
 */
function changeOf(body: ConsentFormSavePayload | ConsentFormSendToClientPayload): FormChange {
  const { form_types, date, client_id, client_name, client_email, treatments } = body;
  const { total_amount, deposit_amount, discount_perc, due_amount } = body;
  return {
    ...{ form_types, date, client_id, client_name, client_email, treatments },
    ...{ total_amount, deposit_amount, discount_perc, due_amount },
    clinic_id: body.clinic_id ?? 0,
    aftercare_ids: body.aftercare_docs,
    finance: body.toggle_finance,
    loan_apply: body.apply_loan,
    prescriber_id: body.prescriber_id,
  };
}

/** Someone who was typed in joins the directory. A draft may have no client yet. */
function clientIdOf(account: Account, form: FormChange) {
  // Without a name there is nobody to look up or add, and 0 is stored as the client's id.
  if (!form.client_name?.trim()) return 0;
  return findOrAddClient(account, form.client_id, {
    cl_dt_name: form.client_name,
    cl_dt_email: form.client_email,
    cl_dt_mobile: form.client_mobile,
    cl_dt_phone_country: form.client_phone_no_country,
    cl_dt_country_code: form.client_country_code,
    cl_dt_address: form.client_address,
    cl_dt_house_no: form.house_no,
    cl_dt_street_name: form.street_name,
    cl_dt_city: form.city,
    cl_dt_postcode: form.client_postcode,
    readable_dob: form.client_dob,
  }).cl_dt_id;
}

export const saving: Area = {
  endpoints: [
    endpoint<ConsentFormSavePayload, ElementOf<{ elementId: Id }>>({
      path: API_URL.SAVE_CONSENT_FORM,
      body: z.strictObject({
        ...common,
        ...duplicate,
        elementId: id.optional(),
        add_form: bit,
        formstep,
        qas: z.array(z.strictObject({ question: z.string(), answer: z.literal([-1, 0, 1]), comment: z.string() })),
        client_dob: day,
        client_mobile: z.string(),
        phone_no_country: z.string().regex(/^\d+$/),
        country_code: z.string().regex(/^[a-z]{2}$/),
        client_address: z.string(),
        client_postcode: z.string(),
        house_no: z.string().optional(),
        street_name: z.string().optional(),
        city: z.string().optional(),
        latitude: z.string().optional(),
        longitude: z.string().optional(),
        payment_type: id.optional(),
        notes: z.string(),
        apply_loan: bit.optional(),
        prescriber_id: id.optional(),
        user_signature_file: picture.optional(),
        client_sign: picture.optional(),
      }),
      answer({ account, backend, body }) {
        const stored = findFilledForm(account, body.elementId);
        // A missing id or 0 asks for a new form. Any other id has to exist, or an edit would
        // quietly turn into a new form.
        if (Number(body.elementId) && !stored) return NO_SUCH_FORM;
        const { restriction } = templatesOf(account);
        // Applies when the request names no stored form, so work on one that exists can go on
        // under a restriction.
        if (!stored && restriction) return refuse(restriction);

        const { qas, client_dob, client_mobile, client_address, client_postcode, payment_type, notes } = body;
        const { house_no, street_name, city, latitude, longitude } = body;
        // Undefined stays undefined and keeps the held signature, while an empty text clears it.
        // The held address is passed along so that an unchanged signature is recognised.
        const signature = (sent: string | undefined, held = '') => sent && addressOf(sent, [held], backend);
        const change: FormChange = {
          ...changeOf(body),
          ...{ qas, client_dob, client_mobile, client_address, client_postcode, payment_type, notes },
          ...{ house_no, street_name, city, latitude, longitude },
          client_phone_no_country: body.phone_no_country,
          client_country_code: body.country_code,
          user_signature_image: signature(body.user_signature_file, stored?.fields.user_signature_image),
          client_signature_image: signature(body.client_sign, stored?.fields.client_signature_image),
        };
        // Replaces the id that was sent with the one from the directory, before the form is made
        // or changed. It comes after the refusals, so that a refused save adds no client.
        change.client_id = clientIdOf(account, change);

        // There are three cases. An edit changes the stored form, a duplicate copies its fields
        // into a new draft and leaves the original alone, and without a stored form the draft
        // starts blank.
        const isEdit = stored && !body.duplicate_element;
        const form = isEdit ? stored : addFilledForm(account, 'draft', change, stored);
        // Only for an edit, since addFilledForm has already applied the change to a new form.
        if (isEdit) changeFilledForm(account, form, change);
        // Steps 1 to 6 save progress and leave the status alone; step 7, or a save without a step,
        // completes the form. This has to follow the change, because completing counts the form's
        // current total. That happens only on the first completion, so later edits aren't counted
        // again.
        if (!body.formstep || body.formstep === 'step7') completeFilledForm(account, form);
        // Saving a single step gives no message; only a save without a step does.
        return ok({ element: { elementId: form.id } }, body.formstep ? undefined : 'Consent form saved successfully.');
      },
    }),

    endpoint<ConsentFormImageUploadPayload, ElementOf<UploadedImages>>({
      path: API_URL.CONSENT_FORM_UPLOAD_IMAGE,
      body: z.strictObject({
        ...duplicate,
        elementId: id,
        add_form: bit,
        formstep,
        client_id_file: picture.nullish(),
        batch_no_files: z.array(picture).optional(),
        client_signature_file: picture.nullish(),
        user_signature_file: picture.nullish(),
        new_client_signature: bit.optional(),
        new_user_signature: bit.optional(),
        before_image_file_new: z.array(picture).optional(),
        after_image_file_new: z.array(picture).optional(),
        mapdata: z.strictObject({ image: picture, canvas_image: picture, canvas_text: z.string() }).optional(),
        facial_map_update: bit.optional(),
      }),
      answer({ account, backend, body }) {
        const form = findFilledForm(account, body.elementId);
        if (!form) return NO_SUCH_FORM;
        // Goes through the same change as saving does, so new pictures also get their lines in the
        // history.
        changeFilledForm(account, form, uploadedTo(form, body, backend));
        // Runs after the change, so it sees the new addresses. A photograph that already has a day
        // keeps it, even when it is sent again. Those kept as a path on the site get none, and
        // recordOf shows the treatment date for them.
        for (const address of [...form.fields.before_images, ...form.fields.after_images])
          if (address.startsWith('http')) form.addedOn[address] ??= dayjs().format('DD MMM YYYY');
        // Takes the values from recordOf because it makes the photographs' addresses whole, and
        // addressOf recognises them in that form when they are sent back.
        const { before_images, after_images, batch_no_images, client_id_image } = recordOf(form, backend);
        return ok({ element: { before_images, after_images, batch_no_images, client_id_image } });
      },
    }),

    endpoint<ConsentFormSendToClientPayload>({
      path: API_URL.CONSENT_FORM_SUBMIT_TO_CLIENT,
      body: z.strictObject({
        ...common,
        client_fname: z.string().min(1),
        client_lname: z.string().min(1),
        user_signature_file: picture.nullable(),
        online_deposit: bit,
        custom_mail_content: z.string(),
        apply_loan: bit,
        prescriber_id: id,
      }),
      answer({ account, backend, body }) {
        const { restriction } = templatesOf(account);
        if (restriction) return refuse(restriction);
        // Sending makes a new form each time. The status "sent" also marks it as forwarded, and a
        // deposit to be collected online starts as "pending", which later allows its link to be
        // resent. There are no held pictures to compare the signature with.
        const form = addFilledForm(account, 'sent', {
          ...changeOf(body),
          client_id: clientIdOf(account, changeOf(body)),
          user_signature_image: addressOf(body.user_signature_file, [], backend),
          online_deposit: body.online_deposit,
          deposit_status: body.online_deposit ? 'pending' : '',
        });
        // Needs the finished form, since the link contains the token that was made with it.
        sendFormLink(form, backend, body.custom_mail_content);
        return ok({}, 'Consent form sent to the client successfully.');
      },
    }),
  ],
};
