/*
 * Exercises the one-page consent form as it is created, edited and copied, mostly by comparing
 * what was entered with the stored record and the recorded requests. Saving happens in two stages:
 * the form's data goes first, and the pictures follow to the record that the answer names. Many
 * tests therefore refuse, drop or delay one of these stages and then save again. The usual order
 * is to start the app, choose the visible fields with showOnly, prepare records or failures, and
 * only then open the form, which loads from that state. Records are live objects, so a test that
 * needs an earlier state clones it first.
 */
import { API_URL } from '@/constants/endpoints';
import { clientsOf } from '../../backend/clients/records';
import { pdfAddressOf } from '../../backend/consentForms/records';
import { practiceOf } from '../../backend/practice/clinicSeed';
import { templatesOf } from '../../backend/practice/templates';
import { tapNotification } from '../home/steps';
import type { App } from '../support/App';
import { expect, test } from '../support/test';
import { addPicture, box, drawOnFace, formsOf, inGroup, newestForm, saveMap, showOnly, signAs, start } from './steps';

const ALLERGIES = 'Do you have any allergies?';
/**
 * Only taps the button. The caller has to wait for the banner, question or route that follows
 * before it looks at any record.
 */
const save = (app: App) => app.button('Save').click();

test('a whole form is filled and saved, reads the same when reopened, and is duplicated', async ({
  app,
  backend,
  page,
}) => {
  await start(app);
  await app.open('AddConsentFormFull');
  await save(app);
  await app.readBanner('Please select form.');
  await app.choose('Select Form', 'Lip Augmentation');
  await box(app, ALLERGIES, 'Yes').click();
  await app.group(ALLERGIES).getByRole('textbox').fill('Penicillin');
  await page.getByRole('checkbox', { name: 'Existing Client' }).click();
  await app.choose('Search Client', 'Ava Clarke');
  // Batch numbers belong to a treatment, so the strip answers with a message until one has been
  // selected. The same strip accepts its picture further down.
  await inGroup(app, 'Product Batch No.', 'Add picture').click();
  await app.readBanner('Please select treatment first.');
  await app.choose('Select Clinic', 'Harley Street');
  await app.choose('Select Treatments', 'Chemical Peel', 'Lip Filler');
  await app.choose('Select Aftercare', 'Lip Filler Aftercare');
  await app.choose('Select Payment', 'Cash');
  // These amounts feed the PDF checked below: 309.50 less 10% is 278.55, and less the deposit of
  // 50 leaves 228.55 due.
  await app.fill({ 'Deposit Amount': '50', 'Discount(%)': '10', 'Enter your notes': 'Review in two weeks' });
  await expect(app.field('Deposit Amount')).toHaveValue('50.00');
  for (const strip of ['Client Id:', /^Before/, /^After/, 'Product Batch No.']) await addPicture(app, strip);
  await app.button('Facial Mapping').click();
  await drawOnFace(app);
  await saveMap(app);
  // Both signatures are missing at this point, and the practitioner's is asked for first.
  await save(app);
  await app.readBanner('Please add practitioner signature.');
  await signAs(app, 'Practitioner');
  await signAs(app, 'Client');
  // The button on the screen and the device's back key must both ask before leaving. Cancel has to
  // keep the form as it is, because the save right after the loop relies on everything entered so
  // far.
  for (const leave of [() => app.button('Back').click(), app.pressBackKey]) {
    await leave();
    await app.answer('Are you sure you want to go back?', 'Cancel');
  }
  await save(app);
  await app.readBanner('saved successfully');
  await app.expectRoute('Dashboard');
  await app.pressBackKey();
  await expect(app.group('Daily: £729.50, up')).toBeVisible();
  await app.button('CONSENT FORMS').click();

  const form = newestForm(app);
  // A copy is needed because the record is live: without it, the later comparisons would set the
  // record against itself and pass whatever a save had changed.
  const saved = structuredClone(form.fields);
  const file = expect.stringContaining('/files/');
  expect(saved).toMatchObject({
    client_id: 2,
    city: 'Manchester',
    aftercare_ids: [7],
    payment_method: 'Cash',
    before_images: [file],
    after_images: [file],
    batch_no_images: [file],
    client_id_image: file,
    client_signature_image: file,
    user_signature_image: file,
    facialMap: { image: file, canvas_image: file },
  });
  // Reading the bytes as latin1 turns each into exactly one character, so the binary parts do no
  // harm and the pound sign is found as a single byte.
  const pdf = (await (await page.request.get(pdfAddressOf(form, backend))).body()).toString('latin1');
  for (const line of ['Ava Clarke', `${ALLERGIES} Yes. Penicillin`, 'Price: £309.50', 'Due: £228.55'])
    expect(pdf).toContain(line);

  // The template is reworded after the save, so the disclaimer read further down has to come from
  // what was stored with the form.
  templatesOf(app.account).templates[6].con_frm_content = 'A newer wording';
  await app.open('EditConsentFormFull', { elementId: form.id });
  await expect(box(app, ALLERGIES, 'Yes')).toBeChecked();
  await expect(app.text('- Lip Filler Aftercare')).toBeVisible();
  await expect(app.button('Select Clinic, Harley Street')).toBeVisible();
  await expect(app.button('Saved facial map')).toBeVisible();
  await app.button('Lip Augmentation Disclaimer').click();
  await expect(app.text(/^Lip Augmentation has been explained/)).toBeVisible();
  await inGroup(app, /^Before/, 'View picture 1').click();
  await expect(app.text(/^Added on: /)).toBeVisible();
  await app.button('Close').click();
  // Saving without a change must add no history entry and alter no field, so both are compared
  // with their state before this save.
  const changes = form.history.length;
  await save(app);
  await app.readBanner('saved successfully');
  await app.expectRoute('Dashboard');
  expect([form.fields, form.history.length]).toEqual([saved, changes]);

  await app.open('EditConsentFormFull', { elementId: form.id, duplicateElement: true });
  // A copy starts without either signature, although the form it comes from has both. They are
  // asked for one after the other.
  await save(app);
  await app.readBanner('Please add practitioner signature.');
  await signAs(app, 'Practitioner');
  await save(app);
  await app.readBanner('Please add client signature.');
  await signAs(app, 'Client');
  const count = formsOf(app).length;
  // The record already exists when its pictures are refused. The second save has to finish that
  // record, which is why the count may rise by one and not by two.
  backend.refuseOnce(API_URL.CONSENT_FORM_UPLOAD_IMAGE, 'Storage is full.');
  await save(app);
  await app.readBanner('Storage is full.');
  await save(app);
  await app.expectRoute('Dashboard');
  expect(formsOf(app)).toHaveLength(count + 1);
  expect(newestForm(app).fields).toMatchObject({
    qas: saved.qas,
    before_images: saved.before_images,
    facialMap: saved.facialMap,
  });
  // Work on the copy, including its failed upload, must leave the source form exactly as it was
  // saved.
  expect(form.fields).toEqual(saved);
});

