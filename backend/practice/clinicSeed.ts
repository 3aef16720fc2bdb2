import type { ClinicRecord, TreatmentRecord } from '@/store/practice/types';
import { perAccount } from '../area';
import { hasRecords } from '../seed';

export type StoredTreatment = Omit<TreatmentRecord, 'minimal_clinic'> & { cln_id: number };

/** Name, building, street, city and postcode. */
const CLINICS = [
  ['Harley Street', '48', 'Harley Street', 'London', 'W1G 9PU'],
  ['Leeds City Centre', '12', 'Park Row', 'Leeds', 'LS1 5HD'],
  ['Manchester Deansgate', '210', 'Deansgate', 'Manchester', 'M3 3NW'],
];

/** Clinic, name, price, deposit, minutes, and the ids of its template and its aftercare document. */
const TREATMENTS: [number, string, number, number, number, number, number][] = [
  [1, 'Anti-Wrinkle, One Area', 150, 30, 30, 1, 1],
  [1, 'Anti-Wrinkle, Three Areas', 260, 50, 45, 1, 1],
  [1, 'Cheek Filler', 320, 60, 60, 3, 3],
  [1, 'Chemical Peel', 89.5, 20, 45, 2, 2],
  [1, 'Lip Filler', 220, 50, 45, 7, 7],
  [1, 'Skin Booster', 195, 40, 30, 11, 10],
  [1, 'Thread Lift', 1200, 250, 120, 13, 12],
  [2, 'Fat Dissolving', 240, 50, 60, 5, 5],
  [2, 'Laser Hair Removal', 75, 0, 30, 6, 6],
  [2, 'Microneedling', 140, 25, 60, 9, 9],
  [2, 'Vitamin B12 Injection', 35, 0, 15, 14, 13],
  [3, 'Jawline Filler', 380, 80, 60, 3, 3],
  [3, 'Microblading', 275, 50, 150, 8, 8],
];

const seedClinics = () =>
  CLINICS.map(([name, building, street, city, postcode], index): ClinicRecord => ({
    cln_id: index + 1,
    cln_name: name,
    cln_email: `${city.toLowerCase()}@example.com`,
    cln_contact_no: `770090020${index}`,
    cln_phone_country: '44',
    cln_country_code: 'gb',
    cln_building_no: building,
    cln_street: street,
    cln_address: `${building} ${street}, ${city}`,
    cln_city: city,
    cln_zipcode: postcode,
    image_url: '',
  }));

const seedTreatments = () =>
  TREATMENTS.map(([cln_id, name, price, deposit, minutes, template, aftercare], index): StoredTreatment => ({
    cln_id,
    cln_treat_id: index + 1,
    cln_treat_name: name,
    cln_treat_desc: `${name}, with a consultation and a review.`,
    cln_treat_price: price.toFixed(2),
    cln_treat_time: minutes,
    // Ids as text, as the service gives some of them.
    additional_data: { consent_forms: [String(template)], aftercare_docs: [String(aftercare)], deposit },
  }));

/** The account "practitioner" has three clinics; the others with records have the first. */
export const practiceOf = perAccount((account) => {
  const count = account.name === 'practitioner' ? CLINICS.length : Number(hasRecords(account));
  return {
    clinics: seedClinics().slice(0, count),
    treatments: seedTreatments().filter((it) => it.cln_id <= count),
    /** Of both kinds of record, so that the id of a deleted one never returns. */
    lastId: 100,
  };
});
