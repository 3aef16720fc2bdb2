/*
 * Checks what an open form holds after its record has changed elsewhere. Each case fills a form
 * with the same record, changes it, and fills it again with another state of that record under
 * `consentRules`. It then compares the merged values and the result of `fill`, which is true where
 * the two sides clash. The last test follows a save, from the values sent to the server's own
 * wording of them.
 */
import { createForm } from '@/components/ui/form/form';
import type { Id } from '@/constants';
import type { ConsentFormAnswer, FilledConsentFormRecord } from '@/store/consentForms/types';
import { consentRules, recordOf } from './consentMerge';
import { type ConsentValues, newValuesOf, storedValuesOf } from './consentValues';

type Stored = FilledConsentFormRecord;
/**
 * Serves both as the agreed price in the record and as today's price, so a sum comes out the same
 * whichever of the two is used.
 */
const PRICES: Record<string, number> = { 1: 100, 2: 50, 3: 30, 4: 20 };
const treatments = (...ids: number[]) => ids.map((id) => ({ id, name: `Treatment ${id}`, price: PRICES[id] }));
/**
 * Two calls give the same questions in the same places, so between two states of the record only
 * the answers and comments differ.
 */
const answers = (...given: [ConsentFormAnswer['answer'], string][]) =>
  given.map(([answer, comment], place) => ({ question: `Question ${place + 1}`, answer, comment }));

/**
 * The amounts agree with one another: 100 with no discount, less the deposit of 20, leaves 80 due.
 * A case that changes one of them has to state the others that follow from it.
 */
const RECORD: Stored = {
  elementId: 7,
  pdf: '',
  form_types: [{ id: 1, name: 'Peel' }],
  qas: answers([0, ''], [-1, '']),
  client_id: 1,
  client_name: 'Ava Clarke',
  client_email: 'ava@example.com',
  client_mobile: '07700900001',
  client_address: '1 High Street',
  clinic_id: 1,
  treatments: treatments(1),
  total_amount: '100.00',
  deposit_amount: '20.00',
  discount_perc: '0.00',
  due_amount: '80.00',
  client_signature_image: '',
  before_images: ['https://a/1.png?key=1'],
  facialMap: { image: 'https://a/face.png', canvas_image: 'https://a/drawn.png', canvas_text: 'Left' },
};

const rules = consentRules((id: Id) => PRICES[String(id)]);
const valuesOf = (change: Partial<Stored>) => storedValuesOf({ ...RECORD, ...change }, 7);

/**
 * The first fill makes the record the common base, against which later changes on either side are
 * measured. Without it a value typed here could not be told from one that was stored.
 */
function open() {
  const form = createForm(newValuesOf({}, true));
  form.fill(valuesOf({}), rules);
  return form;
}

/**
 * A picture that was added here and is still to be uploaded: it has its Base64 text, which a
 * stored one lacks.
 */
const own = { uri: 'file:own', base64: 'AAAA' };
/**
 * The empty address matters: when Nora is picked here, the record's new address belongs to the
 * former client and must not fill the gap.
 */
const NORA = { clientId: 2, clientName: 'Nora Quinn', clientMobile: '07700900002', clientAddress: '' };

type Case = { here: Partial<ConsentValues>; there: Partial<Stored>; result: object; isContested?: boolean };

