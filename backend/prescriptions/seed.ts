/*
 * Builds the prescriptions that a back end starts with from a compact table. A row gives a client
 * number, product ids, overriding fields and sometimes a requester's name. The last step expands
 * the rows, looking up the client, the pharmacy and the record ids of both parties. The records
 * module numbers the results by position, so the order of the rows matters, and it takes the
 * remaining defaults from its own `filledIn`.
 */
import dayjs from 'dayjs';
import type { Backend } from '../Backend';
import { makeClients } from '../clients/seed';
import { pdfOf } from '../pdf';
import { allMembers } from '../prescribers/network';
import { findProduct } from '../shop/catalogue';
import type { NewPrescription } from './records';

/** What each pharmacy asks of the prescriber, by its `vnd_id`. */
export const QUESTIONS: Record<string, string[] | undefined> = {
  1: ['Have you seen the patient face to face?', 'Does the patient have any allergies?'],
  2: ['What is the treatment area?'],
};

const daysAgo = (days: number) => dayjs().subtract(days, 'day').format('YYYY-MM-DD');

/**
 * `client` counts from 1, and the first product decides the pharmacy. Without a requester the row
 * belongs to Amelia Hart.
 */
type Seed = [client: number, products: number[], more: Partial<NewPrescription>, requester?: string];

/** Daniel Osei is the prescriber of all. A seed's id is 101 and up, in this order. */
export function seedPrescriptions(backend: Backend): NewPrescription[] {
  const upload = backend.keepFile('consent.pdf', { type: 'application/pdf', content: pdfOf(['Signed consent']) });
  const evidence = { consentFormId: 1, linksMedicalForm: true, uploads: [{ mcf_id: 1, prescription_media: upload }] };
  const rejected = { status: 'rejected', rejectionNote: 'Please book a consultation first.' } as const;
  const written = { isWritten: true, fee: 2500 };
  // `as const` keeps the status and step as literals; widened to string and number they would not
  // fit a row.
  const feePaid = (days: number) => ({ ...written, status: 'accepted', step: 3, feePaidOn: daysAgo(days) }) as const;
  // The later `step` replaces the 3 from `feePaid`: `paid(11, 4)` has both payments 11 days ago
  // and step 4.
  const paid = (days: number, step: 3 | 4 | 5) => ({ ...feePaid(days), itemsPaidOn: daysAgo(days), step });

  // The eleventh row gets id 111, which the seventh names as its `parentId`. A row inserted above
  // it would break that link.
  const seeds: Seed[] = [
    [1, [7, 9], { ...evidence, notes: 'Frown lines; treated before without reaction.' }],
    [2, [13, 18], rejected],
    [3, [9, 10], written],
    [4, [9], feePaid(0)],
    [8, [7, 12], feePaid(0)],
    [9, [18], feePaid(0)],
    [11, [10], { ...written, fee: 0, parentId: 111 }],
    [13, [8], { ...rejected, awaitsClient: true }],
    [16, [7], { ...paid(8, 3), status: 'rejected', rejectionNote: 'The directions are incomplete.' }],
    [17, [13], { ...paid(9, 3), status: 'rerequested' }],
    [11, [10], { ...paid(10, 3), status: 'recreated', isFeeRefunded: true }],
    [19, [9, 10], paid(11, 4)],
    [1, [7], { ...paid(12, 5), ...evidence }],
    [22, [13], { ...paid(400, 5), date: daysAgo(400) }],
    [23, [9], { ...written, isArchived: true }],
    [26, [18], { isArchived: true }],
    [27, [13], {}, 'Abigail Stone'],
    [29, [9], written, 'Bella Norris'],
    [2, [8], { ...written, fee: 0 }, 'Daniel Osei'],
    [3, [7], { ...paid(40, 5), date: daysAgo(40) }, 'Carla Mendes'],
  ];

  const clients = makeClients(30);
  // Throws when no member has the name, so the names here must match those of the seeded accounts.
  const recordIdOf = (name: string) => allMembers(backend).find(({ user }) => user.usr_name === name)!.id;

  return seeds.map(([clientId, products, more, requester = 'Amelia Hart'], index) => {
    const client = clients[clientId - 1];
    // A written row needs a pharmacy that has an entry in `QUESTIONS`, or the `map` below fails.
    const vendorId = Number(findProduct(backend, products[0])!.vendor.vnd_id);
    // `more` comes last so that it can replace the date. It is cloned because two rows spread the
    // same `evidence` and would otherwise share one `uploads` array.
    return {
      prescriberId: recordIdOf('Daniel Osei'),
      requesterId: recordIdOf(requester),
      client: {
        client_id: clientId,
        client_name: client.cl_dt_name,
        client_email: client.cl_dt_email,
        client_dob: client.readable_dob,
        client_address: client.cl_dt_address,
        client_house_no: client.cl_dt_house_no,
        client_street_name: client.cl_dt_street_name,
        client_city: client.cl_dt_city,
        client_postcode: client.cl_dt_postcode,
        client_phone_no: client.cl_dt_mobile,
        client_phone_country: '44',
        client_country_code: 'gb',
      },
      vendorIds: [vendorId],
      lines: products.map((productId, place) => ({
        productId,
        quantity: place + 1,
        direction: more.isWritten ? 'Use as directed by the prescriber.' : undefined,
      })),
      questions: more.isWritten ? QUESTIONS[vendorId]!.map((question) => ({ question, answer: 'See notes.' })) : [],
      date: daysAgo(index),
      ...structuredClone(more),
    };
  });
}
