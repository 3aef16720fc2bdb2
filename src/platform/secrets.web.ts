// A browser has no secure store: each secret is kept in IndexedDB, encrypted with a key that cannot be exported.
import type * as Native from './secrets';

type Sealed = { key: CryptoKey; iv: Uint8Array<ArrayBuffer>; text: ArrayBuffer };

function transact<Result>(mode: IDBTransactionMode, ask: (secrets: IDBObjectStore) => IDBRequest<Result>) {
  return new Promise<Result>((resolve, reject) => {
    const opening = indexedDB.open('secrets');
    opening.onupgradeneeded = () => opening.result.createObjectStore('secrets');
    opening.onerror = () => reject(opening.error);
    opening.onsuccess = () => {
      const transaction = opening.result.transaction('secrets', mode);
      const request = ask(transaction.objectStore('secrets'));
      transaction.oncomplete = () => resolve(request.result);
      transaction.onabort = () => reject(transaction.error);
      opening.result.close();
    };
  });
}

export const getSecret: typeof Native.getSecret = async (name) => {
  const sealed = await transact<Sealed | undefined>('readonly', (secrets) => secrets.get(name));
  if (!sealed) return null;
  return new TextDecoder().decode(
    await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, sealed.key, sealed.text),
  );
};

export const setSecret: typeof Native.setSecret = async (name, value) => {
  const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const text = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(value));
  await transact('readwrite', (secrets) => secrets.put({ key, iv, text } satisfies Sealed, name));
};

export const removeSecret: typeof Native.removeSecret = (name) =>
  transact('readwrite', (secrets) => secrets.delete(name));
