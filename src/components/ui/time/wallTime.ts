// Times as a wall clock shows them: "YYYY-MM-DD HH:mm:ss", in no zone. They compare as texts.
// Sums are made in UTC, where no hour is skipped or repeated, so the device's own zone never moves them.

export type TimeParts = { year: number; month: number; day: number; hour: number; minute: number };

export const MINUTE_STEP = 15;

/** A day without a time is its midnight. */
export function partsOf(time: string): TimeParts {
  const [year, month, day, hour = 0, minute = 0] = time.split(/\D/).map(Number);
  return { year, month, day, hour, minute };
}

/** Parts beyond their range roll over. */
const utcOf = ({ year, month, day, hour, minute }: TimeParts) => Date.UTC(year, month - 1, day, hour, minute);

const timeOf = (parts: TimeParts) => new Date(utcOf(parts)).toISOString().slice(0, 19).replace('T', ' ');

export const dayOf = (time: string) => time.slice(0, 10);

export function addMinutes(time: string, minutes: number) {
  const parts = partsOf(time);
  return timeOf({ ...parts, minute: parts.minute + minutes });
}

export const minutesBetween = (start: string, end: string) => (utcOf(partsOf(end)) - utcOf(partsOf(start))) / 60_000;

export const daysInMonth = ({ year, month }: TimeParts) => new Date(Date.UTC(year, month, 0)).getUTCDate();

/** The nearest time that a picker can show: on a day that exists, on a step, and not before `earliest`. */
export function pickable(parts: TimeParts, earliest?: string) {
  const onStep = (of: TimeParts, round: (steps: number) => number) =>
    timeOf({ ...of, day: Math.min(of.day, daysInMonth(of)), minute: round(of.minute / MINUTE_STEP) * MINUTE_STEP });
  const time = onStep(parts, Math.floor);
  return earliest && time < earliest ? onStep(partsOf(earliest), Math.ceil) : time;
}
