/*
 * Walks the consent form wizard and its "See all steps" page, and checks which saves and uploads
 * are sent and what the record holds afterwards. Moving between steps sends the step that is left,
 * so the tests read the order of requests as a string of step digits. Failures are armed just
 * before the move that should meet them, as a refusal is used up by one request. The records are
 * read from the backend, where a change of client has to lead to a new record and not overwrite
 * the old one.
 */
import { API_URL } from '@/constants/endpoints';
import type { App } from '../support/App';
import { expect, test } from '../support/test';
import { addPicture, box, drawOnFace, formsOf, inGroup, newestForm, saveMap, showOnly, signAs, start } from './steps';

const ALLERGIES = 'Do you have any allergies?';

const circle = (app: App, number: number) => app.page.getByRole('tab', { name: `Step ${number}` });
/**
 * Joins the last character of each formstep in the order sent, so saves of the steps 1, 2 and 7
 * read "127". Refused requests are counted as well. It works for one-digit steps only.
 */
const stepsSentTo = (app: App, path: string) =>
  app.backend
    .bodiesSentTo(path)
    .map((body) => (body as { formstep: string }).formstep.at(-1))
    .join('');

/**
 * Takes the number of the step that NEXT should lead to. The selected tab is awaited before idle,
 * since idle alone could return before the step has changed.
 */
async function next(app: App, number: number) {
  await app.button('NEXT').click();
  await expect(circle(app, number)).toHaveAttribute('aria-selected', 'true');
  await app.idle();
}

test('seven steps make one record, also with a failed save and a failed upload on the way', async ({
  app,
  backend,
}) => {
  // The fixed clock is what makes the record's date 2031-03-04 below.
  await start(app, { time: '2031-03-04T12:00:00' });
  // Taken before the form is opened, so that count + 1 at the end proves that the failures on the
  // way made no second record.
  const count = formsOf(app).length;
  await app.open('AddConsentForm', { clientId: 3, clientName: 'Grace Davies', clientEmail: 'grace@example.com' });
  await app.button('NEXT').click();
  await app.readBanner('Please select form.');
  await app.choose('Select Form', 'Dermal Fillers');
  await box(app, ALLERGIES, 'No').click();
  // A step that lies ahead cannot be jumped to: the NEXT that follows still leads to step 2, not
  // 4.
  await circle(app, 3).click();
  // The refusal does not hold the wizard back; the step changes and the banner tells of the
  // failure. The save of step 2 then has to create the record.
  backend.refuseOnce(API_URL.SAVE_CONSENT_FORM, 'Try again later.');
  await next(app, 2);
  await app.readBanner('Try again later.');
  await next(app, 3);
  expect(newestForm(app).status).toBe('draft');

  await addPicture(app, 'Batch No');
  // The picture of step 3 fails here and is not lost. It is sent again between the uploads of
  // steps 6 and 7, which gives "34637" below.
  backend.refuseOnce(API_URL.CONSENT_FORM_UPLOAD_IMAGE, 'Storage is full.');
  await next(app, 4);
  await app.readBanner('Storage is full.');
  // The check comes before the requests: step 4 appears once in both strings, so this stopped
  // attempt sent nothing.
  await app.button('NEXT').click();
  await app.readBanner('Please add practitioner signature.');
  await signAs(app, 'Practitioner');
  await next(app, 5);
  await app.choose('Select Clinic', 'Harley Street');
  await app.choose('Select Treatments', 'Cheek Filler');
  await next(app, 6);
  await addPicture(app, /^After/);
  await next(app, 7);
  await app.button('Facial Mapping').click();
  await drawOnFace(app);
  await saveMap(app);
  await app.button('NEXT').click();
  await app.readBanner('You have completed the filling of consent form successfully.');
  await app.expectRoute('Dashboard');

  expect([stepsSentTo(app, API_URL.SAVE_CONSENT_FORM), stepsSentTo(app, API_URL.CONSENT_FORM_UPLOAD_IMAGE)]).toEqual([
    '1234567',
    '34637',
  ]);
  expect(formsOf(app)).toHaveLength(count + 1);
  // Stored files are recognised by their path, because their names are not known in advance. One
  // matcher serves all the picture fields.
  const file = expect.stringContaining('/files/');
  expect(newestForm(app)).toMatchObject({
    status: 'filled',
    fields: {
      date: '2031-03-04',
      client_id: 3,
      due_amount: '320.00',
      batch_no_images: [file],
      after_images: [file],
      user_signature_image: file,
      facialMap: { canvas_image: file },
    },
  });
});

