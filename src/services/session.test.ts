/*
 * Checks the session module by its effects on the two stores and on fakes of the file and
 * notification modules. The tests share one storage, one held token and one fake cache, and
 * nothing here resets them in between.
 */
import { dismissAllNotificationsAsync } from 'expo-notifications';
import { getSecret } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { API, endSession, persistUser } from './session';

/**
 * The name has to begin with "mock": Jest lifts jest.mock above the imports and lets a factory use
 * outer variables only under such names.
 */
const mockCache = new Set(['ImagePicker/a.jpg', 'DocumentPicker/id.pdf', 'image_cache/v2', 'ExponentAsset-1.ttf']);
jest.mock('expo-file-system', () => ({
  Paths: {},
  Directory: function (_cache: unknown, name: string) {
    // A folder is no more than a prefix: "ImagePicker" finds "ImagePicker/a.jpg", while
    // "ExponentAsset-1.ttf" has no slash and so belongs to no folder.
    const paths = [...mockCache].filter((path) => path.startsWith(`${name}/`));
    return { exists: paths.length > 0, list: () => paths.map((path) => ({ delete: () => mockCache.delete(path) })) };
  },
}));
jest.mock('expo-notifications', () => ({ dismissAllNotificationsAsync: jest.fn() }));

test('a plain token of an earlier version moves to the secure store', async () => {
  await storage.setItem('TOKEN', 'old');
  await API.updateLoginStatus();
  expect([API.getUserToken(), await getSecret('TOKEN'), await storage.getItem('TOKEN')]).toEqual(['old', 'old', null]);

  jest.mocked(storage.getItem).mockRejectedValueOnce(new Error());
  expect([await API.updateLoginStatus(), API.getUserToken()]).toEqual(['', 'old']);
});

// The replacer in persistUser works at each depth, so the code goes from the top level and from
// prescriber_registration, which stays as {}.
test('the stored user holds no secrets, and no missing user replaces it', async () => {
  const usr_additional_data = { other: 1, ridi8ru_loan_settings: { sort_code: '112233' } };
  const prescriber_registration = { verification_code: '4821' };
  const user = { usr_additional_data, usr_verification_code: '4821', prescriber_registration };
  await persistUser(user);
  await persistUser(undefined);
  expect(await storage.getItem('USER')).toBe('{"usr_additional_data":{"other":1},"prescriber_registration":{}}');
});

test('a sign-out takes the copies of pictures and documents from the phone, and empties its tray', async () => {
  await endSession();
  expect([...mockCache]).toEqual(['ExponentAsset-1.ttf']);
  expect(dismissAllNotificationsAsync).toHaveBeenCalled();
});
