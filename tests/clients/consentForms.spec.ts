/*
 * Checks what can be done with a client's consent forms from their menu: forwarding, copying and
 * downloading. Forms are put straight into the backend's records, and the results are read from
 * the requests, the records and the route.
 */
import { API_URL } from '@/constants/endpoints';
import { addFilledForm, findFilledForm } from '../../backend/consentForms/records';
import { memberOf } from '../../backend/prescribers/network';
import type { App } from '../support/App';
import { expect, test } from '../support/test';
import { start } from './steps';

/**
 * Returns the id of the new form, by which the requests and the record are checked later.
 */
const addForm = (app: App, status: 'filled' | 'draft', client_id: number) =>
  addFilledForm(app.account, status, { form_types: [1], clinic_id: 1, client_id }).id;

async function fromMenu(app: App, entry: string) {
  await app.button(/^More for/).click();
  await app.button(entry).click();
}

test("a client's form is forwarded to a prescriber and copied; a draft is only downloaded", async ({
  app,
  backend,
}) => {
  await start(app);
  await app.open('CDConsentForms', { elementId: 20 });
  await expect(app.text('No consent form available!')).toBeVisible();
  const elementId = addForm(app, 'filled', 20);
  // The screen was opened while the client had no form, so the new one appears only after a fresh
  // load.
  await app.pullToRefresh();

  await fromMenu(app, 'Forward');
  await app.choose('Select Prescriber', 'Daniel Osei');
  await app.button('Send').click();
  await app.readBanner('forwarded successfully');
  expect(backend.bodiesSentTo(API_URL.FORWARD_FILLED_CONSENT_FORM)).toEqual([
    {
      elementId,
      emails: [],
      'forward-prescriber': memberOf(backend.account('prescriber').user).id,
      'request-from': 'app',
    },
  ]);
  // The request names the prescriber by the id of their membership, but the record keeps their
  // user id. The two must not be mixed up.
  expect(findFilledForm(app.account, elementId)?.prescriberIds).toEqual([backend.account('prescriber').user.usr_id]);
  await fromMenu(app, 'Copy');
  await expect
    .poll(app.route)
    .toMatchObject({ name: 'EditConsentFormFull', params: { elementId, duplicateElement: true } });

  addForm(app, 'draft', 21);
  await app.open('CDConsentForms', { elementId: 21 });
  await app.button(/^More for/).click();
  // The list is compared as a whole, so Forward or Copy turning up for a draft would fail here.
  await expect(app.sheet().getByRole('button')).toHaveText(['Download', 'Cancel']);
});

test('only a practitioner is offered prescribers', async ({ app, backend }) => {
  await start(app, 'norole');
  addForm(app, 'filled', 20);
  await app.open('CDConsentForms', { elementId: 20 });
  await fromMenu(app, 'Forward');
  await app.field('Email').fill('gp@example.com');
  await app.button('Add email').click();
  await app.button('Send').click();
  await app.readBanner('forwarded successfully');
  // With no prescriber to choose, the request carries 0 in that field and the typed address alone.
  expect(backend.bodiesSentTo(API_URL.FORWARD_FILLED_CONSENT_FORM)).toMatchObject([
    { emails: ['gp@example.com'], 'forward-prescriber': 0 },
  ]);
  // Hiding the choice is not enough: the list of prescribers must not be asked for at all.
  expect(backend.bodiesSentTo(API_URL.PRESCRIBER_CONNECT_LIST)).toEqual([]);
});
