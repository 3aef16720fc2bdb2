// Practitioners' requests and written prescriptions. Both parties see the same record.
import { randomUUID } from 'node:crypto';
import { type Id, sameId } from '@/constants/values';
import type { UserRecord } from '@/store/accounts/types';
import type { PrescriptionRequestRecord, PrescriptionStatus } from '@/store/prescriptions/types';
import { refuse, shared } from '../area';
import type { Backend } from '../Backend';
import { memberOf } from '../prescribers/network';
import { seedPrescriptions } from './seed';

type ClientField = Extract<keyof PrescriptionRequestRecord, `client_${string}` | 'latitude' | 'longitude'>;

export type Prescription = {
  id: number;
  /** The secret in the addresses of its documents. */
  token: string;
  /** False while it is a practitioner's request. */
  isWritten: boolean;
  status: Exclude<PrescriptionStatus, 'archived'>;
  step: 1 | 2 | 3 | 4 | 5;
  /** Record ids. The requester pays; for an own client that is the prescriber. */
  prescriberId: number;
  requesterId: number;
  client: Pick<PrescriptionRequestRecord, ClientField>;
  vendorIds: number[];
  lines: { productId: number; quantity: number; direction?: string }[];
  /** Days are "YYYY-MM-DD". */
  date: string;
  notes: string;
  rejectionNote?: string;
  questions: { question: string; answer: string }[];
  consentFormId?: Id;
  linksMedicalForm?: boolean;
  uploads: { mcf_id: number; prescription_media: string }[];
  /** A forwarded form has not come back, so it cannot be edited. */
  awaitsClient?: boolean;
  /** The request that it answers, and the prescription that it re-creates. */
  requestId?: number;
  parentId?: number;
  /** In pennies. */
  fee: number;
  feePaidOn?: string;
  isFeeRefunded?: boolean;
  itemsPaidOn?: string;
  isArchived?: boolean;
};

type Essentials = 'prescriberId' | 'requesterId' | 'client' | 'vendorIds' | 'lines';
export type NewPrescription = Pick<Prescription, Essentials> & Partial<Prescription>;

export const today = () => new Date().toISOString().slice(0, 10);

const filledIn = (id: number, given: NewPrescription): Prescription => ({
  id,
  token: randomUUID(),
  ...(given.isWritten ? { status: 'payment-pending', step: 2 } : { status: 'pending', step: 1 }),
  isWritten: false,
  date: today(),
  notes: '',
  questions: [],
  uploads: [],
  fee: 0,
  ...given,
});

/** `all` is newest first. */
export const prescriptionsOf = shared((backend) => ({
  all: seedPrescriptions(backend).map((seed, index) => filledIn(101 + index, seed)),
  /** Of prescriptions and uploads. */
  lastId: 200,
}));

export function addPrescription(backend: Backend, given: NewPrescription) {
  const held = prescriptionsOf(backend);
  const prescription = filledIn(++held.lastId, given);
  held.all.unshift(prescription);
  return prescription;
}

export const isPrescriberOf = (it: Prescription, user: UserRecord) => it.prescriberId === memberOf(user).id;
export const isRequesterOf = (it: Prescription, user: UserRecord) => it.requesterId === memberOf(user).id;

/** A request for which a prescription has been written lives on only in that prescription. */
export const isAnswered = (it: Prescription) => !it.isWritten && it.status === 'accepted';

export const prescriptionsSeenBy = (backend: Backend, user: UserRecord) =>
  prescriptionsOf(backend).all.filter((it) => isPrescriberOf(it, user) || isRequesterOf(it, user));

export const findPrescription = (backend: Backend, user: UserRecord, prescriptionId: Id | undefined) =>
  prescriptionsSeenBy(backend, user).find((it) => sameId(it.id, prescriptionId));

export const NO_SUCH_PRESCRIPTION = refuse('Prescription not found.');

export const inboxOf = (backend: Backend, user: UserRecord, status: 'pending' | 'rejected') =>
  prescriptionsSeenBy(backend, user).filter(
    (it) => !it.isWritten && !it.isArchived && it.status === status && isPrescriberOf(it, user),
  );

/** Written, and neither stopped nor put away. */
export const isUnderWay = (it: Prescription) =>
  it.isWritten && !it.isArchived && (it.status === 'payment-pending' || it.status === 'accepted');

/** What the user has yet to pay for. */
export const unpaidPrescriptionsOf = (backend: Backend, user: UserRecord) =>
  prescriptionsSeenBy(backend, user).filter((it) => isUnderWay(it) && !it.itemsPaidOn && isRequesterOf(it, user));

export const owesFee = (it: Prescription) => it.fee > 0 && !it.feePaidOn;

export const payFee = (it: Prescription) => void Object.assign(it, { feePaidOn: today(), status: 'accepted', step: 3 });

export const payItems = (it: Prescription) =>
  void Object.assign(it, { itemsPaidOn: today(), status: 'accepted', step: 4 });
