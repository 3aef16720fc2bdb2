/*
 * Exercises the treatment list with its clinic filter and the treatment editor, from required
 * fields to conflicts between two phones. A test opens the editor from a row or by route, saves
 * through the save helper, and compares the banner, the rows and the request bodies with the
 * record that findTreatment returns. That record is the backend's live object, so writing to it
 * while a screen is open plays a change made elsewhere. The backend can refuse a request, hold its
 * answer back or lose it, and these have to be arranged before the press that triggers the
 * request.
 */
import { API_URL } from '@/constants/endpoints';
import { practiceOf } from '../../backend/practice/clinicSeed';
import { findTreatment } from '../../backend/practice/treatments';
import type { App } from '../support/App';
import { expect, test } from '../support/test';
import { PDF, pickWith } from '../support/media';

const NEW = { 'Treatment Name': 'Brow Lift', 'Treatment Description': 'Lifts the brow.' };
const CHEEK_FILLER = 3;

/**
 * A row's name continues with clinic and price, as in "Cheek Filler Harley Street £ 320.00", so
 * the start is enough. A treatment offered by two clinics has two rows and would match twice.
 */
const row = (app: App, name: string) => app.button(new RegExp(`^${name}`));

/**
 * Covers both captions of the button, for a new and for a stored treatment. The banner may just as
 * well be an objection, so the helper also serves for saves that are meant to fail.
 */
async function save(app: App, banner: string) {
  await app.button(/^(SAVE|UPDATE) TREATMENT$/).click();
  await app.readBanner(banner);
}

test('a treatment is added to two clinics, from the settings menu', async ({ app, backend }) => {
  await app.start();
  await app.open('ProfileSetting');
  await app.button('My Treatments').click();
  await app.button('Add treatment').click();
  await save(app, 'Name is required');
  await expect(app.text('Please enter description!')).toBeVisible();
  // A deposit of 100 is above the price of 99.90 by a little, which must be enough to be turned
  // down.
  await app.fill({ ...NEW, 'Treatment Price': '99.90', 'Treatment Deposit': '100' });
  await save(app, 'Deposit must be less than or equal to price');
  await app.fill({ 'Treatment Deposit': '25.50' });
  // From here each attempt names the next thing that is missing: time, then consent forms, then
  // clinic. The order of these saves therefore follows the order of the checks in the editor.
  await save(app, 'Please select treatment time first.');
  await app.choose('Select Treatment Time', '45 minutes');
  await save(app, 'Please select treatment consent forms first.');
  await app.choose('Select Consent Form', 'Anti-Wrinkle Injections', 'Dermal Fillers');
  await save(app, 'Please select treatment clinic first.');
  await app.choose('Select Clinic', 'Harley Street', 'Leeds City Centre');
  await app.choose('Select Aftercare Documents', 'Chemical Peel Aftercare');
  await save(app, 'Treatment saved successfully.');

  await expect(app.button('Brow Lift Harley Street £ 99.90')).toBeVisible();
  // One request covers both clinics, although the list shows a row for each. The price goes out as
  // a number, while the deposit stays text with its final zero.
  expect(backend.bodiesSentTo(API_URL.SAVE_TREATMENT)).toEqual([
    {
      elementId: 0,
      name: 'Brow Lift',
      description: 'Lifts the brow.',
      price: 99.9,
      deposit: '25.50',
      cln_id: [1, 2],
      time_required: 45,
      consent_forms: [1, 3],
      aftercare_docs: [2],
    },
  ]);

  await app.button('Brow Lift Leeds City Centre £ 99.90').click();
  // The stored '25.50' comes back into the field without its last zero.
  await expect(app.field('Treatment Deposit')).toHaveValue('25.5');
  await expect(app.field('Select Clinic')).toHaveValue('Leeds City Centre');
  // A stored treatment belongs to one clinic, so the choice of several that a new one offers is
  // closed here.
  await expect(app.field('Select Clinic')).not.toBeEditable();
  await expect(app.button('Select Treatment Time, 45 minutes')).toBeVisible();
  // An array demands exactly these lines in this order: consent forms first, then aftercare
  // documents.
  await expect(app.text(/^- /)).toHaveText([
    '- Anti-Wrinkle Injections',
    '- Dermal Fillers',
    '- Chemical Peel Aftercare',
  ]);
});

