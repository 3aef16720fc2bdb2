/*
 * Answers the requests that list, save and forward an account's aftercare documents, and serves a
 * drawn PDF for those without an upload. The handlers share one list per account: saving changes
 * its records in place, and listing and forwarding read them. What goes out passes through
 * withAddress, so a list row and a forwarded mail carry the same link. Refusals are returned as
 * answers, while the body shapes describe what a request may contain at all.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { type Id, sameId } from '@/constants/values';
import type { ElementOf, ListOf } from '@/services/envelope';
import type {
  AftercareForwardPayload,
  AftercareTemplateQuery,
  AftercareTemplateRecord,
} from '@/store/practice/templateTypes';
import { type Area, endpoint, id, matches, ok, pageOf, perAccount, refuse } from '../area';
import type { Account, Backend } from '../Backend';
import { pdfOf } from '../pdf';
import { hasRecords } from '../seed';

/**
 * Ids follow the position here, and the seeded treatments refer to them by number: Lip Filler is
 * seventh, and the seeded treatment of that name points to document 7. Inserting a subject in the
 * middle would shift those links.
 */
const SUBJECTS = [
  'Anti-Wrinkle',
  'Chemical Peel',
  'Dermal Filler',
  'Dermaplaning',
  'Fat Dissolving',
  'Laser Hair Removal',
  'Lip Filler',
  'Microblading',
  'Microneedling',
  'Skin Booster',
  'Tattoo Removal',
  'Thread Lift',
  'Vitamin Injection',
];

/**
 * These must be spelled as in SUBJECTS, or the document is seeded as active.
 */
const HIDDEN = ['Dermaplaning', 'Tattoo Removal'];

/**
 * "Laser Hair Removal" becomes id 6 with the file "laser-hair-removal.pdf".
 */
const seedDocuments = () =>
  SUBJECTS.map((subject, index): AftercareTemplateRecord => ({
    aftcr_dc_id: index + 1,
    aftcr_dc_parent_id: 0,
    aftcr_dc_name: `${subject} Aftercare`,
    aftcr_dc_status: HIDDEN.includes(subject) ? 'hidden' : 'active',
    aftcr_dc_file: `${subject.toLowerCase().replaceAll(' ', '-')}.pdf`,
    doc_type: 'application/pdf',
  }));

export const aftercareOf = perAccount((account) => ({ documents: hasRecords(account) ? seedDocuments() : [] }));

/**
 * Gives the stored record itself, so a change made by the caller stays in the account's list.
 */
const findDocument = (account: Account, documentId: Id) =>
  aftercareOf(account).documents.find((it) => sameId(it.aftcr_dc_id, documentId));

/** A seeded document has no upload: the site draws it. */
const withAddress = (document: AftercareTemplateRecord, backend: Backend) => ({
  document_file: `${backend.url}aftercare/${document.aftcr_dc_file}`,
  ...document,
});

/**
 * Puts a blank record in the list and returns that same object, which the save handler then fills
 * in. It must therefore run after the checks that can refuse the request.
 */
function addDocument(account: Account) {
  const { documents } = aftercareOf(account);
  // The next id is one above the highest: 14 after the thirteen seeded documents. The 0 makes an
  // empty list start at 1.
  const document: AftercareTemplateRecord = {
    aftcr_dc_id: Math.max(0, ...documents.map((it) => it.aftcr_dc_id)) + 1,
    aftcr_dc_parent_id: 0,
    aftcr_dc_name: '',
    aftcr_dc_status: 'active',
  };
  documents.push(document);
  return document;
}

const NOT_FOUND = refuse('Aftercare template not found.');

/**
 * Both list shapes demand this one order, so the handler sorts by name without looking at the
 * body.
 */
const byName = { sortBy: z.literal('aftcr_dc_name'), sortOrder: z.literal('ASC') };

/**
 * An existing document may be saved without a file and then keeps the one it has.
 */