test('a failed upload makes no second record, and follows when the form is saved again', async ({ app, backend }) => {
  await start(app, { as: 'prescriber' });
  showOnly(app, 'before_image_file_no');
  const count = formsOf(app).length;
  await app.open('AddConsentFormFull');
  await app.choose('Select Form', 'Chemical Peel');
  await app.fill({ Name: 'Nora Quinn', Email: 'nora@example.com' });
  await addPicture(app, /^Before/);
  // The strip holds one picture here, so the button for adding another disappears once it is full.
  await expect(inGroup(app, /^Before/, 'Add picture')).toBeHidden();
  backend.refuseOnce(API_URL.CONSENT_FORM_UPLOAD_IMAGE, 'Storage is full.');
  await save(app);
  await app.readBanner('Storage is full.');

  await save(app);
  // Polls because the pictures arrive after the record does, in a request of their own.
  await expect.poll(() => newestForm(app).fields.before_images).toHaveLength(1);
  expect(formsOf(app)).toHaveLength(count + 1);
  // The second request names the record made by the first and still carries add_form 1, so the
  // retry goes on with the same new form.
  expect(backend.bodiesSentTo(API_URL.SAVE_CONSENT_FORM)[1]).toMatchObject({
    elementId: newestForm(app).id,
    add_form: 1,
    clinic_id: 1,
  });
  // Nora Quinn was typed in as a new client, so a repeated save could also have entered her twice
  // in the client list.
  expect(clientsOf(app.account).clients.filter((it) => it.cl_dt_name === 'Nora Quinn')).toHaveLength(1);
  await app.expectRoute('Dashboard');
});

