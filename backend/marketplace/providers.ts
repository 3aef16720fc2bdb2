/*
 * Serves three directories of providers (insurers, sharps collectors and training modules) and
 * accepts the enquiries sent to them. The rows are generated from short word lists on each
 * request, as their logo addresses need the running backend. One helper makes the list and detail
 * endpoints of a directory, another makes the enquiry endpoints, so the directories differ only in
 * their rows and request bodies.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { type Id, sameId } from '@/constants/values';
import type {
  CpdEnquiry,
  CpdServiceRecord,
  InsuranceProviderRecord,
  InsuranceQuoteRequest,
  SharpServiceQuoteRequest,
  SharpServiceRecord,
  SocialMediaEnquiry,
} from '@/store/marketplace/types';
import { type Area, byId, endpoint, id, ok, pageOf, refuse } from '../area';
import type { Backend } from '../Backend';
import { contact, paged } from './bodies';
import { logoAt } from './logos';

/**
 * Each word must start with a capital, because `logoAt` takes its initials from the capitals and
 * fails on a name without one.
 */
const PLACES =
  'Albion Brightwell Castlegate Dunmore Elmstead Fairhaven Greyfriars Holloway Ivybridge Juniper Kingsmead Larkfield'.split(
    ' ',
  );

/**
 * Ids follow the position, from 1 to 12. Only the second, Brightwell Insurance, has a contact
 * link; the others carry an empty one, so both cases occur.
 */
const insurersOf = (backend: Backend): InsuranceProviderRecord[] =>
  PLACES.map((place, index) => ({
    insr_id: index + 1,
    insr_name: `${place} Insurance`,
    logo_url: logoAt(backend, `${place} Insurance`),
    insr_desc: `${place} covers aesthetics practitioners and their clinics against malpractice claims, with policies that can be paid monthly.`,
    ins_contact_link: index === 1 ? `${backend.url}pages/terms-and-conditions` : '',
  }));

/**
 * Reversed so that the two directories differ: id 1 is Larkfield here, but Albion among the
 * insurers. `toReversed` copies, which leaves `PLACES` in order for the insurers.
 */
const collectorsOf = (backend: Backend): SharpServiceRecord[] =>
  PLACES.toReversed().map((place, index) => ({
    sc_id: index + 1,
    sc_name: `${place} Waste`,
    logo_url: logoAt(backend, `${place} Waste`),
    sc_description: `${place} delivers sharps boxes and collects them monthly or on request, with a consignment note each time.`,
  }));

const TOPICS =
  'Anatomy Complications Consent Hygiene Ethics Safeguarding Pharmacology Resuscitation Photography Nutrition Leadership'.split(
    ' ',
  );

/**
 * Prices come in both forms that a record may hold: text at odd indexes, numbers at even ones,
 * such as 45 at index 0 and 65 at index 2. That third row, Consent, has no description.
 */
const cpdServicesOf = (backend: Backend): CpdServiceRecord[] =>
  TOPICS.map((topic, index) => ({
    cs_id: index + 1,
    cs_name: `${topic} Refresher`,
    cs_price: index % 2 ? '89.50' : 45 + index * 10,
    cs_description:
      index === 2
        ? null
        : `A guided online module on ${topic.toLowerCase()} in aesthetic practice, with case studies, a short assessment and a certificate for your portfolio.`,
    logo_url: logoAt(backend, `${topic} Refresher`),
  }));

/**
 * Builds the list and detail endpoints over the same rows, so an id seen in the list is found
 * again in the details. `idOf` is passed in because each kind of row names its id differently.
 */
const directory = <Row>(
  listPath: string,
  detailPath: string,
  rowsOf: (backend: Backend) => Row[],
  idOf: (row: Row) => Id,
) => [
  endpoint({ path: listPath, body: paged, answer: ({ backend, body }) => ok(pageOf(rowsOf(backend), body)) }),
  endpoint({
    path: detailPath,
    body: byId,
    answer({ backend, body }) {
      const element = rowsOf(backend).find((row) => sameId(idOf(row), body.elementId));
      return element ? ok({ element }) : refuse('Provider not found.');
    },
  }),
];

/**
 * The body is checked against its schema and then dropped: no enquiry is stored, and the answer is
 * the same each time.
 */
const enquiry = <Body>(path: string, body: z.ZodType<Body>) =>
  endpoint({ path, body, answer: () => ok({}, 'Your enquiry has been sent.') });

/**
 * These questions take three values rather than a boolean; any other is turned down by the schema.
 */
const yesOrNo = z.literal([1, 0, -1]);

export const providers: Area = {
  endpoints: [
    ...directory(API_URL.INSURANCE_LIST, API_URL.INSURANCE_DETAILS, insurersOf, (row) => row.insr_id),
    ...directory(API_URL.SHARP_SERVICE_LIST, API_URL.SHARP_SERVICE_DETAILS, collectorsOf, (row) => row.sc_id),
    ...directory(API_URL.CPD_SERVICE_LIST, API_URL.CPD_SERVICE_DETAILS, cpdServicesOf, (row) => row.cs_id),

    enquiry<InsuranceQuoteRequest>(
      API_URL.INSURANCE_CONTACT,
      contact.extend({
        title: z.string(),
        profession: z.string(),
        insurance: id,
        operate_clinic: yesOrNo,
        completed_training: yesOrNo,
        interested_policies: z.array(z.string()),
        callback_days: z.array(z.string()),
        callback_time: z.enum(['ASAP', 'Morning', 'Afternoon', 'Evening']).optional(),
      }),
    ),
    enquiry<SharpServiceQuoteRequest>(
      API_URL.SHARP_SERVICE_CONTACT,
      contact.extend({ postcode: z.string(), message: z.string(), sc_id: id }),
    ),
    enquiry<CpdEnquiry>(
      API_URL.CPD_SERVICE_CONTACT,
      contact.extend({ message: z.string(), cs_id: id, selectedPackage: z.string() }),
    ),
    enquiry<SocialMediaEnquiry>(
      API_URL.SOCIAL_MEDIA_CONTACT,
      z.strictObject({
        full_name: z.string(),
        email: z.string(),
        phone: z.string(),
        social_media_handle: z.string(),
        additional_info: z.string(),
      }),
    ),
  ],
};
