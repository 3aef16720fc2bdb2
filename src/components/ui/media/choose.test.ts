import { launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { DropDownHolder } from '@/services/banner';
import { heldWork } from '@/services/hold';
import { choosePicture, pictureFrom } from './choose';

jest.mock('expo-image-manipulator', () => ({}));
jest.mock('expo-image-picker', () => ({
  requestCameraPermissionsAsync: jest.fn(async () => ({ granted: false })),
  launchCameraAsync: jest.fn(),
  launchImageLibraryAsync: jest.fn(),
}));
jest.mock('./SourceSheet', () => ({ askSource: (_title: string, [camera]: { open(): void }[]) => camera.open() }));

test('a refused camera says so, and so does the storage that old phones need for it', async () => {
  const banner = jest.spyOn(DropDownHolder, 'alert');
  choosePicture({ title: 'Select Image', onPicked: jest.fn() });
  await new Promise((resolve) => setTimeout(resolve));
  expect(banner).toHaveBeenLastCalledWith('warn', '', expect.stringContaining('camera'));
  expect(launchCameraAsync).not.toHaveBeenCalled();

  jest.mocked(requestCameraPermissionsAsync).mockResolvedValueOnce({ granted: true } as never);
  const refusal = Object.assign(new Error(), { code: 'ERR_USER_REJECTED_PERMISSIONS' });
  jest.mocked(launchCameraAsync).mockRejectedValueOnce(refusal);
  choosePicture({ title: 'Select Image', onPicked: jest.fn() });
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(banner).toHaveBeenLastCalledWith('warn', '', expect.stringContaining('storage'));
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