test('a new form whose answer was lost stays open, and says what its record would lack', async ({ app, backend }) => {
  await start(app);
  showOnly(app);
  await app.open('AddConsentFormFull', { clientId: 2, clientName: 'Ava Clarke', clientEmail: 'ava@example.com' });
  await app.choose('Select Form', 'Chemical Peel');
  // With the answer lost, the app can't tell whether a record was made, and it has no id to which
  // pictures could be sent. It therefore warns, keeps the form open and uploads nothing.
  backend.dropOnce(API_URL.SAVE_CONSENT_FORM);
  await save(app);
  await app.answer('where it would lack its signatures and photographs, before you try again', 'OK');
  await expect(app.text('- Chemical Peel')).toBeVisible();
  expect(backend.bodiesSentTo(API_URL.CONSENT_FORM_UPLOAD_IMAGE)).toEqual([]);
});

test('a session that ends before the pictures have followed names the incomplete form', async ({ app, backend }) => {
  await start(app);
  showOnly(app, 'before_image_file_no');
  await app.open('AddConsentFormFull');
  await app.choose('Select Form', 'Chemical Peel');
  await app.fill({ Name: 'Nora Quinn', Email: 'nora@example.com' });
  await addPicture(app, /^Before/);
  // Holds the upload back until release is called. The poll makes sure that it is under way before
  // the session ends; otherwise the session could end before the save itself had got through.
  const release = backend.slowOnce(API_URL.CONSENT_FORM_UPLOAD_IMAGE);
  await save(app);
  await expect.poll(() => backend.heldBack).toBe(1);
  app.session.isEnded = true;
  release();
  // The warning names the patient and has to be answered before the sign-in screen shows, since
  // the form can't be completed once the session is gone.
  await app.answer('the consent form of Nora Quinn', 'OK');
  await expect(app.button('SIGN IN')).toBeVisible();
});

test('an edit saves only what was loaded', async ({ app, backend, page }) => {
  await start(app);
  const { fields, id } = formsOf(app)[0];
  // The suffix sets the map's picture apart from other pictures, so that the route further down
  // can block this one alone.
  const face = `${backend.url}pictures/signature.png?map`;
  fields.facialMap = { image: face, canvas_image: face, canvas_text: 'Left cheek' };
  // An online deposit and a code discount are amounts the form must not let anyone edit, as
  // checked below.
  Object.assign(fields, { discount_code: 'SPRING', discount_type: '£', discount_perc: '10.00', online_deposit: 1 });

  backend.refuseOnce(API_URL.GET_CONSENT_FORM_DETAILS, 'Try again later.');
  await app.open('EditConsentFormFull', { elementId: id });
  await app.readBanner('Try again later.');
  // A reply that reports success but holds no record counts as a failed load too. The route serves
  // it once, so the next TRY AGAIN reaches the backend.
  const withoutRecord = { json: { success: true, data: {} } };
  await page.route(`**/${API_URL.GET_CONSENT_FORM_DETAILS}`, (route) => route.fulfill(withoutRecord), { times: 1 });
  await app.button('TRY AGAIN').click();
  // The missing Save button means something only when the reply has been dealt with, hence the
  // wait before counting.
  await app.idle();
  await expect(app.button('Save')).toHaveCount(0);

  await page.route('**/*.png?map', (route) => route.abort());
  backend.refuseOnce(API_URL.AFTERCARE_TEMPLATE_LIST, 'No aftercare today.');
  await app.button('TRY AGAIN').click();
  await app.readBanner('No aftercare today.');
  await expect(app.field('Deposit Amount')).not.toBeEditable();
  await expect(app.field('Discount (£)')).not.toBeEditable();
  await expect(app.field('Discount Code')).toHaveValue('SPRING');
  // Only the price may change: 200 less the fixed £10 discount is 190, and the deposit on the
  // record brings the amount due to 160.00.
  await app.fill({ 'Treatment Price': '200' });
  await expect(app.field('Amount Due')).toHaveValue('160.00');

  // When the questions of a further form can't be fetched, that form must not end up ticked, and
  // the answers already given have to stay.
  backend.refuseOnce(API_URL.GET_CONSENT_FORMS, 'No questions today.');
  await app.choose('Select Form', 'Microneedling');
  await app.readBanner('No questions today.');
  await expect(app.text('- Microneedling')).toBeHidden();
  await expect(box(app, ALLERGIES, 'No')).toBeChecked();

  // A new map that is given up does not stand in for the stored one.
  await app.button('Facial Mapping').click();
  await app.answer('could not be loaded', 'Start a new map');
  await drawOnFace(app);
  await app.button('Close').click();
  await app.answer('Are you sure you want to go back?', 'OK');
  // The stored map still hasn't loaded and its replacement was abandoned, so the save stops before
  // any request goes out; saving now could lose the map.
  await save(app);
  await expect(app.alert).toContainText('could not be loaded');
  expect(backend.bodiesSentTo(API_URL.SAVE_CONSENT_FORM)).toEqual([]);
  // Lifting the block lets Try again fetch the picture, and the interrupted save then carries on
  // by itself to the end.
  await page.unroute('**/*.png?map');
  await app.answer('could not be loaded', 'Try again');
  await app.expectRoute('Home');
  expect(backend.bodiesSentTo(API_URL.SAVE_CONSENT_FORM)).toMatchObject([{ aftercare_docs: [1], form_types: [1] }]);
  // The map is sent as picture data, not as its address, and keeps its stored text. The drawing
  // that was given up must not appear here.
  expect(backend.bodiesSentTo(API_URL.CONSENT_FORM_UPLOAD_IMAGE)).toMatchObject([
    { mapdata: { image: expect.stringMatching(/^iVBOR/), canvas_text: 'Left cheek' }, facial_map_update: 0 },
  ]);
});

