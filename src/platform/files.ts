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

/** Where the pickers leave their copies, and where Android keeps the pictures and documents that it has fetched. */
const COPIES = ['ImagePicker', 'ImageManipulator', 'DocumentPicker', 'image_cache', 'http-cache'];

/** The rest of the cache stays: the app's own fonts lie there. */
export async function removeCopies() {
  const folders = COPIES.map((name) => new Directory(Paths.cache, name));
  await Promise.all(folders.map(async (folder) => folder.exists && folder.list().forEach((entry) => entry.delete())));
}
