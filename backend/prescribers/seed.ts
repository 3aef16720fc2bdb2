// The people of the network who have no demonstration account, and what links everybody.
import { USER_TYPE } from '@/constants/Constants';
import type { UserRecord } from '@/store/accounts/types';
import type { ConnectionStatus } from '@/store/prescribers/types';
import type { PrescriberSettingsRecord } from '@/store/prescribing/types';
import type { Backend } from '../Backend';
import { logoAt } from '../marketplace/logos';
import { newUser } from '../seed';

/** Both sides are named by their user ids. */
export type Connection = {
  /**
   * Drawn from one counter together with the review ids, so a link and a review never share a
   * number.
   */
  id: number;
  requesterUserId: number;
  prescriberUserId: number;
  /**
   * 'archived' is added here because it is a stored state only; clients can neither list it nor
   * set it through an answer to a request.
   */
  status: ConnectionStatus | 'archived';
  wasReminded?: boolean;
  /** No prescription can be written for this practitioner meanwhile. */
  owesFees?: boolean;
};

/**
 * One practitioner's opinion of one prescriber, again named by user ids.
 */
export type Review = {
  id: number;
  authorUserId: number;
  prescriberUserId: number;
  /**
   * A whole number. The average and the shown rating are both derived from it.
   */
  stars: number;
  text: string;
  /**
   * Seeded reviews hold a plain day and submitted ones a full ISO time; readableDay takes both.
   */
  date: string;
};

/**
 * The order matters. User ids are given out by position from 501, and the id in turn picks the
 * town, occupation and fee, so a name put in the middle changes everyone after it.
 */
const PRESCRIBERS = [
  ...['Beatrice Lowe', 'Callum Frost', 'Farah Malik', 'Hugo Tennant', 'Imogen Price', 'James Okafor', 'Keira Doyle'],
  ...['Liam Sutton', 'Marta Kowalska', 'Nadia Rahman', 'Oliver Grant', 'Phoebe Nash', 'Rohan Mehta', 'Sara Whitlock'],
  ...['Tomas Reilly', 'Una Gallagher', 'Victor Adeyemi', 'Wendy Chan', 'Yusuf Demir', 'Zoe Pemberton', 'Alan Birch'],
];
/**
 * All of them start connected with the demonstration prescriber and have reviewed that prescriber.
 * The first one also wrote the reviews of the other prescribers.
 */
const PRACTITIONERS = [
  ...['Abigail Stone', 'Bella Norris', 'Bryony Kemp', 'Carla Mendes', 'Daisy Holt', 'Erin Walsh', 'Gemma Rowe'],
  ...['Holly Baxter', 'Jade Foster', 'Lucy Tran', 'Megan Pryce', 'Nina Kapoor'],
];
/**
 * Their requests to the demonstration prescriber start as pending.
 */
const WAITING = ['Rosie Dale', 'Sophie Lang', 'Tara Quinn'];
const TURNED_DOWN = 'Vicky Sharp';

/**
 * The constant assertion keeps each row a tuple, so that seedSettings can take it apart into two
 * texts and two numbers.
 */
const TOWNS = [
  ['London', 'W1G 9PG', 51.5178, -0.1463],
  ['Manchester', 'M2 6AW', 53.4812, -2.2463],
  ['Leeds', 'LS1 2NE', 53.7989, -1.5516],
  ['Birmingham', 'B17 9NJ', 52.4597, -1.9468],
  ['Bristol', 'BS1 4NT', 51.4503, -2.5946],
  ['Edinburgh', 'EH2 2HN', 55.9536, -3.1972],
] as const;

const REVIEWS = [
  'Answers within the hour, every time.',
  'Thorough consultations and very clear directions. My clients always feel looked after, and when I had a question about dosing late on a Friday I had a full answer before the clinic closed. I would recommend to any practitioner.',
  'Friendly and professional.',
];

/**
 * The day in UTC, as in "2027-03-05". A negative number gives a day in the past.
 */
const dayFromNow = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10);

/**
 * Exceptions by full name, laid over the seeded settings of prescribers only. The holiday is
 * worked out when the module loads, from two days before to twelve days after. An entry with type
 * 0 and no roles prescribes for nobody, so that case can be tried too.
 */
const PARTICULARS: Record<string, PrescriberSettingsRecord> = {
  'Daniel Osei': {
    prr_city: 'London',
    prr_zipcode: 'W1G 9PG',
    prr_latitude: 51.5178,
    prr_longitude: -0.1463,
    prr_occupation: '4',
    prr_prescription_fee: '25.00',
  },
  'Beatrice Lowe': {
    ph_from_date: dayFromNow(-2),
    ph_to_date: dayFromNow(12),
    ph_message: 'Requests are answered on my return.',
  },
  'Farah Malik': { prr_prescribe_for_type: 0, prescribe_for_roles: [] },
};