test('a draft is reopened in three steps, and keeps its answers under "See all steps"', async ({ app, backend }) => {
  await start(app);
  showOnly(app);
  // This is the stored record itself and not a copy, so the last line of the test can read its new
  // status and answer from the same variable.
  const draft = formsOf(app).find((form) => form.status === 'draft')!;
  await app.open('AddConsentForm', { elementId: draft.id });
  await expect(app.page.getByRole('tab')).toHaveCount(3);
  await box(app, ALLERGIES, 'Yes').click();
  await app.button('See all steps').click();
  await app.expectRoute('EditConsentFormFull');
  await expect(box(app, ALLERGIES, 'Yes')).toBeChecked();
  // This No is left through Back without a Save, so it must be dropped. The Yes from before shows
  // again in the wizard, and the record ends with answer 1.
  await box(app, ALLERGIES, 'No').click();
  await app.button('Back').click();
  await next(app, 2);

  // Back from a step that fails its check: no message, and no save.
  await app.fill({ 'Enter Email': 'olivia' });
  await app.button('BACK').click();
  await expect(box(app, ALLERGIES, 'Yes')).toBeChecked();
  await next(app, 2);
  // The bad address has stayed in the field through the way back and forth. Forwards it is
  // checked, so now the message comes.
  await app.button('NEXT').click();
  await app.readBanner('Please enter valid email.');
  await app.fill({ 'Enter Email': 'olivia@example.com' });
  await next(app, 3);
  await app.button('NEXT').click();
  await app.expectRoute('Dashboard');

  // Step 1 is saved three times: on leaving for "See all steps" and by the two moves to step 2.
  // The BACK with the bad address adds no 2, and the third circle is sent as step 7.
  expect([stepsSentTo(app, API_URL.SAVE_CONSENT_FORM), stepsSentTo(app, API_URL.CONSENT_FORM_UPLOAD_IMAGE)]).toEqual([
    '11127',
    '7',
  ]);
  expect(backend.bodiesSentTo(API_URL.SAVE_CONSENT_FORM).at(-1)).toMatchObject({ elementId: draft.id, add_form: 0 });
  expect([draft.status, draft.fields.qas[1].answer]).toEqual(['filled', 1]);
});

test('what is saved under "See all steps" outlives the steps that follow', async ({ app, backend }) => {
  await start(app);
  // These fields give the wizard five steps, on which the loop near the end of the test depends.
  showOnly(app, 'batch_no_files', 'before_image_file_no', 'notes');
  await app.open('AddConsentForm', { clientId: 3, clientName: 'Grace Davies', clientEmail: 'grace@example.com' });
  await app.choose('Select Form', 'Dermal Fillers');
  await next(app, 2);
  await next(app, 3);
  await addPicture(app, 'Batch No');
  backend.refuseOnce(API_URL.CONSENT_FORM_UPLOAD_IMAGE, 'Storage is full.');
  // Going back by the circle also uploads the picture of step 3, so this jump meets the refusal.
  // The picture must stay in the form, as the next page is expected to show it.
  await circle(app, 1).click();
  await app.readBanner('Storage is full.');

  await app.button('See all steps').click();
  await expect(inGroup(app, 'Product Batch No.', 'View picture 1')).toBeVisible();
  await addPicture(app, /^Before/);
  await app.button('Facial Mapping').click();
  await drawOnFace(app);
  await saveMap(app);
  await app.fill({ 'Enter your notes': 'Review in two weeks' });
  await app.button('Save').click();
  await app.readBanner('saved successfully');
  await app.expectRoute('AddConsentForm');
  await app.idle();

  // A page that is left after its upload failed has changed the record all the same.
  await app.button('See all steps').click();
  await app.expectRoute('EditConsentFormFull');
  await box(app, ALLERGIES, 'Yes').click();
  // Save stores the fields first and uploads afterwards. The answer Yes is therefore in the record
  // although the page reports a failure.
  backend.refuseOnce(API_URL.CONSENT_FORM_UPLOAD_IMAGE, 'Storage is full.');
  await app.button('Save').click();
  await app.readBanner('Storage is full.');
  // The copy is needed because the record changes in place; without it the last comparison would
  // set the object against itself.
  const saved = structuredClone(newestForm(app).fields);
  // Back reads the record again, and this time the reading fails. The wizard must still not send
  // older answers over the newer ones in the steps that follow.
  backend.refuseOnce(API_URL.GET_CONSENT_FORM_DETAILS, 'Try again later.');
  await app.button('Back').click();
  await app.readBanner('Try again later.');
  for (const number of [2, 3, 4, 5]) await next(app, number);
  await app.button('NEXT').click();
  await app.expectRoute('Dashboard');

  const file = expect.stringContaining('/files/');
  expect(saved).toMatchObject({
    notes: 'Review in two weeks',
    qas: expect.arrayContaining([{ question: ALLERGIES, answer: 1, comment: '' }]),
    batch_no_images: [file],
    before_images: [file],
    facialMap: { canvas_image: file },
  });
  // Equality of all fields, not just a match: the five steps after the failed reading may change
  // nothing, neither notes nor pictures nor the map.
  expect(newestForm(app).fields).toEqual(saved);
});

