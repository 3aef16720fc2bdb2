// Files that only the app can read. They lie in its cache, so no permission is needed.
import { Directory, File, Paths } from 'expo-file-system';

/** Gives the new file's address. */
export function writeFile(name: string, base64: string) {
  const file = new File(Paths.cache, name);
  file.write(base64, { encoding: 'base64' });
  return file.uri;
}

export function removeFile(uri: string) {
  const file = new File(uri);
  if (file.exists) file.delete();
}

async function empty(folders: string[]) {
  const found = folders.map((name) => new Directory(Paths.cache, name)).filter((folder) => folder.exists);
  found.flatMap((folder) => folder.list()).forEach((entry) => entry.delete());
}

/** What the picture picker and its cropper leave. Once a picture is encoded, nothing needs them. */
export const removeOriginals = () => empty(['ImagePicker']);

/** All that was picked, also the encoded pictures, which a form shows and uploads. */
export const removePicked = () => empty(['ImagePicker', 'ImageManipulator', 'DocumentPicker']);

/** Also the pictures and documents that Android has fetched. The rest of the cache stays: the app's fonts lie there. */
export const removeCopies = () => removePicked().then(() => empty(['image_cache', 'http-cache']));