/** The prescribing profile of someone who has registered with the network. */
export function seedSettings(user: UserRecord, prescribes: boolean): PrescriberSettingsRecord {
  // The user id makes the details vary yet stay the same on each start. Id 501 gives 501 % 6 = 3,
  // so Birmingham, and 501 % 40 + 1 = 22 as the house number. For a prescriber, 501 % 4 = 1 gives
  // occupation '4' and a fee of '25.00'.
  const turn = user.usr_id;
  const [prr_city, prr_zipcode, prr_latitude, prr_longitude] = TOWNS[turn % TOWNS.length];
  // The leading slash replaces the whole path of the picture's address and keeps its host. The
  // picture must have an absolute address, or the URL constructor throws.
  const onFile = (name: string) => new URL(`/documents/${name}`, user.usr_profile_img).href;
  const everyone = {
    prr_fname: user.usr_fname,
    prr_lname: user.usr_lname,
    prr_display_name: user.usr_name,
    prr_business_name: user.usr_company_name,
    prr_email: user.usr_email,
    prr_phone_no: user.usr_phone_no,
    prr_phone_country: '44',
    prr_country_code: 'gb',
    prr_house_no: String((turn % 40) + 1),
    prr_street_name: 'Market Street',
    ...{ prr_city, prr_zipcode, prr_latitude, prr_longitude },
    prr_registration_no: `R${204_100 + turn}`,
    prr_pin_expire: dayFromNow(300),
    prr_occupation: '1',
    prr_bio: 'Natural results and honest advice, from a small independent clinic.',
    prr_training_provider: 'Northgate Aesthetics Academy',
    prr_insurance_company: 'Harbour Mutual',
    prr_insurance_expire: dayFromNow(200),
    insurance_document_url: onFile('insurance.pdf'),
    identity_document_url: onFile('passport.pdf'),
    training_certificate_url: onFile('training.pdf'),
    documentsList: [{ id: 1, file: onFile('diploma.pdf'), fileName: 'diploma.pdf' }],
  };
  // Practitioners stop here, with no fee, no roles to prescribe for and no place in the directory.
  if (!prescribes) return everyone;
  // Later spreads win: the prescriber's values replace the common ones, and the exceptions by name
  // replace both. Type 1 means that prescribesFor accepts every practitioner without looking at
  // the roles.
  return {
    ...everyone,
    prr_dt_title: 'dr',
    prr_occupation: String(3 + (turn % 4)),
    prr_bio: 'Independent prescriber with ten years in medical aesthetics. Video and face-to-face consultations.',
    prr_prescription_fee: (20 + (turn % 4) * 5).toFixed(2),
    prr_prescribe_for_type: 1,
    prescribe_for_roles: ['1', '2'],
    prr_show_on_directory: 1,
    prr_auto_connect_prescriber: 0,
    ...PARTICULARS[user.usr_name],
  };
}

/**
 * Builds the starting state of the network. The backend must already have its practitioner and
 * prescriber accounts, since the links refer to their user ids.
 */
export function seedNetwork(backend: Backend) {
  // The index runs over the joined lists: prescribers get 501 to 521, practitioners 522 to 533,
  // those waiting 534 to 536 and the last one 537.
  const users = [...PRESCRIBERS, ...PRACTITIONERS, ...WAITING, TURNED_DOWN].map((name, index): UserRecord => {
    const [first, last] = name.split(' ');
    return {
      ...newUser(backend.url, 501 + index, first, last, `${first}.${last}@example.com`.toLowerCase()),
      usr_profile_img: logoAt(backend, name),
      usr_company_name: `${last} Clinic`,
      usr_phone_no: `7700900${501 + index}`,
      user_roles: [USER_TYPE.USER, PRESCRIBERS.includes(name) ? USER_TYPE.PRESCRIBER : USER_TYPE.NON_PRESCRIBER],
    };
  });
  // Finds people by full name, so a name that is in none of the lists above fails at once, while
  // the network is being built.
  const idOf = (name: string) => users.find((user) => user.usr_name === name)!.usr_id;
  const practitioner = backend.account('practitioner').user.usr_id;
  const prescriber = backend.account('prescriber').user.usr_id;

  // Raised by both helpers below. The 21 links take 301 to 321 and the 26 reviews 322 to 347, so
  // the first record added later gets 348.
  let lastId = 300;
  const link = (requesterUserId: number, prescriberUserId: number, status: ConnectionStatus): Connection => ({
    id: ++lastId,
    requesterUserId,
    prescriberUserId,
    status,
  });
  // Between them these cover accepted, pending, already reminded, rejected and fee-owing links,
  // seen from both demonstration accounts.
  const connections = [
    link(practitioner, prescriber, 'accepted'),
    link(practitioner, idOf('Beatrice Lowe'), 'accepted'),
    link(practitioner, idOf('Farah Malik'), 'accepted'),
    link(practitioner, idOf('Hugo Tennant'), 'pending'),
    { ...link(practitioner, idOf('Imogen Price'), 'pending'), wasReminded: true },
    ...PRACTITIONERS.map((name) => ({ ...link(idOf(name), prescriber, 'accepted'), owesFees: name === 'Erin Walsh' })),
    ...WAITING.map((name) => link(idOf(name), prescriber, 'pending')),
    link(idOf(TURNED_DOWN), prescriber, 'rejected'),
  ];

  // An even turn gives five stars and an odd one four. Each turn lies nine days further back: turn
  // 0 is nine days ago and turn 1 eighteen.
  const review = (authorUserId: number, prescriberUserId: number, turn: number): Review => ({
    id: ++lastId,
    authorUserId,
    prescriberUserId,
    stars: turn % 2 ? 4 : 5,
    text: REVIEWS[turn % REVIEWS.length],
    date: dayFromNow(-9 * (turn + 1)),
  });
  // The dates start over in the second group, but each prescriber there has a single review, so
  // the order still holds for any one prescriber. Leaving out every third name, from the second
  // on, keeps some profiles without reviews.
  const reviews = [
    ...PRACTITIONERS.map((name, turn) => review(idOf(name), prescriber, turn)),
    ...PRESCRIBERS.filter((_, turn) => turn % 3 !== 1).map((name, turn) =>
      review(idOf(PRACTITIONERS[0]), idOf(name), turn),
    ),
  ];

  // `lastId` is copied as a number at this point, so it has to be read after all links and reviews
  // are made. From here on only the network's own field counts up.
  return {
    /** Those without an account. */
    users,
    connections,
    /** Newest first. */
    reviews,
    lastId,
  };
}
