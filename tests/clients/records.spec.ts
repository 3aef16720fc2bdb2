/*
 * Drives the client card, the medical form and the editor of medical questions in a real page,
 * against a backend the tests can reach into. A test starts the app with `start`, works through
 * `app`, and then checks the screen, the bodies the backend received, or the record it holds.
 * `stored` hands out that record, and writing to it plays the part of another device or of the
 * client. Faults such as `refuseOnce` and `dropOnce` hit a single request, so they are armed just
 * before the step that sends it. Most checks use `toMatchObject`, which ignores extra fields but
 * is strict about the length of an array.
 */
import { API_URL } from '@/constants/endpoints';
import { clientsOf } from '../../backend/clients/records';
import { PASSWORD } from '../../backend/seed';
import { box } from '../consentForms/steps';
import type { App } from '../support/App';
import { drawStroke, pickPicture } from '../support/media';
import { expect, test } from '../support/test';
import { completeMailedForm, enterPassword, openMedicalNotification, start, stored, typeDate } from './steps';

const NOT_LOADED = 'had not loaded';
/**
 * Four titles, but the stored `qas` has three entries: the last title, at index 3 here, is the
 * third entry there. Keep this order, because tests pick titles by index.
 */
const QUESTIONS = ['Are you pregnant or breastfeeding?', 'Diabetes', 'Cold sores', 'Do you have any allergies?'];

/**
 * The label is matched as the start of the button's name, so the name may go on after it. It
 * becomes part of a regular expression unescaped, so it must hold no special characters.
 */
async function addPicture(app: App, button = 'Add picture') {
  await app.button(new RegExp(`^${button}`)).click();
  await pickPicture(app);
}

/**
 * The wait for the sheet to go lets calls follow each other, as in the loop over three signatures;
 * otherwise the next "Sign" could be tapped under the old sheet.
 */
async function signAs(app: App, label: string) {
  await app.group(label).getByRole('button', { name: 'Sign' }).click();
  await drawStroke(app);
  await app.button('Done').click();
  await expect(app.sheet()).toHaveCount(0);
}

/**
 * Fits only a save that answers with a banner at once. Where a password or a question comes first,
 * tests tap SAVE themselves.
 */
async function save(app: App, message: string) {
  await app.button('SAVE').click();
  await app.readBanner(message);
}

test('a new client is saved with numbers, pictures and groups, and goes on to the medical form', async ({ app }) => {
  await start(app);
  await app.open('Dashboard');
  await app.button('Menu').click();
  await app.button('Create New Client').click();
  await save(app, 'Please select name prefix.');
  await app.choose('Select Name Prefix', 'Mx');
  // The stray spaces here and after the email address must not stop the save.
  await app.field('First name').fill(' Aaron ');
  await app.field('Last name').fill('de Vries');
  await typeDate(app, 'Select Date of Birth', '03-04-1985');
  await app.field('Enter Email').fill('aaron@example.com ');
  // The country code typed with the mobile number is split off and stored as '44' without its
  // plus, while the landline's own area code keeps it as '+44'.
  await app.field('Enter Mobile').fill('+44 7700 900555');
  await app.fill({ 'Area code': '+44', 'Enter Landline (optional)': '113 496 0000' });
  const kin = app.group('Next of Kin details');
  await kin.getByRole('textbox', { name: 'Enter Mobile' }).fill('0851234567');
  await kin.getByRole('button', { name: 'Country' }).click();
  await app.sheet().getByRole('textbox').fill('Ireland');
  // The pattern is anchored, so a country that merely contains the name does not match, and text
  // after the name does no harm. The choice is what yields '353' and 'ie' for the next of kin.
  await app
    .sheet()
    .getByText(/^Ireland/)
    .click();
  // Brackets, space and hyphen are dropped and the leading zero stays: '(0113) 200-0000' is stored
  // as '01132000000'. No country is chosen here, and 'gb' is expected.
  await app
    .group('General Practitioners (GP / Doctors)')
    .getByRole('textbox', { name: 'Enter Mobile' })
    .fill('(0113) 200-0000');
  await addPicture(app, 'Select Profile Picture');
  await addPicture(app, 'Client Id');
  await addPicture(app);
  await expect(app.button('View picture 1')).toBeVisible();
  await app.choose('Add to Group', 'Skin boosters');
  await save(app, 'Client saved');

  // The route changes some time after the banner, hence the poll. 33 is the id the new client gets
  // from the backend, and the record is looked up by it below.
  await expect.poll(app.route).toMatchObject({ name: 'MedicalForm', params: { elementId: 33 } });
  await expect(app.field('Last name')).toHaveValue('de Vries');
  expect(stored(app, 33)).toMatchObject({
    cl_dt_title: 'mx',
    readable_dob: '03-04-1985',
    cl_dt_phone_country: '44',
    cl_dt_land_area: '+44',
    cl_dt_kin_phone_country: '353',
    cl_dt_kin_country_code: 'ie',
    cl_dt_prc_mobile: '01132000000',
    cl_dt_prc_country_code: 'gb',
    usr_profile_img: expect.stringContaining('/files/'),
    client_id_img: expect.stringContaining('/files/'),
    client_file: [{ cl_fl_file_type: 'normal' }],
    client_select_groups: [{ cl_sl_grp_grp_id: 2 }],
  });
  await app.button('Back').click();
  await expect(app.button('Aaron de Vries')).toBeVisible();
});

