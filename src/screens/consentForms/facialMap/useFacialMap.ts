import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useField } from '@/components/ui';
import { SitePage } from '@/constants/config';
import { download } from '@/services/download';
import { facialFiles } from '@/services/facialFiles';
import { Actions, dispatch } from '@/store';
import type { ConsentForm } from '../fill/consentValues';
import type { FacePicture } from './mapValues';

/** The files and downloads of a form's facial map. */
export function useFacialMap(form: ConsentForm) {
  const [files] = useState(facialFiles);
  const [defaultImage, setDefaultImage] = useState<FacePicture>();
  const downloading = useRef<Promise<boolean>>(undefined);
  useEffect(() => files.whileShown(), [files]);

  function doDownloadDefImage() {
    if (defaultImage) return;
    download(SitePage.DEFAULT_FACE)
      .then((base64) => setDefaultImage(files.keep(base64, 'png')))
      // The canvas is blank then, and asks again when it opens.
      .catch(() => {});
  }

  /** Tells whether the stored map, if there is one, is in the form now. */
  function doDownloadImages() {
    const stored = form.read().awaitedMap;
    if (!stored) return Promise.resolve(true);
    const fetch = async (address?: string | null) => (address ? files.keep(await download(address)) : undefined);
    if (downloading.current) return downloading.current;
    downloading.current = Promise.all([fetch(stored.image), fetch(stored.canvas_image)])
      .then(([fmOrgImage, drawn]) => {
        // The record may have been loaded again meanwhile.
        if (form.read().awaitedMap !== stored) return false;
        form.set({
          fmOrgImage,
          fmOrgImageEdit: drawn,
          fmOrgImageEditSaved: !!drawn,
          isMapUpdated: false,
          awaitedMap: undefined,
        });
        return true;
      })
      .catch(() => false)
      .finally(() => (downloading.current = undefined));
    return downloading.current;
  }

  /** Finishes or retries the download of a stored map behind the loading overlay, and goes on only with the map. */
  function withStoredMap(goOn: () => void, onMissing: () => void) {
    if (!form.read().awaitedMap) return goOn();
    dispatch(Actions.setScreenLoaderStart());
    void doDownloadImages().then((isThere) => {
      dispatch(Actions.setScreenLoaderFinish());
      if (isThere) goOn();
      else onMissing();
    });
  }

  const [awaitedMap] = useField(form, 'awaitedMap');
  const downloadDefault = useEffectEvent(doDownloadDefImage);
  const downloadStored = useEffectEvent(() => void doDownloadImages());
  useEffect(() => downloadDefault(), []);
  useEffect(() => downloadStored(), [awaitedMap]);

  return { files, defaultImage, doDownloadDefImage, withStoredMap };
}

export type FacialMap = ReturnType<typeof useFacialMap>;

export const MAP_MISSING = 'The stored facial map could not be loaded.';
