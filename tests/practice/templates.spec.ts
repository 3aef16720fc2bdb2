/*
 * Covers the consent form templates: the list with its search and status switches, the editor, and
 * the screen that puts questions in a new order. The tests act through the interface and then look
 * at the bodies the backend received or at the stored template, which templatesOf returns as a
 * live object. Several of them change that object while a screen is open, or queue a refusal or a
 * lost answer beforehand, to see that the screen neither loses input nor overwrites newer data.
 */
import { API_URL } from '@/constants/endpoints';
import { templatesOf } from '../../backend/practice/templates';
import type { App } from '../support/App';
import { expect, test } from '../support/test';

const FIRST = 'Anti-Wrinkle Injections';
const DELETE_QUESTION = 'Are you sure you want to delete this question?';

/**
 * Matches the fields of all questions at once; callers pick one with first or nth, which counts
 * from 0.
 */
const questionFields = (app: App) => app.field('Type your question here');
/**
 * A function, because the account's data is looked up anew at each call and the account is there
 * only after app.start.
 */
const firstTemplate = (app: App) => templatesOf(app.account).templates[0];

test('a template is written, refused once, saved, and shown again as it was saved', async ({ app, backend }) => {
  await app.start({ as: 'newcomer' });
  await app.open('ConsentFormList');
  await expect(app.text('No consent form available!')).toBeVisible();
  await app.button('Add consent form').click();

  await app.button('Save').click();
  await app.readBanner('Please enter form name.');
  await app.button('Select Category').click();
  await app.text('Skin').click();
  await app.button('Done').click();
  await app.field('Consent Form Name').fill('Hydrafacial');
  await app.field('Disclaimer Text').fill('I know the risks.');
  await app.button('Save').click();
  await app.readBanner('Please add question.');

  // The trailing space in the last question is deliberate input: it has to be sent and shown again
  // untrimmed.
  for (const [index, text] of ['Any allergies?', 'A mistake', 'Any eczema? '].entries()) {
    await app.button('Add Question').click();
    await questionFields(app).nth(index).fill(text);
  }
  // The buttons count from 1. Answering NO leaves "Any allergies?" in place, so number 2 is still
  // "A mistake" and is the one removed.
  await app.button('Delete question 1').click();
  await app.answer(DELETE_QUESTION, 'NO');
  await app.button('Delete question 2').click();
  await app.answer(DELETE_QUESTION, 'YES');

  backend.refuseOnce(API_URL.ADD_CONSENT_FORM_QUESTION, 'The name is taken.');
  await app.button('Save').click();
  await app.readBanner('The name is taken.');
  await app.button('Save').click();
  await app.readBanner('Consent form saved successfully.');
  const sent = {
    name: 'Hydrafacial',
    content: 'I know the risks.',
    questions: ['Any allergies?', 'Any eczema? '],
    category_id: 2,
  };
  // The refused save and its repetition must carry the same content, which shows that the refusal
  // cost nothing that was typed. A new template has no elementId in its body.
  expect(backend.bodiesSentTo(API_URL.ADD_CONSENT_FORM_QUESTION)).toEqual([sent, sent]);

  await app.button('Hydrafacial').click();
  await expect(app.button('Select Category, Skin')).toBeVisible();
  await expect(questionFields(app).nth(1)).toHaveValue('Any eczema? ');
  await app.field('Consent Form Name').fill('Facial');
  await app.button('Save').click();
  await expect(app.button('Facial')).toBeVisible();
  // Index 2 is the third save, after the refused and the accepted one. It now carries the id, so
  // the template is changed instead of added again.
  expect(backend.bodiesSentTo(API_URL.ADD_CONSENT_FORM_QUESTION)[2]).toEqual({ ...sent, elementId: 1, name: 'Facial' });
  // The list and both visits to the editor share one answer; a second request would mean that the
  // categories are fetched afresh.
  expect(backend.bodiesSentTo(API_URL.GET_CONSENT_FORM_CATEGORIES)).toHaveLength(1);
});

