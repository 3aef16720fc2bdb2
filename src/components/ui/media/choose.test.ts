import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { DropDownHolder } from '@/services/banner';
import { heldWork } from '@/services/hold';
import { choosePicture, pictureFrom } from './choose';

jest.mock('expo-image-manipulator', () => ({}));
jest.mock('expo-image-picker', () => ({
  requestCameraPermissionsAsync: async () => ({ granted: false }),
  launchCameraAsync: jest.fn(),
  launchImageLibraryAsync: jest.fn(),
}));
jest.mock('./SourceSheet', () => ({ askSource: (_title: string, [camera]: { open(): void }[]) => camera.open() }));

test('a refused camera says so', async () => {
  const banner = jest.spyOn(DropDownHolder, 'alert');
  choosePicture({ title: 'Select Image', onPicked: jest.fn() });
  await new Promise((resolve) => setTimeout(resolve));
  expect(banner).toHaveBeenCalledWith('warn', '', expect.stringContaining('camera'));
  expect(launchCameraAsync).not.toHaveBeenCalled();
});

test('the screen is held until the picker has handed over, also when nothing was picked', async () => {
  let handOver = (_: { canceled: true; assets: null }) => {};
  jest.mocked(launchImageLibraryAsync).mockReturnValue(new Promise((resolve) => (handOver = resolve)));
  pictureFrom('library', jest.fn());
  await new Promise((resolve) => setTimeout(resolve));
  expect(heldWork.get()).toHaveLength(1);
  handOver({ canceled: true, assets: null });
  await new Promise((resolve) => setTimeout(resolve));
  expect(heldWork.get()).toEqual([]);
});