test('an edit needs the stored client and the password, and loses no group whose list failed', async ({
  app,
  backend,
}) => {
  // Has to be set before the app starts. With it, removing the stored picture and saving the card
  // both ask for the password.
  backend.account('practitioner').user.usr_use_password_for_directory = 1;
  await start(app);
  const picture = `${backend.url}pictures/user.png`;
  Object.assign(stored(app, 1), { usr_profile_img: picture, cl_dt_latitude: 53.8, cl_dt_longitude: -1.5 });
  // One that the list does not offer.
  stored(app, 1).client_select_groups!.push({ cl_sl_grp_grp_id: 9 });
  // The first opening fails on the client itself, so there is no SAVE that could overwrite the
  // record with an empty card. On the retry only the group list is refused, with another message
  // to tell the two rounds apart, and the card is usable.
  backend.refuseOnce(API_URL.CLIENT_DIRECTORY_DETAILS, 'Busy.');
  backend.refuseOnce(API_URL.CLIENT_GROUP, 'Busy.');
  await app.open('CreateClient', { elementId: 1 });
  await app.readBanner('Busy.');
  await app.idle();
  await expect(app.button('SAVE')).toHaveCount(0);
  backend.refuseOnce(API_URL.CLIENT_GROUP, 'Still busy.');
  await app.button('TRY AGAIN').click();
  await app.readBanner('Still busy.');
  await expect(app.field('First name')).toHaveValue('Olivia');
  await app.idle();

  // A picture just chosen lies over the stored one. The first "Remove" drops only that choice and
  // sends nothing; the second concerns the stored picture, and its request waits for the password.
  await app.button('Select Profile Picture').click();
  await app.answer('remove or update', 'Update');
  await pickPicture(app);
  await expect(app.page.locator('img[src^="blob:"], img[src^="data:"]')).toHaveCount(1);
  await app.button('Select Profile Picture').click();
  await app.answer('remove or update', 'Remove');
  expect(backend.bodiesSentTo(API_URL.REMOVE_CLIENT_PROFILE)).toEqual([]);
  await app.button('Select Profile Picture').click();
  await app.answer('remove or update', 'Remove');
  await expect(app.sheet('Enter password')).toBeVisible();
  expect(backend.bodiesSentTo(API_URL.REMOVE_CLIENT_PROFILE)).toEqual([]);
  await enterPassword(app, PASSWORD);
  await app.readBanner('picture removed');
  await addPicture(app, 'Select Profile Picture');

  await app.choose('Add to Group', 'Models');
  await app.field('Enter your notes').fill('Prefers mornings.');
  await app.fill({ 'Enter House name or number': '7', 'Enter Street Name': 'Low Street', 'Enter City': 'York' });
  await app.field('Enter Full Postcode').fill('YO1 7HH');
  await app.button('SAVE').click();
  await enterPassword(app, PASSWORD);
  await app.readBanner('Client saved');
  await expect.poll(app.route).toMatchObject({ name: 'Dashboard' });
  // The one-element array also proves that a single save was sent. Group 9 must survive although
  // the list does not offer it; losing it here would silently take the client out of that group.
  expect(backend.bodiesSentTo(API_URL.CREATE_CLIENT)).toMatchObject([
    {
      elementId: 1,
      notes: 'Prefers mornings.',
      profile: expect.any(String),
      client_group: [9, 1, 2, 3],
      // The corrected address is no longer the place that was found.
      address: '7 Low Street, York, YO1 7HH',
      latitude: '',
      longitude: '',
    },
  ]);
});