test('an edit keeps the agreed prices, and its pictures follow the record that the save names', async ({
  app,
  backend,
  page,
}) => {
  await start(app);
  const [form, other] = formsOf(app);
  // One treatment has a price agreed on the form and the other has none. Of the 419.50 expected
  // below, 180.00 is the agreed price, and the remaining 239.50 covers Chemical Peel and the
  // treatment without a price.
  const agreed = { id: 5, name: 'Lip Filler', price: '180.00' };
  const unknown = { id: 1, name: 'Anti-Wrinkle, One Area', price: '' };
  Object.assign(form.fields, { clinic_id: 1, treatments: [agreed, unknown] });
  // The backend really saves the form, but the reply is altered to name another record. The
  // pictures must follow the id in that reply, not the one the screen was opened with.
  await page.route(`**/${API_URL.SAVE_CONSENT_FORM}`, async (route) => {
    const response = await route.fetch();
    const reply = await response.json();
    await route.fulfill({ response, json: { ...reply, data: { element: { elementId: other.id } } } });
  });

  await app.open('EditConsentFormFull', { elementId: form.id });
  await app.choose('Select Treatments', 'Chemical Peel');
  await expect(app.field('Treatment Price')).toHaveValue('419.50');
  await save(app);
  await app.expectRoute('Home');
  expect(backend.bodiesSentTo(API_URL.CONSENT_FORM_UPLOAD_IMAGE)).toMatchObject([{ elementId: other.id }]);
});

test('a form keeps what was entered here and what its record has got meanwhile, and asks where both differ', async ({
  app,
  backend,
}) => {
  await start(app);
  const [form] = formsOf(app);
  const { qas } = form.fields;
  // Takes only the field on display, since a hidden one of the same name would make the locator
  // ambiguous.
  const visible = (name: string) => app.field(name).filter({ visible: true });
  const comment = app.group(qas[0].question).getByRole('textbox').filter({ visible: true });
  await app.open('EditConsentFormFull', { elementId: form.id });
  await comment.fill('Left cheek first');
  await app.fill({ Mobile: '07700900999' });
  // The record changes while the form is open, in places that were not edited here: the second
  // answer and the address. Both sides can then be kept without a question.
  qas[1].answer = qas[1].answer ? 0 : 1;
  form.fields.client_address = '2 Mill Lane';
  await tapNotification(app, { custom_type: 'completed-client-consent-form', consent_form_id: String(form.id) });
  await expect(visible('Address')).toHaveValue('2 Mill Lane');
  await expect(visible('Mobile')).toHaveValue('07700900999');
  await expect(comment).toHaveValue('Left cheek first');

  // Now the same comment differs on both sides, so the first save is held back with a message and
  // sends nothing. Saving once more counts as consent and does send.
  qas[0].comment = 'Penicillin';
  await save(app);
  await app.readBanner('This has been changed elsewhere meanwhile.');
  expect(backend.bodiesSentTo(API_URL.SAVE_CONSENT_FORM)).toEqual([]);
  backend.dropOnce(API_URL.SAVE_CONSENT_FORM);
  await save(app);
  await app.answer('please try again', 'OK');
  await comment.fill('Penicillin, anaphylaxis');
  // Taken from the record just before the last saves, so that the second answer, flipped there
  // earlier, is part of what must survive. Only the first comment is replaced in the expectation.
  const answers = structuredClone(form.fields.qas);
  await visible('Name').fill('Olivia Reed');
  backend.refuseOnce(API_URL.CONSENT_FORM_UPLOAD_IMAGE, 'Storage is full.');
  await save(app);
  await app.answer('Is this still the same patient?', 'Yes');
  await app.readBanner('Storage is full.');
  // What the form itself has saved is no news to it, and the name has been confirmed.
  await save(app);
  await app.expectRoute('Home');
  answers[0].comment = 'Penicillin, anaphylaxis';
  expect(form.fields).toMatchObject({ qas: answers, client_address: '2 Mill Lane', client_mobile: '07700900999' });
});

