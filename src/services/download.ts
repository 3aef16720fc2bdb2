import axios from 'axios';
import { isWebAddress } from './links';

type Options = { signal?: AbortSignal; onProgress?: (share: number) => void };

/** Fetches a document into memory, as Base64. It may lie on any host, so the token is not sent. */
export async function download(address: string | undefined, { signal, onProgress }: Options = {}) {
  if (!isWebAddress(address)) throw new Error('Not a web address');
  const { data } = await axios.get<Blob>(address, {
    responseType: 'blob',
    timeout: 60_000,
    signal,
    onDownloadProgress: ({ progress }) => onProgress?.(progress ?? 0),
  });
  return new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).split('base64,')[1] ?? '');
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(data);
  });
}