test('a step back while the stored map is still loading sends no map in its place', async ({ app, backend, page }) => {
  await start(app);
  showOnly(app);
  const draft = formsOf(app).find((form) => form.status === 'draft')!;
  // The query sets this picture apart from other uses of the same file, so that only the map's
  // request is caught below.
  const face = `${backend.url}pictures/signature.png?map`;
  draft.fields.facialMap = { image: face, canvas_image: face, canvas_text: 'Left cheek' };
  // The handler never answers, which keeps the map loading for the whole test.
  await page.route('**/*.png?map', () => {});
  await app.open('AddConsentForm', { elementId: draft.id });
  await next(app, 2);
  await next(app, 3);
  await app.button('BACK').click();
  // BACK does not wait for its save, hence the poll. The 7 is the map's step, so its fields were
  // saved while the picture was still on its way.
  await expect.poll(() => stepsSentTo(app, API_URL.SAVE_CONSENT_FORM)).toBe('127');
  await app.idle();
  // Checked after idle, so that a late upload would be seen. An upload here could only carry a
  // face without the stored drawing.
  expect(backend.bodiesSentTo(API_URL.CONSENT_FORM_UPLOAD_IMAGE)).toEqual([]);
});

test('a form that turns to another client leaves the record of the first, signature included', async ({ app }) => {
  await start(app);
  showOnly(app, 'client_signature_file');
  await app.open('AddConsentForm', { clientId: 2, clientName: 'Ava Clarke', clientEmail: 'ava@example.com' });
  await app.choose('Select Form', 'Dermal Fillers');
  await box(app, ALLERGIES, 'Yes').click();
  await next(app, 2);

  // Typed over, then left by the way that checks nothing.
  await app.fill({ Name: 'Nora Quinn', 'Enter Email': '' });
  await app.button('BACK').click();
  // BACK let the new name and the empty address pass, so the question about the client has to come
  // here, before anything is saved under Ava's record.
  await app.button('See all steps').click();
  await app.answer('The name or date of birth is not that of Ava Clarke.', 'No');
  await app.answer('meant for Nora Quinn too?', 'No');
  await app.readBanner('What belonged to Ava Clarke has been removed.');
  // Ava's record is still the newest: the change of client alone creates none and renames none.
  expect(newestForm(app).fields).toMatchObject({ client_id: 2, client_name: 'Ava Clarke' });

  await box(app, ALLERGIES, 'No').click();
  await next(app, 2);
  await app.fill({ 'Enter Email': 'nora@example.com' });
  await next(app, 3);
  await signAs(app, 'Client');
  await next(app, 4);
  // Nora's record already holds her signature by now. Picking Grace in the same form must start
  // another record without it.
  await circle(app, 2).click();
  await app.choose('Search Client', 'Grace Davies');
  await app.answer('meant for Grace Davies too?', 'No');
  await next(app, 3);

  const picture = expect.stringContaining('/files/');
  // The three records stand in the order in which they were made. Ava keeps her Yes, Nora her
  // signature, and Grace's signature is empty because the answer was No.
  expect(formsOf(app).slice(-3)).toMatchObject([
    { fields: { client_name: 'Ava Clarke', qas: expect.arrayContaining([expect.objectContaining({ answer: 1 })]) } },
    { fields: { client_name: 'Nora Quinn', client_signature_image: picture } },
    { fields: { client_name: 'Grace Davies', client_signature_image: '' } },
  ]);
});
