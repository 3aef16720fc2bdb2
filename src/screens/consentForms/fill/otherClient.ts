// A form turns to another client: what it holds of the last one must not go out under the new name.
import { askIfMeantFor } from '@/components/clients/askIfMeantFor';
import { clientValuesOf, nameOf } from '@/components/clients/clientValues';
import { isNamedAlike } from '@/components/clients/sameClient';
import { duePennies } from '@/components/treatments/amounts';
import { isOn, pennies, sameId, sameStored, twoDecimals } from '@/constants';
import { askYesOrNo } from '@/services/alerts';
import type { ClientRecord } from '@/store/clients/types';
import { mapValuesOf } from '../facialMap/mapValues';
import type { ConsentForm, ConsentValues } from './consentValues';

const emptied = ({ qas, deposit, discount, mapSource, canvasText, isMapUpdated }: ConsentValues) =>
  ({
    qas: qas.map((answer) => ({ ...answer, answer: -1, comment: '' })),
    otherQas: [],
    notes: '',
    // A stored "0.00" is nothing to ask about.
    deposit: pennies(deposit) ? '' : deposit,
    isDepositOnline: false,
    discount: pennies(discount) ? '' : discount,
    batchPictures: [],
    clientIdPictures: [],
    beforePictures: [],
    afterPictures: [],
    clientSignature: {},
    practitionerSignature: {},
    ...mapValuesOf(),
    // A copy would keep the map of its original.
    isMapUpdated: isMapUpdated || !!(mapSource || canvasText),
  }) satisfies Partial<ConsentValues>;

const WORDS: { [Field in keyof ConsentValues]?: string } = {
  qas: 'answers',
  otherQas: 'answers',
  notes: 'notes',
  deposit: 'deposit',
  isDepositOnline: 'deposit',
  discount: 'discount',
  batchPictures: 'pictures',
  clientIdPictures: 'pictures',
  beforePictures: 'pictures',
  afterPictures: 'pictures',
  clientSignature: 'signatures',
  practitionerSignature: 'signatures',
  ...Object.fromEntries(Object.keys(mapValuesOf()).map((field) => [field, 'facial map'])),
};

/** For `beforeTurn`. A form that `isStored` is the record of its client, and is never emptied for another one. */
export const beforeTurnOf =
  (form: ConsentForm, isStored: boolean) =>
  (turn: () => void, client?: ClientRecord): void => {
    const held = form.read();
    const isSame = isOn(held.clientId)
      ? sameId(held.clientId, client?.cl_dt_id)
      : !!client && isNamedAlike(held, clientValuesOf(client));
    if (isSame) return turn();

    function turnAway(change?: Partial<ConsentValues>) {
      form.set({ ...change, mailText: '' });
      turn();
    }
    const blank = emptied(held);
    const isBlank = !isStored && sameStored({ ...held, ...blank }, held);
    const lastName = nameOf((isOn(held.clientId) && held.namedClient) || held);
    // What was entered before there was anybody is for the first client.
    if (isBlank || !lastName) return turnAway();
    const name = client?.cl_dt_name?.trim() || 'the new client';
    if (isStored)
      return askYesOrNo(
        'Warning',
        `This form is the record of ${lastName}. Does all of it belong to ${name}?`,
        turnAway,
      );
    const amountDue = twoDecimals(duePennies({ ...held, ...blank }));
    // What this form has saved so far, signature included, stays the last client's.
    askIfMeantFor<ConsentValues>(
      { name, kept: held, emptied: blank, words: WORDS, stays: 'The treatments stay.' },
      (isMeant) => turnAway(isMeant ? undefined : { ...blank, amountDue, elementId: 0 }),
    );
  };
