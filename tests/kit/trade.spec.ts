import { API_URL } from '@/constants/endpoints';
import { expect, test } from '../support/test';

test('an existing client fills the fields, and unticking empties them, but not what was typed', async ({
  app,
  page,
  backend,
}) => {
  await app.start({ query: '?kit=trade' });
  const box = page.getByRole('checkbox', { name: 'Existing Client' });
  await app.fill({ 'Client Surname': 'Quinn' });
  await box.click();
  await box.click();
  await expect(app.field('Client Surname')).toHaveValue('Quinn');
  await box.click();

  backend.refuseOnce(API_URL.GET_CLIENT_LIST, 'Try again later');
  await app.button(/^Search Client/).click();
  await app.readBanner('Try again later');
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await app.pressBackKey();
  await expect(app.sheet()).toBeHidden();

  const release = backend.slowOnce(API_URL.GET_CLIENT_LIST);
  await app.button(/^Search Client/).click();
  await app.field('Search').fill('olivia b');
  await expect(app.text('No client found!')).toBeHidden();
  release();
  await page.getByRole('radio', { name: 'Olivia Bennett' }).click();
  await app.button('Done').click();
  await expect(app.field('Client Surname')).toHaveValue('Bennett');
  await expect(app.field('Client Email')).toHaveValue(/@/);

  await box.click();
  await expect(app.field('Client Email')).toHaveValue('');
  await expect(app.button(/^Search Client/)).toBeHidden();
});

test('treatments follow the clinic, and the price follows the treatments', async ({ app, page, backend }) => {
  await app.start({ query: '?kit=trade' });
  const chooseClinic = async (index: number) => {
    await app.button(/^Select Clinic/).click();
    await page.getByRole('radio').nth(index).click();
    await app.button('Done').click();
    await expect(app.sheet()).toBeHidden();
  };
  const treatments = app.button(/^Select Treatments/);
  await treatments.click();
  await app.readBanner('Please select clinic first');
  expect(backend.bodiesSentTo(API_URL.CLINICS_LIST)).toEqual([]);

  backend.refuseOnce(API_URL.LIST_TREATMENTS, 'Try again later');
  await chooseClinic(0);
  await app.readBanner('Try again later');
  const retried = page.waitForResponse((reply) => reply.url().includes(API_URL.LIST_TREATMENTS));
  await treatments.click();
  const { elements } = (await (await retried).json()).data;

  for (const { cln_treat_name: name } of elements.slice(0, 2)) await page.getByRole('checkbox', { name }).click();
  await app.button('Done').click();
  const sum = Number(elements[0].cln_treat_price) + Number(elements[1].cln_treat_price);
  await expect(app.field('Treatment Price')).toHaveValue(sum.toFixed(2));

  await chooseClinic(1);
  await expect(app.field('Treatment Price')).toHaveValue('0');
  await expect(app.text(/^- /)).toHaveCount(0);
});
