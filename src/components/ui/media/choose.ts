// Choosing pictures and files. `onPicked` is not called when the user cancels or the picker fails.
import { showMessage } from '@/constants';
import { pickFiles } from '@/platform/documents';
import type { PickedFile, Picture } from '@/platform/PickedFile';
import {
  encodePictures,
  lacksStorage,
  mayUseCamera,
  openPicker,
  type PickOptions,
  type PictureSource,
} from '@/platform/pictures';
import { showAlert } from '@/services/alerts';
import { holdScreen } from '@/services/hold';
import { logProblem } from '@/services/log';
import { onPickerTrip } from '@/services/pickerTrip';
import { askSource } from './SourceSheet';

export const FileType = { PDF: 'application/pdf', IMAGE: 'image/*', ANY: '*/*' } as const;

/** `onPicked` may give a promise, for what it has still to do before the picture is in the form. */
type One<Picked> = { onPicked: (picked: Picked) => unknown };
type Several<Picked> = { limit: number; onPicked: (picked: Picked[]) => unknown };
/** Media types; PDF alone when left out. */
type Types = { types?: string[] };

export type PictureChoice = One<Picture> & {
  title: string;
  /** It is shown in a circle, so the user crops it. */
  isRound?: boolean;
  /** With it, the user is first asked whether to remove or to update the picture. */
  onRemove?: () => void;
};

/**
 * Holds the screen from the opening of the picker until all is in the form. The picker takes its time to hand over
 * what was picked, and a form that is sent or left meanwhile would lose it.
 */
async function deliver<Picked>(picking: Promise<Picked[]>, onPicked: (picked: Picked[]) => unknown) {
  async function take() {
    const picked = await picking.catch((error) => void logProblem('A picker failed', error));
    if (picked?.length) await onPicked(picked);
  }
  await holdScreen(take());
}

function askToAllow(what: string) {
  showMessage('warn', '', `Please allow the use of ${what} in your device's settings.`);
  return [];
}

async function open(source: PictureSource, options: PickOptions) {
  if (source === 'camera' && !(await mayUseCamera())) return askToAllow('the camera');
  return onPickerTrip(() => openPicker(source, options)).catch((error: unknown) => {
    if (lacksStorage(error)) return askToAllow('the storage');
    throw error;
  });
}

const pickFrom = (source: PictureSource, { onPicked, ...options }: Several<Picture> & PickOptions) =>
  void deliver(open(source, options).then(encodePictures), onPicked);

/** From one of the two, without asking which. */
export const pictureFrom = (source: PictureSource, onPicked: One<Picture>['onPicked']) =>
  pickFrom(source, { limit: 1, onPicked: ([picture]) => onPicked(picture) });

/** From the camera or the library. */
export function choosePictures({ title, ...choice }: Several<Picture> & PickOptions & { title: string }) {
  const from = (source: PictureSource) => () => pickFrom(source, choice);
  askSource(title, [
    { text: 'Take Photo', icon: 'photo-camera', open: from('camera') },
    { text: 'Choose from Library', icon: 'photo-library', open: from('library') },
  ]);
}

export function choosePicture({ title, isRound, onPicked, onRemove }: PictureChoice) {
  const update = () => choosePictures({ title, isRound, limit: 1, onPicked: ([picture]) => onPicked(picture) });
  if (!onRemove) return update();
  showAlert('Profile Picure', 'Do you want to remove or update your profile picture?', [
    { text: 'Cancel' },
    { text: 'Remove', onPress: onRemove },
    { text: 'Update', onPress: update },
  ]);
}

/** From the system's document picker. */
export const chooseFiles = ({ types = [FileType.PDF], limit, onPicked }: Several<PickedFile> & Types) =>
  void deliver(
    onPickerTrip(() => pickFiles(types, limit)),
    onPicked,
  );

export const chooseFile = ({ types, onPicked }: One<PickedFile> & Types) =>
  chooseFiles({ types, limit: 1, onPicked: ([file]) => onPicked(file) });

/** A picture or a file. Both can be uploaded as they are; `'base64' in picked` tells a picture. */
export function chooseDocument({ types, onPicked }: One<Picture | PickedFile> & Types) {
  askSource('Select Document Type', [
    { text: 'Select Image', icon: 'image', open: () => choosePicture({ title: 'Select Image', onPicked }) },
    { text: 'Select File', icon: 'description', open: () => chooseFile({ types, onPicked }) },
  ]);
}
