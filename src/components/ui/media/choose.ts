// Choosing pictures and files. `onPicked` is not called when the user cancels or the picker fails.
import { showMessage } from '@/constants';
import { pickFiles } from '@/platform/documents';
import type { PickedFile, Picture } from '@/platform/PickedFile';
import { mayUseCamera, pickPictures, type PictureSource } from '@/platform/pictures';
import { showAlert } from '@/services/alerts';
import { logProblem } from '@/services/log';
import { askSource } from './SourceSheet';

export const FileType = { PDF: 'application/pdf', IMAGE: 'image/*', ANY: '*/*' } as const;

type One<Picked> = { onPicked: (picked: Picked) => void };
type Several<Picked> = { limit: number; onPicked: (picked: Picked[]) => void };
/** Media types; PDF alone when left out. */
type Types = { types?: string[] };

export type PictureChoice = One<Picture> & {
  title: string;
  /** With it, the user is first asked whether to remove or to update the picture. */
  onRemove?: () => void;
};

function deliver<Picked>(picking: Promise<Picked[]>, onPicked: (picked: Picked[]) => void) {
  picking.then(
    (picked) => picked.length > 0 && onPicked(picked),
    (error) => logProblem('A picker failed', error),
  );
}

async function pickFrom(source: PictureSource, limit: number) {
  if (source === 'library' || (await mayUseCamera())) return pickPictures(source, limit);
  showMessage('warn', '', "Please allow the use of the camera in your device's settings.");
  return [];
}

/** From one of the two, without asking which. */
export const pictureFrom = (source: PictureSource, onPicked: (picture: Picture) => void) =>
  deliver(pickFrom(source, 1), ([picture]) => onPicked(picture));

/** From the camera or the library. */
export function choosePictures({ title, limit, onPicked }: Several<Picture> & { title: string }) {
  const from = (source: PictureSource) => () => deliver(pickFrom(source, limit), onPicked);
  askSource(title, [
    { text: 'Take Photo', icon: 'photo-camera', open: from('camera') },
    { text: 'Choose from Library', icon: 'photo-library', open: from('library') },
  ]);
}

export function choosePicture({ title, onPicked, onRemove }: PictureChoice) {
  const update = () => choosePictures({ title, limit: 1, onPicked: ([picture]) => onPicked(picture) });
  if (!onRemove) return update();
  showAlert('Profile Picure', 'Do you want to remove or update your profile picture?', [
    { text: 'Cancel' },
    { text: 'Remove', onPress: onRemove },
    { text: 'Update', onPress: update },
  ]);
}

/** From the system's document picker. */
export const chooseFiles = ({ types = [FileType.PDF], limit, onPicked }: Several<PickedFile> & Types) =>
  deliver(pickFiles(types, limit), onPicked);

export const chooseFile = ({ types, onPicked }: One<PickedFile> & Types) =>
  chooseFiles({ types, limit: 1, onPicked: ([file]) => onPicked(file) });

/** A picture or a file. Both can be uploaded as they are; `'base64' in picked` tells a picture. */
export function chooseDocument({ types, onPicked }: One<Picture | PickedFile> & Types) {
  askSource('Select Document Type', [
    { text: 'Select Image', icon: 'image', open: () => choosePicture({ title: 'Select Image', onPicked }) },
    { text: 'Select File', icon: 'description', open: () => chooseFile({ types, onPicked }) },
  ]);
}