test('a change keeps what was chosen from lists that did not arrive', async ({ app, backend }) => {
  await app.start();
  await app.open('ListTreatments');
  backend.refuseOnce(API_URL.GET_CONSENT_FORMS, 'Try later.');
  backend.refuseOnce(API_URL.AFTERCARE_TEMPLATE_LIST, 'Try later.');
  backend.refuseOnce(API_URL.CLINICS_LIST, 'Try later.');
  // The function that would release the answer is not used, so the editor has to cope while the
  // times are outstanding.
  backend.slowOnce(API_URL.GET_TREATMTN_TIMINGS);
  await row(app, 'Cheek Filler').click();
  // The clinic's name has to come from the treatment itself, as the list of clinics was refused.
  await expect(app.field('Select Clinic')).toHaveValue('Harley Street');
  await app.idle();

  // The clinic already has a Lip Filler, so this save fails. The price typed with it must still be
  // there for the next one.
  await app.fill({ 'Treatment Name': 'Lip Filler', 'Treatment Price': '350' });
  await save(app, 'The clinic already has a treatment with this name.');
  await app.fill({ 'Treatment Name': 'Cheek Contour' });
  await save(app, 'Treatment saved successfully.');
  await expect(app.button('Cheek Contour Harley Street £ 350.00')).toBeVisible();
  // The ids are still the stored strings and the time is still 60. An editor that kept only
  // entries it could find in its lists would have sent them empty.
  expect(findTreatment(app.account, CHEEK_FILLER)).toMatchObject({
    cln_treat_time: 60,
    additional_data: { consent_forms: ['3'], aftercare_docs: ['3'], deposit: '60' },
  });
});

test('an amount is typed over the 0, with a comma or a point, and unreadable it is not saved', async ({
  app,
  backend,
  page,
}) => {
  await app.start();
  // A stored price with a thousands separator must be read as 1020, not as 1, which the request at
  // the end of the test shows.
  Object.assign(findTreatment(app.account, CHEEK_FILLER)!, { cln_treat_price: '1,020.00' });
  await app.open('ListTreatments');
  await app.button('Cheek Filler Harley Street £ 1,020.00').click();
  await app.fill({ 'Treatment Deposit': '0' });
  // Leaving the field and coming back makes the 0 give way to what is typed next: the result is
  // "1,2" and not "01,2".
  await app.field('Treatment Description').click();
  await app.field('Treatment Deposit').click();
  await page.keyboard.type('1,2');
  await expect(app.field('Treatment Deposit')).toHaveValue('1,2');
  // The field now reads "1,20,", which is no amount. The save has to be refused instead of sending
  // some part of it.
  await page.keyboard.type('0,');
  await save(app, 'Deposit must be at least 0');
  await app.field('Treatment Deposit').click();
  // Takes the last comma away, leaving "1,20". When the field loses focus it is rewritten with a
  // point as "1.20".
  await page.keyboard.press('End');
  await page.keyboard.press('Backspace');
  await app.field('Treatment Description').click();
  await expect(app.field('Treatment Deposit')).toHaveValue('1.20');
  await save(app, 'Treatment saved successfully.');
  expect(backend.bodiesSentTo(API_URL.SAVE_TREATMENT)).toMatchObject([{ price: 1020, deposit: '1.20' }]);
});

