/*
 * Runs the training screens in a browser against a backend that the tests can steer and inspect.
 * Each test starts the app, reaches a screen by route name or by buttons, acts through accessible
 * names, then compares the screen with the request bodies the backend has recorded. Small helpers
 * find a course by its level, press a button inside it and fill in whichever review form is open.
 * Delays and refusals are armed before the press that meets them, because they apply to one coming
 * request.
 */
import { API_URL } from '@/constants/endpoints';
import type { App } from '../support/App';
import { expect, test } from '../support/test';

/**
 * A string name matches as a substring, so the item's accessible name may hold more than the
 * level.
 */
const course = (app: App, level: string) => app.page.getByRole('listitem', { name: `Anti-Wrinkle ${level}` });
const tap = (app: App, level: string, name: string) => course(app, level).getByRole('button', { name }).click();

async function rate(app: App, stars: number, field: string, text: string) {
  await app.page.getByRole('radio', { name: `${stars} stars` }).click();
  await app.field(field).fill(text);
}

test('a search typed during the first load starts at page 1, and leads to its courses', async ({
  app,
  backend,
  page,
}) => {
  await app.start();
  await app.open('Service');
  const release = backend.slowOnce(API_URL.TRAINING_CATEGORY_LIST);
  await app.button('TRAINING COURSES').click();
  // Typing waits until the first request is really being held. Otherwise the search could overtake
  // it and the two loads would not overlap.
  await expect.poll(() => backend.heldBack).toBe(1);
  await app.field('Search').fill('wrinkle');
  // Moves the page's timers on by a second, so a search that waits for a pause in typing goes out
  // without real waiting.
  await page.clock.fastForward(1000);
  await expect(app.button('Anti-Wrinkle')).toBeVisible();
  release();
  // The released answer belongs to the load without a search. If it replaced the newer result,
  // this category would appear.
  await expect(app.button('Chemical Peels')).toHaveCount(0);

  await app.button('Anti-Wrinkle').click();
  await expect(course(app, 'Foundation')).toContainText('£795.00');
  await expect(course(app, 'Foundation')).not.toContainText('One to one');
  await app.field('Search').fill('mentoring');
  await page.clock.fastForward(1000);
  await expect(page.getByRole('listitem')).toHaveCount(1);
  await expect(course(app, 'Mentoring')).toContainText('Provider : N/A');
  await expect(course(app, 'Mentoring')).toContainText('Approval Pending');
});

test('a review keeps its draft until it is sent; the own one is read and deleted', async ({ app, backend }) => {
  await app.start();
  await app.open('Training', { categoryId: 1 });
  await tap(app, 'Foundation', 'Submit Review');
  await app.sheetButton('SUBMIT').click();
  await app.readBanner('Please rate course.');
  await rate(app, 5, 'Review', 'Excellent');
  // The refusal holds for one request, so the second SUBMIT further down gets through.
  backend.refuseOnce(API_URL.SUBMIT_REVIEW, 'Try again later');
  await app.sheetButton('SUBMIT').click();
  await app.readBanner('Try again later');

  // Another course's review is opened between the refusal and the retry. It must show its own
  // stored text, not the draft just typed, and cannot be sent again.
  await tap(app, 'Advanced', 'View Review');
  await expect(app.field('Review')).toHaveValue('Worth the journey.');
  await expect(app.sheetButton('SUBMIT')).toHaveCount(0);
  await app.sheetButton('Close').click();

  // Nothing is filled in this time: the 5 stars and the text in the body below can only come from
  // the kept draft.
  await tap(app, 'Foundation', 'Submit Review');
  await app.sheetButton('SUBMIT').click();
  await app.readBanner('Review submitted successfully.');
  await expect(course(app, 'Foundation')).toContainText('Review under moderation');
  expect(backend.bodiesSentTo(API_URL.SUBMIT_REVIEW).at(-1)).toEqual({
    training: 1,
    'entity-rating': 5,
    'entity-review': 'Excellent',
  });

  await tap(app, 'Foundation', 'Reviews');
  // An entry is awaited first, because a count of 0 would also pass on a list that has not loaded
  // yet.
  await app.scrollTo('Leila');
  await expect(app.button('Delete review')).toHaveCount(0);
  await app.sheetButton('Close').click();
  await tap(app, 'Advanced', 'Reviews');
  await app.button('Delete review').click();
  await app.answer('Are you sure you want to delete this review?', 'YES');
  await expect(app.text('No review available!')).toBeVisible();
});

