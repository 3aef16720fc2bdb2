/*
 * Shows and saves a prescriber's settings, and serves a document and a profile page to the
 * browser. Reading gives the full settings for the user's own record and little more than a
 * picture for another member. A saved form is first reshaped so that its numbered files become one
 * list, then checked, then written in parts: documents, shared fields, and the fields that only
 * this form has. The stored list of documents is replaced only in the last of these writes.
 */
import { basename } from 'node:path';
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import type { PrescriberSettingsAnswer } from '@/store/prescribing/types';
import { OCCUPATIONS, PRESCRIBER_OCCUPATIONS } from '../accounts/profile';
import { type Area, endpoint, id, ok } from '../area';
import { pdfOf } from '../pdf';
import { memberOf, memberWithId, nameOf, pictureOf } from '../prescribers/network';
import { NO_SUCH_PRESCRIBER } from '../prescribers/profiles';
import { htmlPage } from '../site';
import { change, code, commonParts, flag, isoDay, keepCommonParts, text } from './parts';

/**
 * Needs at least one digit: document-file-0 is a new file, whereas document-file- is not and is
 * then refused as an unknown key.
 */
const NEW_FILE = /^document-file-\d+$/;

/** The numbered files are gathered into `files`, so that every other key can be checked by its name. */
function withFiles(parts: unknown) {
  // For example, document-file-0, bio and document-file-1 come out as bio and a list of two files.
  // The numbers themselves are dropped, and the order of the entries is kept.
  const entries = Object.entries(parts as object);
  const files = entries.filter(([key]) => NEW_FILE.test(key)).map(([, file]) => file);
  // `files` is written last, so a posted key of that name can not replace the gathered list.
  return { ...Object.fromEntries(entries.filter(([key]) => !NEW_FILE.test(key))), files };
}

/**
 * The reshaping has to run before the strict check, which would refuse the numbered keys. The
 * count covers the new files only: with two kept documents and one new file it must be 1. Optional
 * fields that are absent stay `undefined`, and `change` then leaves their stored values alone.
 */
const saveBody = z.preprocess(
  withFiles,
  commonParts
    .extend({
      verificationCode: code,
      registrationNo: text,
      prescriptionFees: text,
      showOnDirectory: flag,
      bio: text,
      prescribing_for_roles: z.record(z.string(), z.literal('1')).default({}),
      files: z.array(z.union([z.base64().min(1), z.instanceof(File)])),
      // A practitioner's form has none of these.
      auto_connect_prescriber: flag.optional(),
      prescribe_for_type: text.optional(),
      holiday_start_date: isoDay.optional(),
      holiday_end_date: isoDay.optional(),
      holiday_message: text.optional(),
      prr_patient_medical_form_with_prescription_mandatory: flag.optional(),
    })
    .refine((it) => it.files.length === it['total-documents-count'], 'the count is not that of the new files'),
);

export const settings: Area = {
  pages(site, backend) {
    // Made from the name in the address alone, without looking up a stored file.
    site.get('/documents/:name.pdf', ({ params }, response) => void response.type('pdf').send(pdfOf([params.name])));
    site.get('/prescribers/:id', ({ params }, response) => {
      const member = memberWithId(backend, params.id);
      if (member) response.send(htmlPage(nameOf(member)));
      else response.sendStatus(404);
    });
  },

  endpoints: [
    endpoint<{ elementId?: Id }, PrescriberSettingsAnswer>({
      path: API_URL.PRESCRIBER_SETTINGS_DETAIL,
      body: z.strictObject({ elementId: id.optional() }),
      answer({ account: { user }, body, backend }) {
        // No id means the user's own settings. The test is for `undefined`, so that no given id is
        // mistaken for a missing one.
        const member = body.elementId === undefined ? memberOf(user) : memberWithId(backend, body.elementId);
        if (!member) return NO_SUCH_PRESCRIBER;
        // For another member this is false, and spreading false adds nothing, so the settings and
        // the code stay out of that answer. The profile address is joined without a slash, which
        // means `backend.url` must end in one.
        const own = member.user === user && {
          ...member.settings,
          verification_code: user.usr_verification_code ?? '',
          public_profile_url: `${backend.url}prescribers/${member.id}`,
        };
        return ok({
          element: { ...own, profile_image: pictureOf(member) },
          occupationsList: OCCUPATIONS,
          prescriberOccupations: PRESCRIBER_OCCUPATIONS,
        });
      },
    }),

    endpoint<z.infer<typeof saveBody>>({
      path: API_URL.PRESCRIBER_SAVE_SETTINGS_SAVE,
      body: saveBody,
      async answer({ account: { user }, body, backend }) {
        const member = memberOf(user);
        // The form lists the names of the documents to keep, so leaving a name out removes the
        // document, and two documents of the same name stay or go together. The filter makes a new
        // array, so the pushes below do not touch the stored list before `change` replaces it.
        const documentsList = (member.settings.documentsList ?? []).filter(({ fileName }) =>
          body.existing_documents.includes(fileName),
        );
        for (const upload of body.files) {
          // A text is a picture in base64 and anything else is an uploaded file, as the schema
          // lets nothing more through.
          const file = typeof upload === 'string' ? backend.keepPicture(upload) : await backend.keepUpload(upload);
          // The size is read after the file has been kept; a size of 3 gives the id 103. The name
          // is decoded, my%20form.pdf to my form.pdf, and it is this decoded name that the next
          // save must list to keep the document.
          documentsList.push({ id: backend.files.size + 100, file, fileName: decodeURIComponent(basename(file)) });
        }
        await keepCommonParts(backend, member, body);
        // A blank code removes the stored one.
        user.usr_verification_code = body.verificationCode || null;
        // The list of roles is replaced as a whole, and an empty choice clears it. For the type,
        // `undefined` passes through and keeps the stored value, null clears it, and "2" becomes
        // 2.
        change(member, {
          documentsList,
          prr_registration_no: body.registrationNo,
          prr_prescription_fee: body.prescriptionFees,
          prr_show_on_directory: body.showOnDirectory,
          prr_bio: body.bio,
          prescribe_for_roles: Object.keys(body.prescribing_for_roles),
          prr_auto_connect_prescriber: body.auto_connect_prescriber,
          prr_prescribe_for_type: body.prescribe_for_type && Number(body.prescribe_for_type),
          ph_from_date: body.holiday_start_date,
          ph_to_date: body.holiday_end_date,
          ph_message: body.holiday_message,
          prr_patient_medical_form_with_prescription_mandatory:
            body.prr_patient_medical_form_with_prescription_mandatory,
        });
        return ok({}, 'Settings saved successfully.');
      },
    }),
  ],
};