test('what was saved last opens next, also when the list cannot be loaded again', async ({ app, backend }) => {
  await app.start();
  await app.open('ListTreatments');
  // The editor's first request for the times fails, yet choosing a time below must work, so the
  // list has to be asked for again.
  backend.refuseOnce(API_URL.GET_TREATMTN_TIMINGS, 'Try later.');
  await row(app, 'Cheek Filler').click();
  await app.readBanner('Try later.');
  await app.choose('Select Treatment Time', '90 minutes');
  await app.fill({ 'Treatment Price': '999' });
  // Holds the answer to the save, so that the refusal for the list can be queued between the save
  // and the reload that follows it.
  const release = backend.slowOnce(API_URL.SAVE_TREATMENT);
  await app.button('UPDATE TREATMENT').click();
  // The save must have arrived before the refusal is set, which ties that refusal to the reload
  // afterwards.
  await expect.poll(() => backend.bodiesSentTo(API_URL.SAVE_TREATMENT)).toHaveLength(1);
  backend.refuseOnce(API_URL.LIST_TREATMENTS, 'The list is away.');
  release();
  await app.readBanner('The list is away.');

  // The reload failed, so the new price in this row can come only from what the phone has just
  // saved.
  await app.button('Cheek Filler Harley Street £ 999.00').click();
  await expect(app.field('Treatment Price')).toHaveValue(/^999/);
  await app.fill({ 'Treatment Description': 'For the cheeks.' });
  await save(app, 'Treatment saved successfully.');
  expect(findTreatment(app.account, CHEEK_FILLER)).toMatchObject({ cln_treat_price: '999.00', cln_treat_time: 90 });

  await row(app, 'Cheek Filler').click();
  await app.fill({ 'Treatment Price': '888' });
  // The save reaches the server but its answer is lost. The app cannot know the outcome and asks
  // the user to look, and the row with £ 888.00 then shows that it went through.
  backend.dropOnce(API_URL.SAVE_TREATMENT);
  await app.button('UPDATE TREATMENT').click();
  await app.answer('Please check your treatments before you try again.', 'OK');
  await app.button('Back').click();
  await expect(app.button('Cheek Filler Harley Street £ 888.00')).toBeVisible();

  // What this phone itself has sent is no news from elsewhere, however the server writes an amount.
  await row(app, 'Cheek Filler').click();
  await app.fill({ 'Treatment Price': '777' });
  backend.dropOnce(API_URL.SAVE_TREATMENT);
  await app.button('UPDATE TREATMENT').click();
  await app.answer('Please check your treatments before you try again.', 'OK');
  // The server already holds 777 although the editor was opened with 888. Repeating the save must
  // succeed without the message about a change elsewhere.
  await save(app, 'Treatment saved successfully.');
});

test('a change undoes nothing that another phone has saved since the list was loaded', async ({ app }) => {
  await app.start();
  const treatment = findTreatment(app.account, CHEEK_FILLER)!;
  await app.open('ListTreatments');
  await expect(app.button('Cheek Filler Harley Street £ 320.00')).toBeVisible();
  // The list was loaded with 320.00, so the editor shows 450 only if it takes the newer record
  // instead of the row's data.
  treatment.cln_treat_price = '450.00';
  await row(app, 'Cheek Filler').click();
  await expect(app.field('Treatment Price')).toHaveValue(/^450/);

  // This changes a field that the user leaves alone, while the editor is open. The save must go
  // through without a question and keep the other phone's text.
  treatment.cln_treat_desc = 'Rewritten on the other phone.';
  await app.choose('Select Aftercare Documents', 'Chemical Peel Aftercare');
  await save(app, 'Treatment saved successfully.');
  // The newly chosen document 2 is added behind the stored 3 and does not replace it.
  expect(treatment).toMatchObject({
    cln_treat_price: '450.00',
    cln_treat_desc: 'Rewritten on the other phone.',
    additional_data: { aftercare_docs: [3, 2] },
  });

  await row(app, 'Cheek Filler').click();
  await app.fill({ 'Treatment Price': '500' });
  // Now both sides have changed the same field. The first save stops with a notice and leaves
  // 480.00 standing; the second is taken as the user's decision and writes 500.00.
  treatment.cln_treat_price = '480.00';
  await save(app, 'This has been changed elsewhere meanwhile.');
  expect(treatment.cln_treat_price).toBe('480.00');
  await save(app, 'Treatment saved successfully.');
  expect(treatment.cln_treat_price).toBe('500.00');
});

test('a treatment without clinic or extras is listed, and can be given them', async ({ app }) => {
  await app.start();
  // No clinic of the account has the id 99, so the row shows name and price without a clinic
  // between them.
  const treatment = Object.assign(findTreatment(app.account, CHEEK_FILLER)!, { cln_id: 99, additional_data: null });
  await app.open('ListTreatments');
  await app.button('Cheek Filler £ 320.00').click();
  await app.choose('Select Consent Form', 'Dermal Fillers');
  await save(app, 'Please select treatment clinic first.');
  await app.choose('Select Clinic', 'Leeds City Centre');
  await save(app, 'Treatment saved successfully.');
  // An empty aftercare list is accepted, unlike a missing clinic, time or, for this account,
  // consent form.
  expect(treatment).toMatchObject({ cln_id: 2, additional_data: { consent_forms: [3], aftercare_docs: [] } });
});