test('categories that did not load come with the editor', async ({ app, backend }) => {
  await app.start();
  backend.refuseOnce(API_URL.GET_CONSENT_FORM_CATEGORIES, 'No categories today.');
  await app.open('ConsentFormList');
  await app.readBanner('No categories today.');
  // The first refusal was used up by the list. This one meets the editor's own attempt, and
  // choosing a category afterwards works because no refusal is left.
  backend.refuseOnce(API_URL.GET_CONSENT_FORM_CATEGORIES, 'Still none.');
  await app.button(FIRST).click();
  await app.readBanner('Still none.');
  await expect(app.field('Consent Form Name')).toHaveValue(FIRST);
  await app.choose('Select Category', 'Injectables');
  await app.button('Save').click();
  await app.readBanner('Consent form saved successfully.');
  expect(backend.bodiesSentTo(API_URL.ADD_CONSENT_FORM_QUESTION)).toMatchObject([{ elementId: 1, category_id: 1 }]);
});

// Both screens save a whole template, so both need this protection. Their buttons differ in case,
// and `as const` keeps the route names as literal types for app.open.
for (const [route, save] of [
  ['editConsentFormQuestions', 'Save'],
  ['RearrangeCFQuestions', 'SAVE'],
] as const)
  test(`${route} is not saved over a template that did not load, and can try again`, async ({ app, backend }) => {
    await app.start();
    backend.refuseOnce(API_URL.GET_CONSENT_FORM_QUESTIONS_DETAILS, 'Try later.');
    await app.open(route, { elementId: 1 });
    await app.readBanner('Try later.');
    // Without loaded questions there must be nothing to press, or an empty form could replace the
    // stored template.
    await expect(app.button(save)).toHaveCount(0);
    await app.button('TRY AGAIN').click();
    await app.button(save).click();
    await app.readBanner('Consent form saved successfully.');
  });

test('templates come page by page, and a search starts again at page 1', async ({ app, backend, page }) => {
  await app.start();
  await app.open('ConsentFormList');
  await app.scrollTo('Vitamin B12 Injection');
  // Typed key by key like a user would. Moving the page's clock on by a second lets a search that
  // waits for a pause in typing go out.
  await app.field('Search Consent Form').pressSequentially('removal');
  await page.clock.fastForward(1000);
  await expect(page.getByRole('switch')).toHaveCount(2);
  await expect(app.button('Laser Hair Removal')).toBeInViewport();
  const asked = backend.bodiesSentTo(API_URL.GET_CONSENT_FORM_LIST);
  // Scrolling had reached page 2, so the search has to set the page back to 1 for its own request.
  expect(asked.slice(0, 2)).toMatchObject([{ page: 1 }, { page: 2 }]);
  expect(asked.at(-1)).toEqual({ page: 1, search: 'removal', 'request-from': 'app' });
});

test('a template is switched off and on, and only an active one opens', async ({ app, backend, page }) => {
  await app.start();
  await app.open('ConsentFormList');
  const status = page.getByRole('switch', { name: FIRST });

  backend.refuseOnce(API_URL.CONSENT_FORM_STATUS, 'It is in use.');
  await status.click();
  await app.readBanner('It is in use.');
  // After a refusal the switch must still show the status that the server has.
  await expect(status).toBeChecked();

  await status.click();
  await expect(status).not.toBeChecked();
  await expect(app.button(FIRST)).toBeDisabled();
  await expect(app.button(`Rearrange ${FIRST}`)).toBeHidden();
  expect(firstTemplate(app).con_frm_status).toBe('inactive');

  // The server only turns it over, so a second tap on a switch that shows the old status would undo the first.
  backend.dropOnce(API_URL.CONSENT_FORM_STATUS);
  // The template is inactive here. The request takes effect although its answer is lost, so the
  // visible "Rearrange" button shows that the screen has learnt the new status.
  await status.click();
  await app.answer('your request may have gone through', 'OK');
  await expect(app.button(`Rearrange ${FIRST}`)).toBeVisible();

  // So would a tap to switch off what another device has switched off already.
  firstTemplate(app).con_frm_status = 'inactive';
  await status.click();
  await expect(status).not.toBeChecked();
  expect(firstTemplate(app).con_frm_status).toBe('inactive');
});

