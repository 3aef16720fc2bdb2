/*
 * The request ends when the caller cancels or when 60 seconds pass without progress, and the blob
 * that arrives is then read as a data URL.
 */
import axios, { type AxiosProgressEvent } from 'axios';
import { isWebAddress } from './links';
import { endingOf } from './requestEnding';

type Options = { signal?: AbortSignal; onProgress?: (share: number) => void };

/** Fetches a document into memory, as Base64. It may lie on any host, so the token is not sent. */
export async function download(address: string | undefined, { signal, onProgress }: Options = {}) {
  if (!isWebAddress(address)) throw new Error('Not a web address');
  const ending = endingOf(signal);
  const onDownloadProgress = ({ progress }: AxiosProgressEvent) => {
    // A slow download may take any time as long as it keeps moving.
    ending.restart();
    onProgress?.(progress ?? 0);
  };
  const { data } = await axios
    .get<Blob>(address, { responseType: 'blob', signal: ending.signal, onDownloadProgress })
    .finally(ending.stop);
  return new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    // "data:application/pdf;base64,JVBE" gives "JVBE"; a result without that marker gives an empty
    // string.
    reader.onload = () => resolve(String(reader.result).split('base64,')[1] ?? '');
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(data);
  });
}
