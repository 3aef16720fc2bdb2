import { launchCameraAsync } from 'expo-image-picker';
import { DropDownHolder } from '@/services/banner';
import { choosePicture } from './choose';

jest.mock('expo-image-manipulator', () => ({}));
jest.mock('expo-image-picker', () => ({
  requestCameraPermissionsAsync: async () => ({ granted: false }),
  launchCameraAsync: jest.fn(),
}));
jest.mock('./SourceSheet', () => ({ askSource: (_title: string, [camera]: { open(): void }[]) => camera.open() }));

test('a refused camera says so', async () => {
  const banner = jest.spyOn(DropDownHolder, 'alert');
  choosePicture({ title: 'Select Image', onPicked: jest.fn() });
  await new Promise((resolve) => setTimeout(resolve));
  expect(banner).toHaveBeenCalledWith('warn', '', expect.stringContaining('camera'));
  expect(launchCameraAsync).not.toHaveBeenCalled();
});
