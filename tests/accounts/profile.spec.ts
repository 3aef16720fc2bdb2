/*
 * Edits the practitioner's profile and picture, then checks both the screen and what the backend
 * received or stored. Changes go into the account behind the app's back in two places: before the
 * start, to prepare a record, and while the form is open, to play another device. The refusals are
 * set for one request each, so repeating the same action is expected to succeed.
 */
import { API_URL } from '@/constants/endpoints';
import { pickPicture } from '../support/media';
import { expect, test } from '../support/test';
import { EMAIL, submit } from './steps';

test('the profile is edited from the menu, after its own and the server’s refusal', async ({ app, backend, page }) => {
  // Set before the start so that the app loads them. The institute id shows up as the Riverside
  // Training School button, and the overlap flag returns in the body that is saved.
  Object.assign(backend.account('practitioner').user, { usr_overlap_booking: 1, user_parent_ids: ['902'] });
  await app.start();
  await app.open('ProfileSetting');
  await app.button(/^Edit profile/).click();
  await expect(app.button('Select Occupation, Aesthetic Practitioner')).toBeVisible();
  await expect(app.button('Select Training Institute, Riverside Training School')).toBeVisible();

  await submit(app, 'UPDATE', { 'First Name': 'Amy2', 'Phone No': '1234567' });
  await expect(page.getByRole('alert')).toHaveText(['Digits are not allowed!', 'Only valid phone no is allowed.']);
  // These values pass the form's own checks, so the request goes out and the server refuses the
  // e-mail address. The earlier messages must be gone by then.
  await submit(app, 'UPDATE', { 'First Name': 'Amy', 'Phone No': '851234567', Email: 'prescriber@example.com' });
  await app.readBanner('This email address is already in use.');
  await expect(page.getByRole('alert')).toHaveCount(0);

  await app.button('D.O.B (optional), 14-03-1988').click();
  // Only the year is filled, so day and month must be kept: 14-03-1988 becomes 14-03-1990 in the
  // saved body.
  await submit(app, 'Done', { Year: '1990' });
  // Choosing N/A must clear the institute, which the request expresses as 0 and not as an empty
  // list.
  await app.choose('Select Training Institute', 'N/A');
  await app.choose('Select Occupation', 'Nurse');
  // Picking Ireland changes three fields of the request together: the dialling code to 353, and
  // both country fields to ie.
  await app.button('Country, +44').click();
  await app.sheet().getByRole('textbox').fill('Ireland');
  await app
    .sheet()
    .getByText(/^Ireland/)
    .click();
  await submit(app, 'UPDATE', { Email: EMAIL, BusinessName: 'Amy & Co' });
  await app.readBanner('Profile updated successfully.');
  // The first body belongs to the save that was refused for its e-mail address, so it is skipped.
  // toEqual also fails on a field that should not be sent.
  expect(backend.bodiesSentTo(API_URL.UPDATE_PROFILE).slice(1)).toEqual([
    {
      fname: 'Amy',
      lname: 'Hart',
      company_name: 'Amy & Co',
      email: EMAIL,
      phone_no: '851234567',
      dob: '14-03-1990',
      phone_no_country: '353',
      user_country_code: 'ie',
      user_country: 'ie',
      overlap_booking: 1,
      occupation: '5',
      parent_training_institutes: 0,
    },
  ]);
  await app.button('Back').click();
  await expect(app.button(`Edit profile, Amy & Co, ${EMAIL}`)).toBeVisible();
});

test('the picture is set, and can then be removed', async ({ app, backend }) => {
  await app.start();
  await app.open('EditProfile');
  // An unsaved edit, made first so that the last line can show that neither uploading nor removing
  // a picture reloads the form over it.
  await app.field('First Name').fill('Amy');
  const picture = app.button('Select Profile Picture');
  backend.refuseOnce(API_URL.UPLOAD_PROFILE_PICTURE, 'The picture is too large.');
  // The same steps run twice: the first round uses up the refusal, and the second must succeed
  // without leaving the screen.
  for (const outcome of ['The picture is too large.', 'Profile picture updated successfully.']) {
    await picture.click();
    await pickPicture(app);
    await app.readBanner(outcome);
  }
  await expect(picture.locator('img')).toHaveAttribute('src', /\/files\//);

  await picture.click();
  await app.answer('Do you want to remove or update your profile picture?', 'Remove');
  await app.readBanner('Profile picture removed successfully.');
  await expect(picture.locator('img')).toHaveAttribute('src', /user\.png$/);
  await expect(app.field('First Name')).toHaveValue('Amy');
});

test('a profile that could not be loaded says so, and loads at the next try', async ({ app, backend }) => {
  await app.start();
  // Set only after the start, so that it is meant for the request that the edit screen makes.
  backend.refuseOnce(API_URL.GET_PROFILE, 'Please try again.');
  await app.open('EditProfile');
  await app.readBanner('Please try again.');
  await expect(app.button('UPDATE')).toHaveCount(0);
  await app.button('TRY AGAIN').click();
  await expect(app.field('First Name')).toHaveValue('Amelia');
});

test('a save undoes nothing that another device has changed meanwhile', async ({ app }) => {
  await app.start();
  await app.open('EditProfile');
  // The form must hold the old record before the account changes. Otherwise it could load the new
  // values, and the test would prove nothing.
  await expect(app.field('First Name')).toHaveValue('Amelia');
  Object.assign(app.account.user, { usr_email: 'amy@example.com', usr_overlap_booking: 1 });
  await submit(app, 'UPDATE', { BusinessName: 'Amy & Co' });
  await app.readBanner('Profile updated successfully.');
  // The form still held the old address when it was saved. Only the company name may change, and
  // the other device's two values must stand.
  expect(app.account.user).toMatchObject({
    usr_company_name: 'Amy & Co',
    usr_email: 'amy@example.com',
    usr_overlap_booking: 1,
  });
});
