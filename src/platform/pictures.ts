import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import type { Picture } from './PickedFile';

export type PictureSource = 'camera' | 'library';

const QUALITY = 0.75;

/** The picker's own quality setting does nothing in a browser, and it passes on formats that few can read. */
async function encode({ uri, fileName, mimeType }: ImagePickerAsset): Promise<Picture> {
  // As JPEG, the clear parts of a logo would turn black.
  const [format, ending] = mimeType === 'image/png' ? [SaveFormat.PNG, 'png'] : [SaveFormat.JPEG, 'jpg'];
  const image = await ImageManipulator.manipulate(uri).renderAsync();
  const { base64 = '', ...saved } = await image.saveAsync({ format, compress: QUALITY, base64: true });
  image.release();
  const stem = fileName?.replace(/\.\w+$/, '') || 'picture';
  return { ...saved, base64, name: `${stem}.${ending}`, type: `image/${format}` };
}

/** Gives none when the user cancels or refuses the camera. Only a single picture can be cropped, and only on a phone. */
export async function pickPictures(source: PictureSource, limit = 1): Promise<Picture[]> {
  if (source === 'camera' && !(await requestCameraPermissionsAsync()).granted) return [];
  const launch = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  const isSeveral = source === 'library' && limit > 1;
  const { assets } = await launch(
    isSeveral ? { allowsMultipleSelection: true, selectionLimit: limit } : { allowsEditing: true },
  );
  return Promise.all((assets ?? []).slice(0, limit).map(encode));
}