test('a form ticked and unticked by mistake leaves the answers as they were', async ({ app }) => {
  await start(app);
  const [{ id, fields }] = formsOf(app);
  // Gives the first question an answer with a comment, because free text is what would be lost if
  // unticking a form threw its questions away.
  fields.qas[0] = { ...fields.qas[0], answer: 1, comment: 'Penicillin, anaphylaxis' };
  const answers = structuredClone(fields.qas);
  await app.open('EditConsentFormFull', { elementId: id });
  const chosen = fields.form_types[0].name;
  await app.choose('Select Form', 'Microneedling');
  await expect(app.text('Microneedling Disclaimer')).toBeVisible();
  // Choosing an entry toggles it, so this unticks both forms at once and leaves none. The original
  // is then ticked again and has to bring its old answers back.
  await app.choose('Select Form', 'Microneedling', chosen);
  await expect(app.text(/Disclaimer$/)).toHaveCount(0);
  await app.choose('Select Form', chosen);
  await expect(app.text(`${chosen} Disclaimer`)).toBeVisible();
  await save(app);
  await app.expectRoute('Home');
  expect(formsOf(app)[0].fields.qas).toEqual(answers);
});

test('a form goes to the client whom it names, with nothing that was entered for another', async ({ app, backend }) => {
  await start(app);
  const amounts = ['total_amount', 'deposit_amount', 'due_amount'];
  showOnly(app, 'notes', 'phone_no', 'address', 'street_name', 'city', 'client_signature_file', ...amounts);
  const last = () => backend.bodiesSentTo(API_URL.SAVE_CONSENT_FORM).at(-1);
  const ava = { clientId: 2, clientName: 'Ava Clarke', clientEmail: 'ava@example.com', clientMobile: '07700900002' };
  await app.open('AddConsentFormFull', ava);
  await app.choose('Select Form', 'Chemical Peel');
  // Name and email are overwritten, but the mobile number is still Ava's. That leftover is what
  // the save has to notice and remove.
  await app.fill({ Name: 'Nora Quinn', Email: 'nora@example.com', 'Enter your notes': 'Allergic to lidocaine' });
  // In the same town.
  await app.fill({ Address: 'Mill Lane, Manchester', 'Street Name': 'Mill Lane' });
  await signAs(app, 'Client');
  const deposit = app.field('Deposit Amount');
  // A deposit of 50 with no price is refused. Once the price is 80 the mark has to clear without
  // the deposit being touched.
  await deposit.fill('50');
  await save(app);
  await app.readBanner('The deposit should be not be greater than treatment price!');
  await expect(deposit).toHaveAttribute('aria-invalid', 'true');
  await app.fill({ 'Treatment Price': '80' });
  await expect(deposit).toHaveAttribute('aria-invalid', 'false');
  await save(app);
  // No means that this is someone else, so what came from Ava goes, while Yes to the next question
  // keeps what was entered by hand. The typed address must stay as well, even though it names her
  // town.
  await app.answer('The name or date of birth is not that of Ava Clarke.', 'No');
  await app.answer('Are the notes, deposit and signatures meant for Nora Quinn too?', 'Yes');
  await app.readBanner('What belonged to Ava Clarke has been removed.');
  await expect(app.field('Mobile')).toHaveValue('');
  await expect(app.field('Address')).toHaveValue('Mill Lane, Manchester');

  // Ticked by mistake: nobody was picked, so nobody goes.
  for (let tap = 1; tap <= 2; tap++) await app.checkbox('Existing Client').click();
  await expect(app.field('Name')).toHaveValue('Nora Quinn');
  await expect(app.field('Enter your notes')).toHaveValue('Allergic to lidocaine');
  // This time a client is picked, and No clears the notes, the deposit and the signature. The
  // price of 80 stays, so with no deposit the amount due is 80.00 again.
  await app.checkbox('Existing Client').click();
  await app.choose('Search Client', 'Grace Davies');
  await app.answer('meant for Grace Davies too?', 'No');
  await expect(app.field('Enter your notes')).toHaveValue('');
  await expect(deposit).toHaveValue('');
  await expect(app.field('Amount Due')).toHaveValue('80.00');
  // A changed name alone doesn't make a new client: after Yes the form still goes to client 3,
  // under the new name.
  await app.fill({ Name: 'Grace Davies-Moore' });
  await save(app);
  await app.readBanner('Please add client signature.');
  await signAs(app, 'Client');
  await save(app);
  await app.answer('The name or date of birth is not that of Grace Davies.', 'Yes');
  await app.expectRoute('Dashboard');
  expect(last()).toMatchObject({ client_id: 3, client_name: 'Grace Davies-Moore', notes: '' });

  const [{ id }] = formsOf(app);
  await app.open('EditConsentFormFull', { elementId: id });
  // A saved form is the record of its patient, so picking another client has to be confirmed, and
  // NO leaves the name unchanged.
  await app.choose('Search Client', 'Ava Clarke');
  await app.answer('This form is the record of Olivia Bennett.', 'NO');
  await expect(app.field('Name')).toHaveValue('Olivia Bennett');
});