test('a card that was covered keeps its edits, and takes what was saved above it', async ({ app, backend, page }) => {
  await start(app);
  await app.open('CreateClient', { elementId: 2 });
  await app.field('Enter your notes').fill('Prefers mornings.');
  // Written after the card has loaded, so the card below holds an older copy than the medical form
  // that opens above it. "Asthma" on the screen proves that the form read the new record.
  Object.assign(stored(app, 2), {
    cl_dt_latitude: 53.8,
    practitioner_signature: `${backend.url}pictures/user.png`,
    qas: [{ id: 1, question: 'Asthma', answer: 1, hasSubQuestions: false }],
  });
  await openMedicalNotification(page, '2');
  await expect(app.text('Asthma')).toBeVisible();
  await app.field('Enter City').fill('York');
  await save(app, 'Medical form saved');
  // Back on the card, the unsaved note is still there and the city saved by the form has been
  // taken over. The stored latitude is emptied because the address changed.
  await expect(app.field('Enter your notes')).toHaveValue('Prefers mornings.');
  await expect(app.field('Enter City')).toHaveValue('York');
  expect(stored(app, 2).cl_dt_latitude).toBe('');
  // On another device, while the card is on top.
  Object.assign(stored(app, 2), { cl_dt_kin_name: 'Joan Shaw', cl_dt_notes: 'Allergic to latex.' });
  // The save is held back because the record differs from what the card last read. Both notes are
  // kept, the stored one first and the typed one on the next line, and the field is scrolled into
  // view so that the user sees the merge.
  await save(app, 'changed elsewhere meanwhile');
  const notes = 'Allergic to latex.\nPrefers mornings.';
  await expect(app.field('Enter your notes')).toHaveValue(notes);
  await expect(app.field('Enter your notes')).toBeInViewport();
  // A new portrait takes the place of whatever is there by then; stored without an answer, it is no change from elsewhere.
  await addPicture(app, 'Select Profile Picture');
  stored(app, 2).usr_profile_img = `${backend.url}pictures/user.png`;
  // The record is stored but the app gets no answer. The second save must recognise its own data
  // in the record: it goes through without the "changed elsewhere" message, and the notes are not
  // joined a second time.
  backend.dropOnce(API_URL.CREATE_CLIENT);
  await app.button('SAVE').click();
  await app.answer('the client directory', 'OK');
  await save(app, 'Client saved');
  expect(stored(app, 2)).toMatchObject({
    cl_dt_city: 'York',
    cl_dt_kin_name: 'Joan Shaw',
    cl_dt_notes: notes,
    usr_profile_img: expect.stringContaining('/files/'),
  });
});

test('a medical form keeps its answers, five pictures and three signatures', async ({ app, backend }) => {
  await start(app);
  await app.open('MedicalForm', { elementId: 2 });
  await expect(app.text('Cold sores')).toBeVisible();
  await save(app, 'Please answer all questions!.');
  // Every question needs an answer before the signature is even looked at, which is why the two
  // refusals come in this order.
  for (const question of QUESTIONS) await box(app, question, 'No').click();
  await box(app, 'Cold sores', 'Yes').click();
  await app.group('Cold sores').getByRole('textbox').fill('In winter');
  await save(app, 'Practitioner sign is required!.');
  for (const label of ['Patient Signature(optional):', 'Practitioner Signature:', 'Prescriber Signature(optional):'])
    await signAs(app, label);
  // Each picture is awaited by its number before the next is added. After five, the button itself
  // answers with the limit and no picker opens.
  for (let count = 1; count <= 5; count++) {
    await addPicture(app);
    await expect(app.button(`View picture ${count}`)).toBeVisible();
  }
  await app.button('Add picture').click();
  await app.answer('Maximum 5 images are allowed', 'OK');
  await save(app, 'Medical form saved');
  await expect.poll(app.route).toMatchObject({ name: 'Dashboard' });

  // Taken before the deletion, so that `slice(1)` below gives the four pictures that must remain,
  // in their stored order.
  const pictures = stored(app, 2).client_file!.map((file) => file.client_file_img);
  await app.open('MedicalForm', { elementId: 2 });
  await expect(box(app, 'Cold sores', 'Yes')).toBeChecked();
  await expect(box(app, 'Diabetes', 'No')).toBeChecked();
  await expect(app.group('Cold sores').getByRole('textbox')).toHaveValue('In winter');
  // The pattern fits the patient's, practitioner's and prescriber's signatures alike, so `first()`
  // is needed to get a single element.
  await expect(app.page.getByRole('img', { name: /^P\w+ Signature$/ }).first()).toBeVisible();
  await app.button('Delete picture 1').click();
  await app.answer('delete this image?', 'YES');
  await app.button('Forward').click();
  await app.answer('Forward Medical Form to client?', 'YES');
  await app.readBanner('sent to the client');
  await save(app, 'Medical form saved');
  // Two saves have been sent by now and the last one counts. Nothing was signed after reopening:
  // the practitioner's signature goes out as null, and the other two must still be stored
  // afterwards.
  expect(backend.bodiesSentTo(API_URL.CREATE_CLIENT).at(-1)).toMatchObject({
    'medical-images': pictures.slice(1),
    'practitioner-signature': null,
  });
  expect(stored(app, 2)).toMatchObject({
    medical_signature: expect.any(String),
    prescriber_signature: expect.any(String),
  });
});