// With the new discount the held price of 145 stays, though today's prices add up to 150: less 10
// per cent it is 130.50, and less the deposit of 20 it is 110.50. Where both sides have added
// treatments, neither has the merged list 1, 2, 4, 3, so the prices are summed to 100 + 50 + 20 +
// 30 = 200, which leaves 180 due. The picture that was removed here stays away, although its
// address comes back with another key.
test.each<[string, Case]>([
  [
    'a comment that was typed here stays beside the answer of the client',
    {
      here: { qas: valuesOf({ qas: answers([0, 'Penicillin'], [-1, '']) }).qas },
      there: { qas: answers([0, ''], [1, 'Asthma']) },
      result: { qas: answers([0, 'Penicillin'], [1, 'Asthma']) },
    },
  ],
  [
    'where both have changed an answer, that of the client stands, and of two comments both',
    {
      here: { qas: valuesOf({ qas: answers([0, ''], [0, 'None']) }).qas },
      there: { qas: answers([0, ''], [1, 'Asthma']) },
      result: { qas: answers([0, ''], [1, 'Asthma\nNone']) },
      isContested: true,
    },
  ],
  [
    'a number that was corrected here stays beside a new address',
    {
      here: { clientMobile: '07700900009' },
      there: { client_address: '2 Mill Lane' },
      result: { clientMobile: '07700900009', clientAddress: '2 Mill Lane' },
    },
  ],
  [
    'a client who was picked here stays picked',
    { here: NORA, there: { client_address: '2 Mill Lane', client_email: 'new@example.com' }, result: NORA },
  ],
  [
    'a client who was picked elsewhere takes no detail of the last one',
    {
      here: { clientMobile: '07700900009' },
      there: { client_id: 2, client_name: 'Nora Quinn', client_mobile: '07700900002' },
      result: { ...NORA, clientAddress: '1 High Street' },
      isContested: true,
    },
  ],
  [
    'a treatment that was added here stays with its price under a new discount',
    {
      here: { treatmentIds: [1, 2], price: '145.00', amountDue: '125.00' },
      there: { discount_perc: '10.00', due_amount: '70.00' },
      result: { treatmentIds: [1, 2], price: '145.00', discount: '10.00', amountDue: '110.50' },
    },
  ],
  [
    'treatments that both have added are summed up',
    {
      here: { treatmentIds: [1, 2, 4], price: '170.00', amountDue: '150.00' },
      there: { treatments: treatments(1, 3, 4), total_amount: '150.00', due_amount: '130.00' },
      result: { treatmentIds: [1, 2, 4, 3], price: '200.00', amountDue: '180.00' },
      isContested: true,
    },
  ],
  [
    'a form that was unticked here goes with its questions, though the client has answered them',
    {
      here: { formIds: [], wordings: [], qas: [] },
      there: { qas: answers([1, 'Latex'], [1, '']) },
      result: { formIds: [], wordings: [], qas: [] },
      isContested: true,
    },
  ],
  [
    'new pictures and signatures stay beside those of the record',
    {
      here: { beforePictures: [own], practitionerSignature: { drawn: 'BBBB' } },
      there: {
        before_images: ['https://a/1.png?key=2', 'https://a/2.png'],
        client_signature_image: 'https://a/sign.png',
      },
      result: {
        beforePictures: [{ uri: 'https://a/2.png' }, own],
        practitionerSignature: { drawn: 'BBBB' },
        clientSignature: { stored: 'https://a/sign.png' },
      },
    },
  ],
  [
    'a downloaded map stays until the record has another',
    {
      here: { awaitedMap: undefined, fmOrgImage: own },
      there: { notes: 'New' },
      result: { awaitedMap: undefined, fmOrgImage: own, notes: 'New' },
    },
  ],
  [
    'another map is downloaded afresh',
    {
      here: { awaitedMap: undefined, fmOrgImage: own },
      there: { facialMap: { image: 'https://a/new.png', canvas_text: 'Right' } },
      result: { awaitedMap: { image: 'https://a/new.png' }, fmOrgImage: undefined, canvasText: 'Right' },
    },
  ],
])('%s', (_, { here, there, result, isContested = false }) => {
  const form = open();
  form.set(here);
  // The call does the merge as well as telling of a clash, so the values can be read only after
  // it.
  expect(form.fill(valuesOf(there), rules)).toBe(isContested);
  // Only the fields that a case names are compared, but an array must match in length too, which
  // shows that no row was added or left over.
  expect(form.read()).toMatchObject(result);
});

// Goes through both halves of a save: first the record comes back before this form has heard of
// its success, then after it.
test('what this form has sent is no news, also when its answer was lost', () => {
  const form = open();
  form.set({
    deposit: '',
    clientSignature: { drawn: 'BBBB' },
    beforePictures: [own],
    mapSource: 'drawn',
    fmOrgImage: own,
  });
  // Marks the values as sent while no answer is known. Pictures and signatures that turn up in the
  // record after this can then be taken as this form's own.
  form.noteSent();
  // The server words it in its own way.
  const saved = {
    deposit_amount: '20.00',
    client_signature_image: 'https://a/s.png',
    before_images: ['https://a/3.png'],
  };
  const facialMap = { image: 'https://a/4.png', canvas_image: 'https://a/5.png', canvas_text: 'Left' };
  // The signature, the picture and the map all have new addresses in the record, yet none of them
  // counts as a change by someone else.
  expect(form.fill(valuesOf({ ...saved, facialMap }), rules)).toBe(false);
  // The drawn signature and the held map stay in the form, and so does the cleared deposit,
  // because the record still has the 20.00 it started with.
  expect(form.read()).toMatchObject({ clientSignature: { drawn: 'BBBB' }, fmOrgImage: own, deposit: '' });
  // The stored address has replaced the uploaded picture. If both stayed, the next save would send
  // the picture a second time.
  expect(form.read().beforePictures).toEqual([{ uri: 'https://a/3.png', addedOn: undefined }]);

  // Confirms the first request alone: `false` leaves out the signatures, and the pictures are
  // never part of `recordOf`. The cleared deposit now belongs to the base.
  form.noteSaved(recordOf(form.read(), false));
  expect(form.fill(valuesOf({ ...saved, facialMap, deposit_amount: '0.00', due_amount: '100.00' }), rules)).toBe(false);
  // The server words the cleared deposit as 0.00, which is the same amount and so no clash, and
  // its wording is taken over. The amount due follows: 100 less 0 is 100.
  expect(form.read()).toMatchObject({ deposit: '0.00', amountDue: '100.00', clientSignature: { drawn: 'BBBB' } });
});