test('a copy is for the client as their card has them now, and leaves the paid deposit to the first visit', async ({
  app,
  backend,
}) => {
  await start(app);
  showOnly(app, 'phone_no', 'total_amount', 'deposit_amount', 'discount', 'due_amount');
  const [{ id, fields }] = formsOf(app);
  // On the first visit 200 less the 50 deposit and the £10 discount left 140. The copy must not
  // count either of them again, so it starts with 200.00 due.
  Object.assign(fields, { total_amount: '200.00', deposit_amount: '50.00', due_amount: '140.00', online_deposit: 1 });
  Object.assign(fields, { discount_code: 'SPRING', discount_type: '£', discount_perc: '10.00' });
  // Only the client's card gets the new number, so a copy that shows it must have read the card
  // and not the old form.
  clientsOf(app.account).clients[0].cl_dt_mobile = '07700900999';
  backend.failOnce(API_URL.CLIENT_DIRECTORY_DETAILS, 500);
  await app.open('EditConsentFormFull', { elementId: id, duplicateElement: true });
  await app.answer('there was a problem', 'OK');
  await app.button('TRY AGAIN').click();
  await expect(app.field('Mobile')).toHaveValue('07700900999');
  await expect(app.field('Amount Due')).toHaveValue('200.00');
  await expect(app.field('Discount Code')).toHaveCount(0);
  // A deposit entered on the copy counts as usual: 200 less 20 leaves 180.00.
  await app.fill({ 'Deposit Amount': '20' });
  await save(app);
  await app.expectRoute('Home');
  expect(newestForm(app).fields).toMatchObject({ client_mobile: '07700900999', due_amount: '180.00' });

  const face = `${backend.url}pictures/signature.png`;
  fields.facialMap = { image: face, canvas_image: face, canvas_text: 'Left cheek' };
  // Clears the paid deposit and the discount, so that the second copy is about the change of
  // client alone.
  Object.assign(fields, { deposit_amount: '0.00', discount_code: '', discount_type: '%', discount_perc: '0.00' });
  await app.open('EditConsentFormFull', { elementId: id, duplicateElement: true });
  await app.choose('Search Client', 'Grace Davies');
  await app.answer('Are the answers, pictures and facial map meant for Grace Davies too?', 'No');
  await save(app);
  await app.expectRoute('Home');
  // Declining to pass the map on has to empty its three parts; a single one left behind would put
  // Ava's or Olivia's face data on Grace's form.
  const noMap = { image: '', canvas_image: '', canvas_text: '' };
  expect(newestForm(app).fields).toMatchObject({ client_name: 'Grace Davies', facialMap: noMap });
});

