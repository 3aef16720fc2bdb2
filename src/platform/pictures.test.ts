import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { encodePictures, openPicker } from './pictures';

const mockHeld = { now: 0, most: 0 };
const mockCache: Record<string, string[]> = {};

jest.mock('expo-image-picker', () => ({
  launchCameraAsync: jest.fn(async () => ({ assets: [{ uri: 'a' }] })),
  launchImageLibraryAsync: jest.fn(async () => ({ assets: ['a', 'b', 'c'].map((uri) => ({ uri })) })),
}));
jest.mock('expo-image-manipulator', () => {
  const take = () => {
    mockHeld.most = Math.max(mockHeld.most, ++mockHeld.now);
    return { release: () => void mockHeld.now-- };
  };
  const manipulate = (uri: string) => ({
    ...take(),
    renderAsync: async () => ({ ...take(), saveAsync: async () => ({ uri }) }),
  });
  return { SaveFormat: { JPEG: 'jpeg' }, ImageManipulator: { manipulate } };
});
jest.mock('expo-file-system', () => ({
  Paths: {},
  Directory: function (_cache: object, name: string) {
    const remove = (file: string) => mockCache[name].splice(mockCache[name].indexOf(file), 1);
    const list = () => mockCache[name].map((file) => ({ delete: () => remove(file) }));
    return { exists: name in mockCache, list };
  },
}));

test('picked pictures are decoded one at a time, and leave neither memory in use nor their originals', async () => {
  Object.assign(mockCache, { ImagePicker: ['picked', 'cropped'], ImageManipulator: ['encoded'] });
  const picked = await openPicker('library', { limit: 3 });
  expect(await encodePictures(picked)).toMatchObject([{ uri: 'a' }, { uri: 'b' }, { uri: 'c' }]);
  expect(mockHeld).toEqual({ now: 0, most: 2 });
  expect(mockCache).toEqual({ ImagePicker: [], ImageManipulator: ['encoded'] });
});

test('only a round picture is cropped', async () => {
  for (const source of ['camera', 'library'] as const) {
    const launch = jest.mocked(source === 'camera' ? launchCameraAsync : launchImageLibraryAsync);
    await openPicker(source);
    expect(launch.mock.lastCall![0]!.allowsEditing).toBeFalsy();
    await openPicker(source, { isRound: true });
    expect(launch.mock.lastCall![0]).toMatchObject({ allowsEditing: true, aspect: [1, 1] });
  }
});
