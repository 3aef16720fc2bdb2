// How the five-step track fills. The archive runs its lines one step ahead, and marks where a request was put away.
import type { PrescriptionRequestRecord } from '@/store/prescriptions/types';

type Row = Pick<PrescriptionRequestRecord, 'status' | 'status_step' | 'prescription_type'>;

/** Which of the five dots and the four lines between them are filled. `crossAt` is a step. */
export type TrackFill = { step: number; dots: boolean[]; lines: boolean[]; crossAt?: number };

export const STEPS = [
  'Awaiting Prescriber Approval',
  'Pending Payments',
  'Pending Pharmacy Approval',
  'Unfulfilled by Pharmacy',
  'Fulfilled - Shipped by Pharmacy',
];

/** A practitioner's request, for which no prescription has been written yet. */
export const isUnwritten = (row: Row) => row.prescription_type === 'prescriber';

function factsOf(row: Row) {
  const step = Number(row.status_step) || 0;
  const isRejected = row.status === 'rejected';
  const hasFailed = isRejected || row.status === 'rerequested' || row.status === 'recreated';
  const crossAt = (step === 1 && isRejected) || (step === 3 && hasFailed) ? step : undefined;
  return { step, isRejected, hasFailed, crossAt };
}

export function liveTrackOf(row: Row): TrackFill {
  const { step, isRejected, hasFailed, crossAt } = factsOf(row);
  const isStopped = isUnwritten(row) && isRejected;
  return {
    step,
    dots: [!isStopped, step >= 2, step >= 3 && !hasFailed, step >= 4, step >= 5],
    lines: [step > 1 && !isStopped, step > 2, step > 3 && !hasFailed, step > 4],
    crossAt,
  };
}

export function archivedTrackOf(row: Row): TrackFill {
  const { step, isRejected, hasFailed, crossAt } = factsOf(row);
  const isArchived = row.status === 'archived';
  const hasBegun = step >= 1 && !(isUnwritten(row) && (isRejected || isArchived));
  return {
    step,
    dots: [hasBegun, step >= 2 && !isArchived, step >= 3 && !hasFailed, step >= 4, step >= 5],
    lines: [hasBegun, step > 2, step >= 3 && !hasFailed, step >= 4],
    crossAt: step === 2 && isArchived ? step : crossAt,
  };
}
