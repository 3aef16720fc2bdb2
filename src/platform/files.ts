// Files that only the app can read. They lie in its cache, so no permission is needed.
import { File, Paths } from 'expo-file-system';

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
