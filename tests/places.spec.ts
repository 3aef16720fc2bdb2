/*
 * Tests the place search that forms open to get an address, and the call of `onGoBack` that hands
 * the result back. A helper opens the screen with a callback that lives in the page and records
 * its calls, and the tests compare these with the requests for suggestions and details. The later
 * tests disturb the request for details by a failure, by another screen or by going back, because
 * the result must be handed over once or not at all.
 */
import { API_URL } from '@/constants/endpoints';
import { MAPS_KEY } from '../backend/home';
import { PLACE_DETAILS, PLACE_SUGGESTIONS } from '../backend/places';
import type { App } from './support/App';
import { expect, test } from './support/test';

const FIELDS = 'address_component,formatted_address,geometry';
const AS_FORMS_ASK = { passedFieldsList: FIELDS, onlyCurrentCountry: true };
const HARLEY_STREET = '12 Harley Street, London W1G 9PG, United Kingdom';
const DUBLIN = '3 High Street, Dublin D08 K09Y, Ireland';

/** Opens the search, and gives a function that reads the calls of `onGoBack`. */
async function openSearch(app: App, params: object) {
  // Waiting begins before the start, as the answer could otherwise arrive unnoticed. Searches send
  // the key, so the screen is not opened before it is there.
  const keyHasCome = app.page.waitForResponse(`**/${API_URL.APP_GENERAL_DATA}`);
  await app.start();
  await keyHasCome;
  // A function cannot be passed from the test into the page, so the callback is made there. The
  // handle keeps hold of the array, and each later reading returns the calls made up to then.
  const calls = await app.page.evaluateHandle((given) => {
    const heard: unknown[][] = [];
    const onGoBack = (...call: unknown[]) => heard.push(call);
    const detail = { route: 'GooglePlacesAutocompleteScreen', params: { ...given, onGoBack } };
    dispatchEvent(new CustomEvent('open-route', { detail }));
    return heard;
  }, params);
  // The tests may type at once, without tapping the field first.
  await expect(app.field('Search')).toBeFocused();
  return () => calls.jsonValue();
}

test('a search starts at three letters and a pause, in the own country; a pick hands back its details', async ({
  app,
  page,
  backend,
}) => {
  const calls = await openSearch(app, AS_FORMS_ASK);
  // Stops the page's clock ten minutes ahead, so that the pauses between the letters are exact and
  // do not depend on the speed of the machine.
  await page.clock.pauseAt(Date.now() + 600_000);
  // "Hi" gets a full second but is too short to be searched. "Hig" is long enough but gets 150
  // milliseconds, too brief a pause. So the one request expected is for "High &", whose "&" must
  // arrive as part of the text.
  await page.keyboard.type('Hi');
  await page.clock.runFor(1000);
  await page.keyboard.type('g');
  await page.clock.runFor(150);
  await page.keyboard.type('h &');
  await page.clock.resume();
  await expect(app.text('No results found!')).toBeVisible();
  expect(backend.bodiesSentTo(PLACE_SUGGESTIONS)).toEqual([
    { input: 'High &', key: MAPS_KEY, components: 'country:gb' },
  ]);

  await app.field('Search').fill('harley');
  // A double click must fetch the details once and hand them back once, as both lists below have a
  // single entry.
  await app.button(HARLEY_STREET).dblclick();
  await expect(app.heading('Search Location')).toBeHidden();
  expect(backend.bodiesSentTo(PLACE_DETAILS)).toEqual([{ place_id: 'place-1', key: MAPS_KEY, fields: FIELDS }]);
  // The callback gets two arguments: the details that were fetched, and the suggestion that was
  // picked.
  expect(await calls()).toEqual([
    [
      {
        formatted_address: HARLEY_STREET,
        geometry: { location: { lat: 51.5178, lng: -0.1463 } },
        address_components: expect.arrayContaining([expect.objectContaining({ long_name: 'W1G 9PG' })]),
      },
      { place_id: 'place-1', description: HARLEY_STREET },
    ],
  ]);
});

test('without options every country is searched, and no details are fetched', async ({ app, backend }) => {
  const calls = await openSearch(app, {});
  await app.field('Search').fill('High');
  await app.button(DUBLIN).click();
  // Without a list of fields there is nothing to fetch, so the first argument is null and the
  // suggestion comes alone. The Irish address can be found because the request names no country.
  expect(await calls()).toEqual([[null, expect.objectContaining({ description: DUBLIN })]]);
  expect(backend.bodiesSentTo(PLACE_SUGGESTIONS)).toEqual([{ input: 'High', key: MAPS_KEY }]);
  expect(backend.bodiesSentTo(PLACE_DETAILS)).toEqual([]);
});

test('a refused search and details that fail can be tried again', async ({ app, page }) => {
  const calls = await openSearch(app, AS_FORMS_ASK);
  // The refusal arrives as a successful HTTP answer and shows only in its `status`, so the app has
  // to read that and not take the empty list for "No results found!".
  const refusal = { json: { status: 'OVER_QUERY_LIMIT', predictions: [] } };
  await page.route(`**/${PLACE_SUGGESTIONS}?*`, (route) => route.fulfill(refusal), { times: 1 });
  await app.field('Search').fill('Harley');
  await app.button('Try again').click();

  // Fails once, so that the second tap on the same suggestion gets through.
  await page.route(`**/${PLACE_DETAILS}?*`, (route) => route.abort(), { times: 1 });
  await app.button(HARLEY_STREET).click();
  await app.readBanner('This place could not be loaded');
  // A failure hands nothing back, and the search stays open with its suggestions.
  expect(await calls()).toEqual([]);
  await app.button(HARLEY_STREET).click();
  await expect.poll(calls).toHaveLength(1);
});

test('details that another screen interrupts are handed back at the return', async ({ app, page }) => {
  const calls = await openSearch(app, AS_FORMS_ASK);
  // Opens another screen after the details have been asked for and before the request goes on, so
  // the answer surely finds the search covered.
  await page.route(
    `**/${PLACE_DETAILS}?*`,
    async (route) => {
      await app.open('ComingSoon');
      await route.continue();
    },
    { times: 1 },
  );
  await app.field('Search').fill('Harley');
  // Listening starts before the tap, or a quick answer could be missed.
  const answered = page.waitForEvent('requestfinished', (request) => request.url().includes(PLACE_DETAILS));
  await app.button(HARLEY_STREET).click();
  await answered;
  // The answer is there, but it is held back until the search is in front again.
  expect(await calls()).toEqual([]);
  await app.pressBackKey();
  await expect.poll(calls).toHaveLength(1);
});

test('going back while the details load hands nothing back', async ({ app, page }) => {
  const calls = await openSearch(app, AS_FORMS_ASK);
  // The same moment as in the test above, but here the search itself is left, so the answer no
  // longer has anyone to go to.
  await page.route(`**/${PLACE_DETAILS}?*`, async (route) => {
    await app.button('Back').click();
    await route.continue();
  });
  await app.field('Search').fill('Harley');
  const answered = page.waitForEvent('requestfinished', (request) => request.url().includes(PLACE_DETAILS));
  await app.button(HARLEY_STREET).click();
  await answered;
  // Gives a late callback a second of the page's time to turn up, as an empty list checked at once
  // would prove little.
  await page.clock.runFor(1000);
  expect(await calls()).toEqual([]);
});