const saveBody = z
  .strictObject({
    name: z.string().min(1),
    status: z.enum(['1', '0']),
    elementId: id.optional(),
    template_file: z.instanceof(File).optional(),
  })
  .refine((it) => it.elementId || it.template_file, 'a new template without a file');

export const aftercare: Area = {
  endpoints: [
    endpoint<AftercareTemplateQuery, ListOf<AftercareTemplateRecord>>({
      path: API_URL.AFTERCARE_TEMPLATE_LIST,
      body: z.union([
        z.strictObject({ ...byName, page: z.number().min(1), search: z.string() }),
        z.strictObject({ ...byName, limit: z.literal(-1), 'request-from': z.literal('filter-aftercares') }),
      ]),
      answer({ account, body, backend }) {
        // Only the filter's request is limited to active documents; the paged list shows hidden
        // ones as well. Filtering makes a new array, so the sort leaves the stored order alone.
        const listed = aftercareOf(account)
          .documents.filter((it) => !body['request-from'] || it.aftcr_dc_status === 'active')
          .filter((it) => matches(it.aftcr_dc_name, body.search))
          .sort((a, b) => a.aftcr_dc_name.localeCompare(b.aftcr_dc_name))
          .map((it) => withAddress(it, backend));
        return ok(pageOf(listed, body));
      },
    }),

    endpoint<z.infer<typeof saveBody>, ElementOf<AftercareTemplateRecord>>({
      path: API_URL.AFTERCARE_TEMPLATE_SAVE,
      body: saveBody,
      async answer({ account, backend, body: { name, status, elementId, template_file: file } }) {
        // A name of spaces meets the minimum length of the shape and is caught here.
        if (!name.trim()) return refuse('The name field is required.');
        // The end anchor belongs to the PDF branch alone: "image/png" passes by its prefix, while
        // a PDF type must match in full.
        if (file && !/^(image\/|application\/pdf$)/.test(file.type))
          return refuse('The file must be an image or a PDF.');
        const document = elementId ? findDocument(account, elementId) : addDocument(account);
        // Reached only with an elementId that matches nothing, since addDocument returns a record
        // each time.
        if (!document) return NOT_FOUND;
        document.aftcr_dc_name = name;
        document.aftcr_dc_status = status === '1' ? 'active' : 'hidden';
        if (file) {
          const content = Buffer.from(await file.arrayBuffer());
          document.aftcr_dc_file = file.name;
          document.doc_type = file.type;
          // The stored address overrides the drawn one, because withAddress spreads the document
          // after its default.
          document.document_file = backend.keepFile(file.name, { type: file.type, content });
        }
        return ok({ element: withAddress(document, backend) }, 'Aftercare template saved successfully.');
      },
    }),

    endpoint<AftercareForwardPayload>({
      path: API_URL.AFTERCARE_TEMPLATE_FORWARD,
      body: z.strictObject({ template_id: id, client_id: id, client_name: z.string(), client_email: z.string() }),
      answer({ account, backend, body }) {
        const document = findDocument(account, body.template_id);
        if (!document) return NOT_FOUND;
        if (!body.client_name.trim()) return refuse('The client name field is required.');
        // The shape asks only for a string, so a malformed address gets a refusal the user can
        // read.
        if (!z.email().safeParse(body.client_email).success) return refuse('The client email must be a valid address.');
        backend.mails.push({
          to: body.client_email,
          subject: document.aftcr_dc_name,
          text: `Dear ${body.client_name}, here is your aftercare advice: ${withAddress(document, backend).document_file}`,
        });
        return ok({}, 'Aftercare document sent successfully.');
      },
    }),
  ],

  // The name is not looked up: it becomes the text of the PDF. The path has to agree with the
  // address that withAddress builds.
  pages(site) {
    site.get('/aftercare/:name', (request, response) => void response.type('pdf').send(pdfOf([request.params.name])));
  },
};