test.describe('rearranging', () => {
  const handles = (app: App) => app.page.getByRole('slider');
  // A name given as a string matches a part of the label, so 'Same?' finds two handles and callers
  // take the first.
  const handleOf = (app: App, text: string) => app.page.getByRole('slider', { name: `Position of ${text}` });

  test.beforeEach(async ({ app }) => {
    await app.start();
    // Set before the list is opened, so the app loads these questions. Of the five, the empty one
    // gets no row, which is why four handles are expected.
    firstTemplate(app).consent_form_data = { questions: ['Same?', '', 'Second?', 'Same?', 'Last?'] };
    await app.open('ConsentFormList');
    await app.button(`Rearrange ${FIRST}`).click();
    await expect(handles(app)).toHaveCount(4);
    await app.idle();
  });

  test('a question is dragged; repeated and empty ones survive', async ({ app, backend, page }) => {
    const top = (await handles(app).first().boundingBox())!;
    const dragged = handleOf(app, 'Last?');
    // The list takes no drag until it has measured its rows and placed them itself.
    await expect(page.locator('[style*="drop-shadow"]', { has: dragged })).toHaveCSS('position', 'absolute');
    await dragged.hover();
    // The height at rest is the measure for telling that the row has been picked up.
    const resting = (await dragged.boundingBox())!;
    await page.mouse.down();
    // The row grows once it has been picked up.
    await expect.poll(async () => (await dragged.boundingBox())!.height).toBeGreaterThan(resting.height);
    // Moves in 20 small steps so that the list sees the pointer travel, and ends 5 pixels below
    // the upper edge of the first handle.
    await page.mouse.move(top.x + top.width / 2, top.y + 5, { steps: 20 });
    // The row that was first has to make way by more than 30 pixels before the button is released;
    // otherwise the drop could come before the list has taken the new place.
    await expect.poll(async () => (await handleOf(app, 'Same?').first().boundingBox())!.y).toBeGreaterThan(top.y + 30);
    await page.mouse.up();
    await expect(dragged).toHaveAttribute('aria-valuenow', '1');

    // The rows now read Last?, Same?, Second?, Same?. Removing the first Same? must leave its twin
    // alone, and the empty question, which has no row, must still be sent in second place.
    await app.button('Delete Same?').first().click();
    await app.answer(DELETE_QUESTION, 'YES');
    backend.refuseOnce(API_URL.ADD_CONSENT_FORM_QUESTION, 'Try later.');
    await app.button('SAVE').click();
    await app.readBanner('Try later.');
    await app.button('SAVE').click();
    await expect(app.heading('Consent Form Templates')).toBeVisible();
    expect(backend.bodiesSentTo(API_URL.ADD_CONSENT_FORM_QUESTION)[1]).toEqual({
      elementId: 1,
      name: FIRST,
      content: firstTemplate(app).con_frm_content,
      questions: ['Last?', '', 'Second?', 'Same?'],
    });

    await app.button(FIRST).click();
    await expect(questionFields(app).first()).toHaveValue('Last?');
    await expect(app.button('Select Category, Injectables')).toBeVisible();
  });

  test('opened again for another template, it keeps nothing of the first', async ({ app }) => {
    // Another screen on top keeps the first rearranging screen alive, so opening the route for
    // template 2 meets one that still holds the questions of template 1.
    await app.open('ProfileSetting');
    await app.open('RearrangeCFQuestions', { elementId: 2 });
    await expect(handles(app).first()).toBeVisible();
    await expect(handleOf(app, 'Last?')).toHaveCount(0);
  });

  test('the arrow keys move a question too', async ({ app, page }) => {
    await handleOf(app, 'Second?').focus();
    // The question starts second of four rows. The first ArrowUp makes it first and the next has
    // no effect; three times ArrowDown then takes it to places 2, 3 and 4.
    for (const key of ['ArrowUp', 'ArrowUp', 'ArrowDown', 'ArrowDown', 'ArrowDown']) await page.keyboard.press(key);
    const topOf = async (text: string) => (await handleOf(app, text).boundingBox())!.y;
    // Polled, as the rows may still be moving to their new places after the last key.
    await expect.poll(async () => (await topOf('Second?')) > (await topOf('Last?'))).toBe(true);
    await app.button('SAVE').click();
    await app.readBanner('Consent form saved successfully.');
    // The empty question keeps its second place in the stored list although the arrow keys moved a
    // row past it.
    expect(firstTemplate(app).consent_form_data).toEqual({ questions: ['Same?', '', 'Same?', 'Last?', 'Second?'] });
  });
});