// The second case matters because a new treatment also has the elementId 0. Both editors then
// carry the same id, which cannot tell the fresh one from the one left open.
for (const [kind, elementId] of [
  ['stored', CHEEK_FILLER],
  ['new', 0],
] as const)
  test(`"+" copies nothing from a ${kind} treatment whose editor stayed open`, async ({ app }) => {
    await app.start();
    const additionalData = { consent_forms: ['3'], aftercare_docs: ['3'], deposit: 60 };
    await app.open('SaveTreatment', { elementId, name: 'Cheek Filler', clinicId: 1, additionalData, time: 60 });
    await expect(app.text(/^- /)).toHaveText(['- Dermal Fillers', '- Dermal Filler Aftercare']);
    // Opened on top, so the filled editor stays alive below when "Add treatment" is pressed.
    await app.open('ListTreatments');

    await app.button('Add treatment').click();
    await expect(app.field('Treatment Deposit')).toHaveValue('0');
    await app.fill(NEW);
    // The time of 60 minutes must not have been taken over either, so the editor has to ask for
    // one.
    await save(app, 'Please select treatment time first.');
    await expect(app.text(/^- /)).toHaveCount(0);
  });

test('an editor that waited offers the template and the document made meanwhile, and keeps its choices', async ({
  app,
}) => {
  await app.start();
  findTreatment(app.account, CHEEK_FILLER)!.additional_data = { consent_forms: ['3'], aftercare_docs: [] };
  await app.open('ListTreatments');
  await row(app, 'Cheek Filler').click();
  // This choice is not saved yet. It exists only in the open editor and must outlast the screens
  // opened on top of it.
  await app.choose('Select Aftercare Documents', 'Chemical Peel Aftercare');

  await app.open('AddConsentFormQuestion');
  await app.button('Add Question').click();
  await app.fill({ 'Consent Form Name': 'Acne', 'Disclaimer Text': 'I know the risks.' });
  await app.button('Save').click();
  await app.readBanner('Consent form saved successfully.');
  await app.open('AftercareTemplate');
  await app.button('Add aftercare template').click();
  await app.fill({ Name: 'Acne Care' });
  await pickWith(app, 'Choose File', PDF);
  await expect(app.button(PDF.name)).toBeVisible();
  await app.button('SAVE').click();
  await app.readBanner('Aftercare template saved successfully.');
  await app.button('Back').click();
  await app.button('Back').click();

  // The template and the document did not exist when the editor first got its lists, so it must
  // have renewed them by now.
  await app.choose('Select Consent Form', 'Acne');
  await app.choose('Select Aftercare Documents', 'Acne Care');
  // Stored and earlier choices come before the new ones within each group, and consent forms stand
  // before documents.
  await expect(app.text(/^- /)).toHaveText(['- Dermal Fillers', '- Acne', '- Chemical Peel Aftercare', '- Acne Care']);
});

test('a list further down the stack loses the treatments of a deleted clinic', async ({ app }) => {
  await app.start();
  await app.open('ListTreatments');
  await expect(row(app, 'Cheek Filler')).toBeVisible();
  await app.open('Clinics');
  await app.button('Delete Harley Street').click();
  await app.answer('Are you sure you want to delete this clinic?', 'YES');
  await app.readBanner('Clinic deleted successfully.');
  // The list was loaded before the deletion and returns from beneath. Its first row must now be
  // one of another clinic.
  await app.pressBackKey();
  await expect(app.button(/ £ /).first()).toHaveText(/^Fat Dissolving/);
});