test('what the client answers while the medical form is open is never replaced', async ({ app, backend, page }) => {
  await start(app);
  await app.open('MedicalForm', { elementId: 2 });
  for (const question of QUESTIONS) await box(app, question, 'No').click();
  await app.group('Diabetes').getByRole('textbox').fill('Asked by phone');
  await app.field('Enter City').fill('Leeds');
  await signAs(app, 'Practitioner Signature:');
  await addPicture(app);
  await app.button('Forward').click();
  await app.answer('Forward Medical Form to client?', 'YES');
  await app.readBanner('sent to the client');

  await completeMailedForm(app);
  stored(app, 2).cl_dt_city = 'York';
  // The client's "Yes" replaces each "No" typed here, and the stored York replaces Leeds. The
  // comment stays, since the client only ticked boxes and wrote none. Nothing has been sent so
  // far; the save stopped after comparing.
  await save(app, 'changed elsewhere meanwhile');
  await expect(app.field('Enter City')).toHaveValue('York');
  for (const question of QUESTIONS) await expect(box(app, question, 'Yes')).toBeChecked();
  await expect(app.group('Diabetes').getByRole('textbox')).toHaveValue('Asked by phone');
  expect(backend.bodiesSentTo(API_URL.CREATE_CLIENT)).toEqual([]);

  // The notification loads the form that is on top again.
  stored(app, 2).qas![0].comment = 'Since May';
  await openMedicalNotification(page, '2');
  await expect(app.group(QUESTIONS[0]).getByRole('textbox')).toHaveValue('Since May');
  // A save that was stored, but whose answer was lost, is no news from the client, also when it is corrected.
  backend.dropOnce(API_URL.CREATE_CLIENT);
  await app.button('SAVE').click();
  await app.answer('the client directory', 'OK');
  await box(app, QUESTIONS[0], 'No').click();
  await app.group(QUESTIONS[3]).getByRole('textbox').fill('Nuts, carries adrenaline');
  // A save reads the record first. With that read refused it must stop, so the count stays at one,
  // the save whose answer was lost.
  backend.refuseOnce(API_URL.CLIENT_DIRECTORY_DETAILS, 'Busy.');
  await save(app, 'Busy.');
  // Without a look at the record nothing is sent.
  expect(backend.bodiesSentTo(API_URL.CREATE_CLIENT)).toHaveLength(1);
  await save(app, 'Medical form saved');
  // The types matter: the corrected "No" is the number 0, the untouched "Yes" the string '1'. One
  // picture in the list shows that saving twice did not store it twice.
  expect(stored(app, 2)).toMatchObject({
    qas: [{ answer: 0, comment: 'Since May' }, {}, { answer: '1', comment: 'Nuts, carries adrenaline' }],
    client_file: [{ cl_fl_file_type: 'medical' }],
  });
});

