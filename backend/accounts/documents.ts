/*
 * Takes a user's registration number, alone or with up to two documents, and marks what is new as
 * pending. A document comes as a multipart `File` or as Base64 text; either way the backend keeps
 * the bytes and gives an address, and the user's `documentsList` records that address by slot.
 */
import { basename } from 'node:path';
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import type { UserAnswer, UserRecord } from '@/store/accounts/types';
import { type Area, endpoint, ok } from '../area';

/** A number that has not changed keeps its status. */
function setRegistrationNo(user: UserRecord, number: string) {
  // Must run before the number is stored, since it compares old with new. Another number becomes
  // 'pending'; an emptied one gets an empty status, because '' && 'pending' is ''.
  if (number !== user.usr_reg_no) user.usr_reg_no_status = number && 'pending';
  user.usr_reg_no = number;
}

/**
 * The check is made per slot: `doc_data_0` beside 'document-1' passes, `doc_data_0` beside
 * 'document-0' does not.
 */
const documentsBody = z
  .strictObject({
    registration_no: z.string(),
    doc_data_0: z.base64().min(1).optional(),
    'document-0': z.instanceof(File).optional(),
    doc_data_1: z.base64().min(1).optional(),
    'document-1': z.instanceof(File).optional(),
  })
  .refine((it) => !(it.doc_data_0 && it['document-0']) && !(it.doc_data_1 && it['document-1']), 'two items in a slot');

export const documents: Area = {
  endpoints: [
    endpoint<{ registration_no: string }, UserAnswer>({
      path: API_URL.UPDATE_REGISTRATION_NO,
      body: z.strictObject({ registration_no: z.string() }),
      answer({ account: { user }, body }) {
        setRegistrationNo(user, body.registration_no);
        return ok({ user }, 'Registration number updated successfully.');
      },
    }),

    endpoint<z.infer<typeof documentsBody>, UserAnswer>({
      path: API_URL.UPDATE_DOCUMENT_DATA,
      body: documentsBody,
      async answer({ account: { user }, body, backend }) {
        setRegistrationNo(user, body.registration_no);
        for (const slot of [0, 1] as const) {
          const [file, picture] = [body[`document-${slot}`], body[`doc_data_${slot}`]];
          const address = file ? await backend.keepUpload(file) : picture && backend.keepPicture(picture);
          // An empty slot in the request leaves the document stored there untouched.
          if (!address) continue;
          // `keepFile` encodes the name in the address, so "my licence.pdf" ends it as
          // "my%20licence.pdf" and has to be decoded here.
          const name = decodeURIComponent(basename(address));
          user.documentsList[slot] = { usr_doc_doc: name, document_url: address, usr_doc_status: 'pending' };
        }
        return ok({ user }, 'Your documents have been submitted for verification.');
      },
    }),
  ],
};
