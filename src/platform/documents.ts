import { getDocumentAsync } from 'expo-document-picker';
import type { PickedFile } from './PickedFile';

/** `types` are media types, such as "image/*". Gives none when the user cancels. */
export async function pickFiles(types: string[], limit = 1): Promise<PickedFile[]> {
  const { assets } = await getDocumentAsync({ type: types, multiple: limit > 1, base64: false });
  return (assets ?? [])
    .slice(0, limit)
    .map(({ uri, name, mimeType }) => ({ uri, name, type: mimeType || 'application/octet-stream' }));
}
