// What the details sheet shows on each list. The labels differ in their blanks, and are kept as they are.
import type { DetailsLayout, DetailsRow } from '@/components/prescriptions';

const STREET: DetailsRow[] = [
  ['Client Email :', 'client_email'],
  ['Client House No :', 'client_house_no'],
  ['Client Street Name :', 'client_street_name'],
];
const TOWN_AND_PHONE: DetailsRow[] = [
  ['Client City :', 'client_city'],
  ['Client Postcode :', 'client_postcode'],
  ['Client DOB :', 'client_dob'],
  ['Client Phone No :', 'client_formatted_phone'],
];
const NAMES: DetailsRow[] = [
  ['Prescriber Name :', 'prescriber_name'],
  ['Practitioner Name:', 'requester_name'],
  ['Client Name :', 'client_name'],
];
const STATE: DetailsRow[] = [
  ['Prescription Date :', 'requested_date'],
  ['Status :', 'status'],
];
const DOCUMENTS: DetailsRow[] = [
  ['Consent Form PDF:', 'consent_form_pdf'],
  ['Medical Form PDF:', 'medical_form_pdf'],
];

export const inboxDetails = (isPrescriber: boolean): DetailsLayout => ({
  title: () => 'Prescription Information',
  rows: [
    [isPrescriber ? 'Practitioner Name :' : 'Prescriber Name :', 'name'],
    ['Client Name :', 'client_name'],
    ['Created On :', 'requested_date'],
    ...STREET,
    ...TOWN_AND_PHONE,
    ['Prescription Notes :', 'prescription_notes'],
    ['Pharmacy :', 'pharmacy_name'],
    ...DOCUMENTS,
  ],
});

export const STATUS_DETAILS: DetailsLayout = {
  title: ({ readable_id }) => `Prescription Information of ${readable_id ?? ''}`,
  isPriced: true,
  rows: [
    ...NAMES,
    ...STREET,
    ...TOWN_AND_PHONE,
    ['Pharmacy :', 'pharmacy_name'],
    ['Pharmacy Phone No :', 'pharmacy_phone'],
    ['Pharmacy Email :', 'pharmacy_email'],
    ['Pharmacy Hours :', 'pharmacy_operatingHours'],
    ...STATE,
    ...DOCUMENTS,
    ['Prescription Notes :', 'prescription_notes'],
    ['Rejection Note :', 'note'],
    ['Uploaded Consent Form :', 'uploaded_consent_forms'],
    ['Pharmacy Questions:', 'questions'],
  ],
};

export const ARCHIVED_DETAILS: DetailsLayout = {
  ...STATUS_DETAILS,
  rows: [
    ...NAMES,
    ...STREET,
    ['Client Address :', 'client_address'],
    ...TOWN_AND_PHONE,
    ['Pharmacy :', 'pharmacy_name'],
    ...STATE,
    ['Rejection Note :', 'note'],
    ['Pharmacy Questions:', 'questions'],
  ],
};

const sectionDetails = (clientLabel: string): DetailsLayout => ({
  title: ({ readable_id }) => `Request Info of ${readable_id ?? ''}`,
  productsHeading: 'Prescription Products:',
  rows: [
    ['Prescriber Name :', 'prescriber_name'],
    ['Behalf Of:', 'requester_name'],
    [clientLabel, 'client_name'],
    ['Client Email:', 'client_email'],
    ['Client Address:', 'client_address'],
    ['Client Postcode:', 'client_postcode'],
    ['Client DOB:', 'client_dob'],
    ['Client Phone No:', 'client_formatted_phone'],
    ['Pharmacy:', 'pharmacy_name'],
    ['Prescription Date:', 'requested_date'],
    ['Status:', 'status'],
    ['Rejection Note:', 'note'],
  ],
});

export const UNFULFILLED_DETAILS = sectionDetails('Client Name:');
export const FULFILLED_DETAILS = sectionDetails('Client Name :');
