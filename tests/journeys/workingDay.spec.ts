// One day, by taps from Home alone, against one back end: each part builds on what the one before has left.
import { ALL_TOURS } from '../calendar/steps';
import { TOUR_SEEN } from '../prescribers/steps';
import { test } from '../support/test';
import { addClientWithMedicalForm, bookWithDeposit, haveConsentSigned, MORNING, setUpPractice } from './firstClient';
import { connectAndChat, forwardForm, payFeeAndPharmacy, requestAndWrite } from './firstPrescription';
import { signInAsAnother, signOut } from './nextAccount';

test('a new practitioner treats a client, obtains a prescription, and leaves nothing on the device', async ({
  app,
  otherApp: prescriber,
  backend,
}) => {
  test.setTimeout(480_000);
  // The pharmacies have approved the practitioner, which happens outside the app.
  Object.assign(backend.account('newcomer').user, { user_roles: [0, 4], allow_add_to_cart: true });
  await app.start({
    as: 'newcomer',
    time: MORNING,
    stored: { VIEWED_TOURS: JSON.stringify(['ConsentForms', ...ALL_TOURS]) },
  });

  await test.step('the first client', async () => {
    await setUpPractice(app);
    await addClientWithMedicalForm(app);
    await bookWithDeposit(app);
    await haveConsentSigned(app);
  });

  await test.step('the first prescription', async () => {
    await prescriber.start({ as: 'prescriber', stored: TOUR_SEEN });
    await connectAndChat(app, prescriber);
    await forwardForm(app, prescriber);
    await requestAndWrite(app, prescriber);
    await payFeeAndPharmacy(app, prescriber);
  });

  await test.step('the next account', async () => {
    await signOut(app);
    await signInAsAnother(app, prescriber);
  });
});