test('an only clinic is chosen by itself, and a partner account needs no template', async ({ app, backend }) => {
  await app.start({ as: 'partner' });
  // The route names no clinic. As the account has a single one, the editor fills it in without a
  // press.
  await app.open('SaveTreatment', { elementId: 0, name: '', price: 0, clinicId: 0 });
  await expect(app.text('- Harley Street')).toBeVisible();
  await app.fill({ ...NEW, 'Treatment Deposit': '' });
  await app.choose('Select Treatment Time', '15 minutes');
  // Saved with no consent form and an empty deposit, where the first test was stopped for want of
  // a form.
  await save(app, 'Treatment saved successfully.');

  await expect(row(app, 'Brow Lift')).toBeDisabled();
  await expect(app.button('Add treatment')).toHaveCount(0);
  expect(backend.bodiesSentTo(API_URL.SAVE_TREATMENT)).toMatchObject([
    { price: 0, deposit: '', cln_id: [1], consent_forms: [] },
  ]);
});

test('the filter narrows the list to one clinic, from page 1', async ({ app, backend }) => {
  await app.start();
  backend.refuseOnce(API_URL.CLINICS_LIST, 'Try later.');
  await app.open('ListTreatments');
  await app.readBanner('Try later.');
  // Runs one round with the sheet: open it, choose a clinic if one is given, and press the button.
  // Waiting for the sheet to vanish keeps the next round from pressing something beneath it.
  const filter = async (button: string, clinic?: string) => {
    // The list of clinics was refused when the screen opened, so the choice further down depends
    // on it being asked for again.
    await app.button('Filter').click();
    if (clinic) await app.choose('Select Clinic', clinic);
    await app.button(button).click();
    await expect(app.sheet()).toHaveCount(0);
  };
  const rows = app.button(/ £ /);
  // Gives the clinic ids of the requests for page 1, where 0 stands for no filter. Later pages are
  // left out, so scrolling adds nothing and the result shows how often the list started over.
  const firstPages = () =>
    (backend.bodiesSentTo(API_URL.LIST_TREATMENTS) as { page: number; cln_id: number }[])
      .filter(({ page }) => page === 1)
      .map(({ cln_id }) => cln_id);

  await filter('Save');
  await filter('Reset');
  await filter('Close', 'Manchester Deansgate');
  await app.scrollTo('Thread Lift');
  // Saving or resetting with nothing chosen changes nothing, and closing does not apply a choice.
  // The one entry is the first load.
  expect(firstPages()).toEqual([0]);
  // The choice made before "Close" was kept, and the refresh applies it: this is the 3 in the
  // final sequence.
  await app.pullToRefresh();
  await expect(rows).toHaveText([/^Jawline Filler/, /^Microblading/]);

  await filter('Save', 'Leeds City Centre');
  await expect(rows).toHaveText([/^Fat/, /^Laser/, /^Microneedling/, /^Vitamin/]);
  await filter('Reset');
  await expect(row(app, 'Cheek Filler')).toBeVisible();
  // In order: the first load, the refresh for Manchester Deansgate, the filter for Leeds City
  // Centre, and the reset.
  expect(firstPages()).toEqual([0, 3, 2, 0]);
});

test('a treatment is deleted after a question, unless the server refuses', async ({ app, backend }) => {
  await app.start();
  await app.open('ListTreatments');
  const remove = async () => {
    // The button's name includes the clinic, which tells apart rows of a treatment that several
    // clinics offer.
    await app.button('Delete Cheek Filler, Harley Street').click();
    await app.answer('Are you sure you want to delete this treatment?', 'YES');
  };
  backend.refuseOnce(API_URL.DELETE_TREATMENTS, 'The treatment is booked.');
  await remove();
  await app.readBanner('The treatment is booked.');
  await remove();
  await app.idle();
  await expect(row(app, 'Cheek Filler')).toHaveCount(0);
  // The refused attempt must have removed nothing, so the stored number falls by one and leaves
  // 12.
  expect(practiceOf(app.account).treatments).toHaveLength(12);
});

test('without clinics there is nothing to list or to filter by', async ({ app }) => {
  await app.start({ as: 'newcomer' });
  await app.open('ListTreatments');
  await expect(app.text('No treatments available!')).toBeVisible();
  await app.button('Filter').click();
  // With no clinics the press brings an explanation in the banner.
  await app.button('Select Clinic').click();
  await app.readBanner('You have not created any clinics!');
});
