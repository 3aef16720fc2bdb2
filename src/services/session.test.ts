import { getSecret } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { API, persistUser } from './session';

test('a plain token of an earlier version moves to the secure store', async () => {
  await storage.setItem('TOKEN', 'old');
  await API.updateLoginStatus();
  expect([API.getUserToken(), await getSecret('TOKEN'), await storage.getItem('TOKEN')]).toEqual(['old', 'old', null]);

  jest.mocked(storage.getItem).mockRejectedValueOnce(new Error());
  expect([await API.updateLoginStatus(), API.getUserToken()]).toEqual(['', 'old']);
});

test('the stored user holds no secrets, and no missing user replaces it', async () => {
  const usr_additional_data = { other: 1, ridi8ru_loan_settings: { sort_code: '112233' } };
  const user = { usr_additional_data, usr_verification_code: '4821' };
  await persistUser(user);
  await persistUser(undefined);
  expect(await storage.getItem('USER')).toBe('{"usr_additional_data":{"other":1}}');
});
