// An appointment is given to another client: what belonged to the last one stays with them.
import { askIfMeantFor, withLines } from '@/components/clients/askIfMeantFor';
import { clientValuesOf } from '@/components/clients/clientValues';
import { isNamedAlike } from '@/components/clients/sameClient';
import { type Form, isSigned } from '@/components/ui';
import { isOn, pennies, sameId, sameStored } from '@/constants';
import type { ClientRecord } from '@/store/clients/types';
import type { BookingValues } from './bookingValues';

type Name = keyof BookingValues;

/** What the client of a booking takes along. The rest, such as treatments and price, is the appointment's. */
const OWN = [
  'elementId',
  'notes',
  'deposit',
  'collectsDeposit',
  'discount',
  'discountType',
  'discountCode',
  'signature',
  'carried',
  'storedAmounts',
] as const satisfies Name[];

/** What must not be mixed with the stored booking once it is another client's. */
export const OF_CLIENT = [...OWN, 'isExisting', 'namedClient', ...Object.keys(clientValuesOf())] as Name[];

const pick = (values: BookingValues, names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, values[name]])) as Partial<BookingValues>;

type Turn = {
  held: BookingValues;
  /** What the form held of the last client before anything was entered. */
  from: BookingValues;
  /** The same for the next one. */
  to: BookingValues;
};

/** What was entered by hand goes along only when it is meant for the next client too. */
export function turned({ held, from, to }: Turn, isMeantToo: boolean): Partial<BookingValues> {
  const own = pick(to, OWN);
  if (!isMeantToo) return own;
  // An amount that was emptied again is nothing to ask about.
  const entered = (['deposit', 'collectsDeposit', 'discount'] as const).filter(
    (name) => !sameStored(held[name], from[name]) && (name === 'collectsDeposit' || pennies(held[name])),
  );
  return {
    ...own,
    ...pick(held, entered),
    notes: withLines(to.notes, held.notes, from.notes),
    signature: isSigned(to.signature) ? to.signature : { drawn: held.signature.drawn },
  };
}

const WORDS = {
  notes: 'notes',
  deposit: 'deposit',
  collectsDeposit: 'deposit',
  discount: 'discount',
  signature: 'signature',
};

/** Who was typed in has no id yet. Picked from the directory later, it is still the same client. */
function isClient(held: BookingValues, client?: ClientRecord) {
  if (isOn(held.clientId)) return sameId(held.clientId, client?.cl_dt_id);
  const [typed, stored] = [held.clientEmail, client?.cl_dt_email].map((email) => email?.trim().toLowerCase());
  // A booking asks for no date of birth, but for an e-mail address.
  return !!client && isNamedAlike(held, clientValuesOf(client)) && (!typed || !stored || typed === stored);
}

/** For `beforeTurn`. The form itself knows the stored booking. */
export const beforeTurnOf =
  (form: Form<BookingValues>, newBooking: () => BookingValues) =>
  (turn: () => void, client?: ClientRecord): void => {
    const held = form.read();
    if (isClient(held, client)) return turn();

    const [stored, blank] = [form.loaded(), newBooking()];
    const sides = { held, from: held.elementId ? stored : blank, to: isClient(stored, client) ? stored : blank };
    function turnAway(isMeantToo: boolean) {
      form.set(turned(sides, isMeantToo));
      turn();
    }
    // What was entered before there was anybody is for the first client.
    const isFirst = !held.elementId && !isOn(held.clientId) && !held.clientName.trim();
    const [kept, emptied] = [turned(sides, true), turned(sides, false)];
    if (isFirst || sameStored(kept, emptied)) turnAway(isFirst);
    else
      askIfMeantFor<BookingValues>(
        { name: client?.cl_dt_name, kept, emptied, words: WORDS, stays: 'The appointment stays.' },
        turnAway,
      );
  };
