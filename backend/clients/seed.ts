/*
 * Makes the starting data of an account: clients, groups and medical questions. The clients are
 * computed from their index alone, without chance or the clock, so each run gives the same people.
 * seedClients marks the last two of 32 as deleted, which gives the inactive list something to
 * show. GROUPS and QUESTIONS are templates that records.ts clones for each account, so an edit in
 * one account does not reach another.
 */
import type { ClientGroupRecord, PractitionerMedicalQuestion } from '@/store/clients/types';
import type { Client } from './records';

const FIRST_NAMES = ['Olivia', 'Ava', 'Grace', 'Harry', 'Sofia', 'Zara', 'Megan', 'Tom', 'Aisha', 'Niamh', 'Ruby'];
const LAST_NAMES = 'Bennett Clarke Davies Evans Khan Murphy Patel Robinson Walsh Young Adeyemi Kowalski Fraser'.split(
  ' ',
);
const STREETS = [
  ['Albion Street', 'Leeds', 'LS1 5AT'],
  ['Deansgate', 'Manchester', 'M3 2BW'],
  ['Park Row', 'Bristol', 'BS1 5LJ'],
  ['Upper Street', 'London', 'N1 0PQ'],
] as const;

const twoDigits = (number: number) => String(number).padStart(2, '0');

/**
 * The ids are what client_select_groups refers to. No generated client is put in group 3, so it
 * starts empty.
 */
export const GROUPS: ClientGroupRecord[] = [
  { cl_grp_id: 1, cl_grp_name: 'Regulars', cl_grp_status: 'active' },
  { cl_grp_id: 2, cl_grp_name: 'Skin boosters', cl_grp_status: 'active' },
  { cl_grp_id: 3, cl_grp_name: 'Models', cl_grp_status: 'inactive' },
];

/** Every fifth client has no e-mail address, every sixth no date of birth, every seventh no mobile number. */
export const makeClients = (count: number) =>
  Array.from({ length: count }, (_, index): Client => {
    const name = `${FIRST_NAMES[index % FIRST_NAMES.length]} ${LAST_NAMES[index % LAST_NAMES.length]}`;
    // Counts how often all 143 name pairs have been used up. It stays 0 for the 32 seeded clients,
    // and a number is added to the name only from index 143 on.
    const round = Math.floor(index / (FIRST_NAMES.length * LAST_NAMES.length));
    const [street, city, postcode] = STREETS[index % STREETS.length]!;
    // House numbers run from 12 to 101 and then start again.
    const house = String((index % 90) + 12);
    // Index 0 is born on 21-05-1990: day (20 % 28) + 1, month (4 % 12) + 1. Days stop at 28, so
    // the date exists in any month. Index 0 is in groups 1 and 2, index 3 only in 1, index 8 only
    // in 2, and index 1 in neither.
    return {
      cl_dt_id: index + 1,
      cl_dt_name: round ? `${name} ${round + 1}` : name,
      cl_dt_title: /^(Harry|Tom) /.test(name) ? 'mr' : 'ms',
      cl_dt_email: index % 5 === 4 ? '' : `${name.toLowerCase().replace(' ', '.')}@example.com`,
      cl_dt_mobile: index % 7 === 6 ? '' : `07700900${String(index % 1000).padStart(3, '0')}`,
      cl_dt_phone_country: '44',
      cl_dt_country_code: 'gb',
      cl_dt_address: `${house} ${street}, ${city}`,
      cl_dt_house_no: house,
      cl_dt_street_name: street,
      cl_dt_city: city,
      cl_dt_postcode: postcode,
      readable_dob:
        index % 6 === 5
          ? ''
          : `${twoDigits(((index + 20) % 28) + 1)}-${twoDigits(((index + 4) % 12) + 1)}-${1990 - (index % 25)}`,
      client_select_groups: [...(index % 3 ? [] : [1]), ...(index % 8 ? [] : [2])].map((id) => ({
        cl_sl_grp_grp_id: id,
      })),
      isOverdue: index % 7 === 1,
    };
  });

/** Thirty clients, and two in the trash. */
export const seedClients = () =>
  makeClients(32).map((client, index): Client => ({ ...client, isDeleted: index >= 30 }));

/**
 * Sub-questions share one run of ids with the main questions. They stay below 100, where the
 * counter for new ones starts.
 */
export const QUESTIONS: PractitionerMedicalQuestion[] = [
  { pmq_id: 1, pmq_question: 'Are you pregnant or breastfeeding?', pmq_has_sub: 0, sub_questions: [] },
  {
    pmq_id: 2,
    pmq_question: 'Have you ever had any of these conditions?',
    pmq_has_sub: 1,
    sub_questions: [
      { pmq_id: 3, pmq_question: 'Diabetes' },
      { pmq_id: 4, pmq_question: 'Cold sores' },
    ],
  },
  { pmq_id: 5, pmq_question: 'Do you have any allergies?', pmq_has_sub: 0, sub_questions: [] },
];
