import { ImageManipulator, type ImageRef, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { removeOriginals } from './files';
import type { Picture } from './PickedFile';

export type PictureSource = 'camera' | 'library';

const QUALITY = 0.75;

async function rewrite(uri: string, format: SaveFormat, compress: number) {
  const context = ImageManipulator.manipulate(uri);
  let image: ImageRef | undefined;
  try {
    image = await context.renderAsync();
    const { base64 = '', ...saved } = await image.saveAsync({ format, compress, base64: true });
    return { ...saved, base64 };
  } finally {
    image?.release();
    context.release();
  }
}

/** The picker's own quality setting does nothing in a browser, and it passes on formats that few can read. */
async function encode({ uri, fileName, mimeType }: ImagePickerAsset): Promise<Picture> {
  // As JPEG, the clear parts of a logo would turn black.
  const [format, ending] = mimeType === 'image/png' ? [SaveFormat.PNG, 'png'] : [SaveFormat.JPEG, 'jpg'];
  const stem = fileName?.replace(/\.\w+$/, '') || 'picture';
  return { ...(await rewrite(uri, format, QUALITY)), name: `${stem}.${ending}`, type: `image/${format}` };
}

/** A picture as a new JPEG file of the same size. */
export const asJpeg = (uri: string) => rewrite(uri, SaveFormat.JPEG, 0.7);

export const mayUseCamera = async () => (await requestCameraPermissionsAsync()).granted;

/** Up to Android 9, taking a photograph also needs the storage, for which the picker asks by itself. */
export const lacksStorage = (error: unknown) =>
  error instanceof Error && 'code' in error && error.code === 'ERR_USER_REJECTED_PERMISSIONS';

/** `isRound` is for a picture that is shown in a circle: it is cropped to a square, on a phone. All others come whole. */
export type PickOptions = { limit?: number; isRound?: boolean };

/** Gives none when the user cancels. */
export async function openPicker(source: PictureSource, { limit = 1, isRound }: PickOptions = {}) {
  const launch = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  const isSeveral = source === 'library' && limit > 1;
  const { assets } = await launch(
    isSeveral
      ? { allowsMultipleSelection: true, selectionLimit: limit }
      : // Without a shape, the cropper would start a tenth inside each edge.
        { allowsEditing: isRound, aspect: [1, 1] },
  );
  return (assets ?? []).slice(0, limit);
}

/** Takes a second or more for each. One at a time: a decoded photograph takes some 50 MB. */
export async function encodePictures(assets: ImagePickerAsset[]): Promise<Picture[]> {
  const pictures: Picture[] = [];
  try {
    for (const asset of assets) pictures.push(await encode(asset));
  } finally {
    await removeOriginals().catch(() => {});
  }
  return pictures;
}