test('a form says that it lacks its fields, and a price that was typed outlives the only clinic', async ({
  app,
  backend,
}) => {
  await start(app, { as: 'prescriber' });
  // Without these settings the form can't know which fields to show or demand, so it offers no
  // Save until they have been loaded.
  backend.refuseOnce(API_URL.CUSTOMIZE_CONSENT_FORM_GET, 'Try again later.');
  await app.open('AddConsentFormFull', { clientId: 2, clientName: 'Ava Clarke', clientEmail: 'ava@example.com' });
  await app.readBanner('Try again later.');
  await expect(app.button('Save')).toHaveCount(0);
  await app.button('TRY AGAIN').click();
  await expect(app.button('Save')).toBeVisible();

  backend.refuseOnce(API_URL.CLINICS_LIST, 'No clinics today.');
  await app.open('AddConsentFormFull', { clientId: 3 });
  await app.readBanner('No clinics today.');
  await app.field('Treatment Price').fill('80');
  // Leaving and coming back makes the form ask for the clinics again. The one clinic is then
  // selected by itself, and the check for it comes first so that its prices have had the chance to
  // overwrite the typed 80.
  await app.open('ComingSoon');
  await app.button('Back').click();
  await expect(app.button(/^Select Clinic, /)).toBeVisible();
  await expect(app.field('Treatment Price')).toHaveValue('80');
  await expect(app.field('Amount Due')).toHaveValue('80.00');
});

test('a practice is told what it lacks, and when it may not fill forms', async ({ app }) => {
  await start(app, { as: 'partner' });
  // Has to happen before the form opens, as the missing clinic is reported at once and the answer
  // leads to the screen for creating one.
  practiceOf(app.account).clinics = [];
  await app.open('AddConsentFormFull');
  await app.answer('You have not created any clinics.', 'Take Me!');
  await app.expectRoute('SaveClinic');
  await app.open('AddConsentFormFull');
  const existing = app.page.getByRole('checkbox', { name: 'Existing Client' });
  // For this account the box is ticked and locked, so a form can't be started for someone who is
  // not yet a client.
  await expect(existing).toBeChecked();
  await expect(existing).toBeDisabled();
  await app.button('Back').click();

  showOnly(app);
  templatesOf(app.account).restriction = 'Your plan has ended.';
  await app.open('AddConsentFormFull');
  await app.answer('Your plan has ended.', 'OK');
  await app.expectRoute('Dashboard');
});

test('each switch of the customisation shows its field and no other', async ({ app, page }) => {
  // The order gives each field its number, starting at 1, and a label must equal a whole line of
  // the page's text.
  const FIELDS = {
    treatment_date: 'Enter Treatment Date',
    dob: 'D.O.B',
    address: 'Address',
    house_no: 'House name or number',
    street_name: 'Street Name',
    city: 'City',
    postcode: 'Full Postcode',
    phone_no: 'Mobile',
    client_id_file: 'Client Id:',
    batch_no_files: 'Product Batch No.',
    client_signature_file: 'Client Signature:',
    user_signature_file: 'Practitioner Signature:',
    clinic: 'Select Clinic',
    treatments: 'Select Treatments',
    aftercare: 'Select Aftercare Documents',
    total_amount: 'Treatment Price',
    deposit_amount: 'Deposit Amount',
    discount: 'Discount(%)',
    due_amount: 'Amount Due',
    before_image_file_no: 'Before Photograph (Upto 1)',
    after_image_file_no: 'After Photograph (Upto 1)',
    notes: 'Enter your notes',
    payment_type: 'Select Payment Method',
  };
  const entries = Object.entries(FIELDS);
  await start(app);
  // Each field is on in the rounds that spell its number in binary, so no two share a pattern.
  for (const round of [1, 2, 4, 8, 16]) {
    // The 1 is added because number 0 would be off in all rounds. D.O.B is number 2 and shows in
    // round 2 alone; the payment method is 23, or 16+4+2+1, and is missing only in round 8.
    const on = entries.filter((_, index) => (index + 1) & round);
    showOnly(app, ...on.map(([name]) => name));
    await app.open('AddConsentFormFull', { clientId: round });
    const shown = async () => {
      // Whole lines are compared, so a label that merely occurs inside a longer text doesn't count
      // as shown.
      const lines = (await page.locator('body').innerText()).split('\n');
      return entries.filter(([, label]) => lines.includes(label));
    };
    await expect.poll(shown).toEqual(on);
    await app.button('Back').click();
  }
});