test('course and provider are rated in one review, after which the course reloads', async ({ app, backend }) => {
  await app.start();
  await app.open('TrainingDetail', { elementId: 1 });
  await expect(app.text('8 CPD points')).toBeVisible();
  await app.button('Accreditation').click();
  await expect(app.text('8 CPD points')).toHaveCount(0);

  await app.button('Submit Review').click();
  await rate(app, 4, 'Message', 'Good course');
  await app.sheetButton('Next').click();
  await app.sheetButton('Submit').click();
  await app.readBanner('Please rate provider.');
  // Course and provider get different stars and texts (4 and 5), so a mix-up of the two halves
  // would show in the body.
  await rate(app, 5, 'Message', 'Kind people');
  // After reopening, Submit is pressed without Next, so the sheet has to come back at the provider
  // step with both drafts intact.
  await app.sheetButton('Close').click();
  await app.button('Submit Review').click();
  await app.sheetButton('Submit').click();

  // The first request came with opening the screen; the second is the reload after the review.
  await expect.poll(() => backend.bodiesSentTo(API_URL.TRAINING_DETAILS)).toHaveLength(2);
  await expect(app.button('Submit Review')).toHaveCount(0);
  // Comparing the whole list also shows that the earlier Submit, made without provider stars, sent
  // nothing.
  expect(backend.bodiesSentTo(API_URL.SUBMIT_REVIEW)).toEqual([
    {
      training: 1,
      'entity-rating': 4,
      'entity-review': 'Good course',
      'provider-rating': 5,
      'provider-review': 'Kind people',
    },
  ]);
});

test('an enquiry is made, an answer is read and replied to, and a closed thread sends nothing', async ({
  app,
  backend,
  page,
}) => {
  await app.start();
  await app.open('Training', { categoryId: 2 });
  await app.button('Course Detail').first().click();
  await app.button('Contact us').click();
  await app.field('Your Message').fill('Is there parking?');
  await app.button('Submit').click();
  await app.readBanner('Your enquiry has been sent.');
  await app.button('Back').click();
  await expect.poll(app.route).toMatchObject({ name: 'Training', params: { notification: true } });

  await app.button('Enquiries, unread').click();
  await expect(page.getByRole('listitem').first()).toContainText('Business Skills Foundation');
  await app.button('Messages, 1 unread').click();
  await expect(app.text('We have two places left next month.')).toBeVisible();
  await app.button('Send').click();
  await app.readBanner('Please enter the message.');
  await app.field('Message').fill('Please keep one');
  // The message is typed once. It has to survive the failed attempt offline, and the field empties
  // only after the attempt that succeeds.
  await page.context().setOffline(true);
  await app.button('Send').click();
  await app.readBanner('Internet is not available.');
  await page.context().setOffline(false);
  await app.button('Send').click();
  await expect(app.field('Message')).toHaveValue('');
  // A larger y lies lower on the page, so the new message must stand below the older one. The text
  // has to be rendered, or there is no box to measure.
  const topOf = async (text: string) => (await app.text(text).boundingBox())!.y;
  expect(await topOf('Please keep one')).toBeGreaterThan(await topOf('When is the next course?'));

  await app.button('Back').click();
  // Reading the thread has cleared its unread mark, and the refresh further down brings the
  // route's notification flag back to false.
  await expect(app.button('Messages, 1 unread')).toHaveCount(0);
  await tap(app, 'Advanced', 'Messages');
  await expect(app.text('When is the next course?')).toBeVisible();
  await app.field('Message').fill('Hello?');
  await app.button('Send').click();
  await app.open('Training', { categoryId: 2 });
  await app.pullToRefresh();
  await expect.poll(app.route).toMatchObject({ params: { notification: false } });
  // Of the four presses on Send only one reached the backend: the empty, the offline and the
  // closed-thread ones left no body.
  expect(backend.bodiesSentTo(API_URL.TRAINING_INQUIRY_SEND_MESSAGE)).toHaveLength(1);
});
