import { API_URL } from '@/constants/endpoints';
import type { App } from '../support/App';
import { PDF, pickDocument, PICTURE, type TestFile } from '../support/media';
import { expect, test } from '../support/test';
import { expectHome, submit } from './steps';

const NUMBER = 'Add GMC, GDC, NMC or GPHC or other if registered';
const QUALIFICATION = 'Upload supporting qualifications if no registered number';
const IDENTITY = 'Upload ID, Passport or Driving license';

const slot = (app: App, name: string) => app.page.getByRole('group', { name });

async function put(app: App, name: string, file: TestFile) {
  await slot(app, name).getByRole('button').click();
  await pickDocument(app, file);
  await expect(file === PDF ? slot(app, name).getByText(PDF.name) : slot(app, name).locator('img')).toBeVisible();
}

test('documents are sent once they are complete, the last pick of each slot only', async ({ app, backend, page }) => {
  await app.start();
  await app.open('DocumentsSubmit');
  await submit(app, 'Get Verified', { [NUMBER]: 'NMC123' });
  await app.readBanner('Please provide GMC,GDC,NMC or GPHC number OR');

  await put(app, QUALIFICATION, PICTURE);
  await put(app, QUALIFICATION, PDF);
  await put(app, IDENTITY, PDF);
  await put(app, IDENTITY, PICTURE);
  await app.button('Back').click();
  await app.answer('Are you sure you want to go back?', 'Cancel');
  backend.refuseOnce(API_URL.UPDATE_DOCUMENT_DATA, 'Please try again.');
  await app.button('Get Verified').click();
  await app.readBanner('Please try again.');
  await app.button('Get Verified').click();
  await app.readBanner('Your documents have been submitted');
  await expectHome(app);
  const parts = ['registration_no', 'document-0', 'doc_data_1'];
  expect(backend.bodiesSentTo(API_URL.UPDATE_DOCUMENT_DATA).map((body) => Object.keys(body!))).toEqual([parts, parts]);

  await app.open('DocumentsSubmit');
  await expect(app.text('Status: PENDING')).toHaveCount(3);
  await app.field(NUMBER).fill('');
  await expect(app.text('Status: PENDING')).toHaveCount(2);
  const [opened] = await Promise.all([
    page.context().waitForEvent('page'),
    slot(app, IDENTITY).getByRole('link').click(),
  ]);
  await expect(opened).toHaveURL(app.account.user.documentsList[1].document_url);
  await opened.close();
  await app.button('Get Verified').click();
  await expectHome(app);
  expect(backend.bodiesSentTo(API_URL.UPDATE_DOCUMENT_DATA)[2]).toEqual({ registration_no: '' });
});

test('after a failed load, new documents leave the stored number as it is', async ({ app, backend }) => {
  backend.account('practitioner').user.usr_reg_no = 'NMC123';
  await app.start();
  backend.refuseOnce(API_URL.GET_PROFILE, 'Please try again.');
  await app.open('DocumentsSubmit');
  await app.readBanner('Please try again.');
  await expect(app.text('Not provided yet.')).toHaveCount(2);
  await put(app, QUALIFICATION, PDF);
  await put(app, IDENTITY, PDF);
  await app.button('Get Verified').click();
  await app.readBanner('Your documents have been submitted');
  expect(app.account.user).toMatchObject({
    usr_reg_no: 'NMC123',
    documentsList: [{ usr_doc_doc: PDF.name }, { usr_doc_doc: PDF.name }],
  });
});
