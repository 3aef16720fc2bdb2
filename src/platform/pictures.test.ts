import { encodePictures, openPicker } from './pictures';

const mockHeld = { now: 0, most: 0 };

jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: async () => ({ assets: ['a', 'b', 'c'].map((uri) => ({ uri })) }),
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

test('picked pictures are decoded one at a time, and each context and image is released', async () => {
  expect(await encodePictures(await openPicker('library', 3))).toMatchObject([
    { uri: 'a' },
    { uri: 'b' },
    { uri: 'c' },
  ]);
  expect(mockHeld).toEqual({ now: 0, most: 2 });
});