test("no medical form shows or saves another client's answers", async ({ app, backend, page }) => {
  await start(app);
  await app.open('MedicalForm', { elementId: 1 });
  await box(app, 'Diabetes', 'Yes').click();

  // A notification opens a second form above the first.
  backend.refuseOnce(API_URL.MEDICAL_QUESTIONS_LIST, 'Busy.');
  await openMedicalNotification(page, '2');
  await app.readBanner('Busy.');
  await expect(app.button('SAVE')).toHaveCount(0);
  await app.button('TRY AGAIN').click();
  await expect(app.field('First name')).toHaveValue('Ava');
  // The unsaved "Yes" given for client 1 must not show up for client 2, and the "No" given here
  // must not reach the form below, which is checked after "Back".
  await expect(box(app, 'Diabetes', 'Yes')).not.toBeChecked();
  await box(app, 'Diabetes', 'No').click();

  await app.button('Back').click();
  await expect(app.field('First name')).toHaveValue('Olivia');
  await expect(box(app, 'Diabetes', 'Yes')).toBeChecked();

  await app.button('Back').click();
  // Without an `elementId` there is no client: the answers start blank, and nobody is there to
  // forward the form to.
  await app.open('MedicalForm');
  await expect(box(app, 'Diabetes', 'Yes')).not.toBeChecked();
  await expect(app.button('Forward')).toHaveCount(0);
  await app.button('SKIP').click();
  await expect.poll(app.route).toMatchObject({ name: 'ClientDirectory' });
  expect(backend.bodiesSentTo(API_URL.CREATE_CLIENT)).toEqual([]);
});

test('the questions are edited, and a failed load wipes none', async ({ app, backend }) => {
  // Finds a question by the number on the screen, not by its id. Numbers move up after a deletion:
  // question 4 becomes 3 once question 1 is gone.
  const text = (number: string) => app.group(`Question ${number}`).getByRole('textbox');
  const tap = async (button: string, message: string) => {
    await app.button(button).click();
    await app.readBanner(message);
  };
  await start(app);
  backend.refuseOnce(API_URL.GET_MEDICAL_QUESTIONS, 'Busy.');
  await app.open('MedicalQuestions');
  await app.readBanner('Busy.');
  await app.button('Add Question').click();
  await tap('Add Question', 'Please enter last question first!');
  await text('1').fill('Do you take any of these?');
  // Saving now could wipe the stored questions, so the save is refused and the list fetched
  // instead. The new question moves from place 1 to 4, behind the three that were stored.
  await tap('Save', NOT_LOADED);
  await expect(text('4')).toHaveValue('Do you take any of these?');

  await app.button('Add sub question to question 4').click();
  await text('1').fill('');
  await tap('Save', 'Please enter the question!');
  await expect(text('1')).toBeInViewport();
  await app.button('Delete question 1').click();
  await app.answer('delete this question?', 'YES');
  await tap('Save', 'Please enter the sub question!');
  await text('3.1').fill('Aspirin');
  await app.button('Delete question 1.1').click();
  await app.answer('delete this question?', 'YES');
  // New questions that have not come back with their ids are not added again.
  const release = backend.slowOnce(API_URL.SAVE_MEDICAL_QUESTIONS);
  await app.button('Save').click();
  await expect.poll(() => backend.bodiesSentTo(API_URL.SAVE_MEDICAL_QUESTIONS).length).toBe(1);
  backend.failOnce(API_URL.GET_MEDICAL_QUESTIONS, 500);
  release();
  await app.readBanner('saved successfully');
  await app.answer('there was a problem', 'OK');
  await text('3.1').fill('Ibuprofen');
  await app.button('Add sub question to question 3').click();
  await text('3.2').fill('Warfarin');
  // Nor are they added twice when a save was stored but its answer lost.
  backend.dropOnce(API_URL.SAVE_MEDICAL_QUESTIONS);
  await app.button('Save').click();
  await app.answer(/./, 'OK');
  // Another device adds a question.
  const latex = { pmq_id: 9, pmq_question: 'Are you allergic to latex?', pmq_has_sub: 0 as const, sub_questions: [] };
  clientsOf(app.account).questions.push(latex);
  await tap('Save', 'saved successfully');
  // Ids 101 to 103 without a gap or a repeat show that each new question was added once, despite
  // the failed reload and the lost answer. The question from the other device is kept, at the end.
  expect(clientsOf(app.account).questions).toMatchObject([
    { pmq_id: 2, sub_questions: [{ pmq_id: 4 }] },
    { pmq_id: 5 },
    {
      pmq_id: 101,
      pmq_question: 'Do you take any of these?',
      sub_questions: [
        { pmq_id: 102, pmq_question: 'Ibuprofen' },
        { pmq_id: 103, pmq_question: 'Warfarin' },
      ],
    },
    latex,
  ]);
});
