/*
 * Plays a practitioner and a client who change the same medical form at once, and checks that
 * nothing either of them entered is lost. Random edits go to the open screen or straight into the
 * backend's record, mixed with failing saves. At the end the form is saved until it closes, and
 * the record is compared with what was noted along the way.
 */
import { API_URL } from '@/constants/endpoints';
import { answersOf, freshQuestionsOf } from '@/store/clients/questionnaire';
import { clientsOf } from '../../backend/clients/records';
import { box } from '../consentForms/steps';
import { expect, test } from '../support/test';
import { openMedicalNotification, start, stored } from './steps';

/** Throws the same numbers in each run. */
function diceOf(seed: number) {
  let last = seed;
  // The product stays well below 2^53, so the arithmetic is exact. The seed must not be 0, which
  // would give 0 for ever. Seed 3 first gives 144813, and 144813 % 9 = 3 picks clientAnswers as
  // the first edit.
  return (sides: number) => (last = (last * 48271) % 2147483647) % sides;
}

for (const seed of [3, 14])
  test(`random edits on both sides of a medical form all end in its record (${seed})`, async ({
    app,
    backend,
    page,
  }) => {
    const roll = diceOf(seed);
    await start(app);
    const client = stored(app, 2);
    const questions = freshQuestionsOf(clientsOf(app.account).questions);
    for (const item of questions.flatMap(answersOf)) item.answer = 0;
    Object.assign(client, { qas: questions, practitioner_signature: `${backend.url}pictures/user.png` });
    // Read from the record on each call, so that it still holds if a save has put new objects
    // there.
    const clientsAnswers = () => client.qas!.flatMap(answersOf);
    await app.open('MedicalForm', { elementId: 2 });

    const notes: string[] = [];
    // The last value written by each side. City, mobile and the two answers have one writer each,
    // so the last one must win; only the notes are written by both sides.
    const last = { city: client.cl_dt_city, mobile: client.cl_dt_mobile, here: 0, there: 0 };

    async function save() {
      // What an earlier step has said must not be taken for the answer.
      await page.clock.fastForward(10_000);
      await expect(app.banner).toBeHidden();
      await app.button('SAVE').click();
      await expect(app.banner.or(app.alert).first()).toBeVisible();
      // Some failures come as an alert and other results as a banner. Either is cleared here, so
      // that it does not cover the next step.
      if (await app.alert.isVisible()) await app.answer(/./, 'OK');
      else await app.banner.click();
      await app.idle();
    }

    const edits = [
      async function writeNote(note: string) {
        const field = app.group(clientsAnswers()[roll(4)].question).getByRole('textbox');
        // Adds to what the field shows, so earlier notes must still be in the record afterwards.
        await field.fill(`${await field.inputValue()} ${note}`);
        notes.push(note);
      },
      async function clientWritesNote(note: string) {
        clientsAnswers()[roll(4)].comment += ` ${note}`;
        notes.push(note);
      },
      async function answer() {
        last.here = roll(2);
        await box(app, 'Diabetes', last.here ? 'Yes' : 'No').click();
      },
      async function clientAnswers() {
        last.there = roll(2);
        clientsAnswers()[2].answer = String(last.there);
      },
      async function correctCity(note: string) {
        last.city = `York ${note}`;
        await app.field('Enter City').fill(last.city);
      },
      async function clientChangesNumber(note: string) {
        last.mobile = client.cl_dt_mobile = `077009${note.slice(1)}`;
      },
      async function tapNotification() {
        // Opens the form that is already open, which must not cost the edits that are not saved
        // yet.
        await openMedicalNotification(page, '2');
        await app.idle();
      },
      async function saveWithoutAnswer() {
        backend.dropOnce(API_URL.CREATE_CLIENT);
        await save();
      },
      async function saveInVain() {
        if (roll(2)) backend.failOnce(API_URL.CREATE_CLIENT, 502);
        else backend.refuseOnce(API_URL.CREATE_CLIENT, 'Busy.');
        await save();
      },
    ];
    // The notes run from #1001 to #1040, all of one length, so none can be found by accident
    // inside another.
    for (let step = 1; step <= 40; step++) await edits[roll(edits.length)](`#${1000 + step}`);
    // Saves again for as long as the form stays open, since a save that meets the client's changes
    // need not close it at once.
    while ((await app.route()).name === 'MedicalForm') await save();

    const record = JSON.stringify(client.qas);
    expect(notes.filter((note) => !record.includes(note))).toEqual([]);
    expect(clientsAnswers().map((item) => Number(item.answer))).toEqual([0, last.here, last.there, 0]);
    expect(client).toMatchObject({ cl_dt_city: last.city, cl_dt_mobile: last.mobile });
  });
