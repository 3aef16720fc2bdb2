// Pictures of faces stay on the device only while a screen shows them. `FACIALIMAGES` lists them, so that those
// of a run that was cut short can be found again.
import { StorageKey } from '@/constants/Constants';
import { removeFile, writeFile } from '@/platform/files';
import { storage } from '@/platform/storage';

const inUse = new Set<string>();
let count = 0;
let tidying = Promise.resolve();

/** Deletes the listed files that no screen uses, and lists those in use. One run at a time, and failures pass. */
export function tidyFacialFiles(...dropped: string[]) {
  const tidy = async () => {
    const listed: string[] = JSON.parse((await storage.getItem(StorageKey.FACIALIMAGES)) ?? '[]');
    const unused = [...new Set([...listed, ...dropped])].filter((uri) => !inUse.has(uri));
    await Promise.allSettled(unused.map(async (uri) => removeFile(uri)));
  };
  const list = () => storage.setItem(StorageKey.FACIALIMAGES, JSON.stringify([...inUse]));
  tidying = tidying
    .then(tidy)
    .then(list, list)
    .catch(() => {});
  return tidying;
}

/** The files of one screen. Each has its own, as one form can lie open above another. */
export function facialFiles() {
  const own: string[] = [];
  let isOpen = true;

  function release() {
    own.forEach((uri) => inUse.delete(uri));
    void tidyFacialFiles(...own.splice(0));
  }

  function adopt(uri: string) {
    own.push(uri);
    inUse.add(uri);
    // A download may end after its screen has gone.
    if (isOpen) void tidyFacialFiles();
    else release();
    return uri;
  }

  return {
    adopt,
    /** Writes a picture, and gives it with its address. */
    keep: (base64: string, ending: 'jpg' | 'png' = 'jpg') => ({
      base64,
      uri: adopt(writeFile(`image_${Date.now()}_${++count}.${ending}`, base64)),
    }),
    /** An effect: clears what an earlier run left, and deletes this screen's files as it goes. */
    whileShown() {
      isOpen = true;
      void tidyFacialFiles();
      return () => {
        isOpen = false;
        release();
      };
    },
  };
}
