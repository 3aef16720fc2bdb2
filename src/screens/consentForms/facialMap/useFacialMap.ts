/*
 * Fetches the default face and a form's stored facial map, and guards the opening of the editor.
 * Both downloads start on mount, and a new awaitedMap in the form starts one for the stored map.
 * Opening waits for the stored map, because a drawing saved without it would replace it. The
 * results go two ways: the default face into state here, the stored pictures into the form.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useField } from '@/components/ui';
import { SitePage } from '@/constants/config';
import { showAlert } from '@/services/alerts';
import { download } from '@/services/download';
import { facialFiles } from '@/services/facialFiles';
import { holdScreen } from '@/services/hold';
import type { ConsentForm } from '../fill/consentValues';
import type { FacePicture } from './mapValues';

const MAP_MISSING = 'The stored facial map could not be loaded.';

/** The files and downloads of a form's facial map, and whether its editor is open. */
export function useFacialMap(form: ConsentForm) {
  const [files] = useState(facialFiles);
  const [defaultFace, setDefaultFace] = useState<FacePicture | 'loading' | 'missing'>('loading');
  const [isOpen, setOpen] = useState(false);
  // The running download, shared by the effect and withStoredMap, so opening the map early waits
  // for it instead of fetching twice. It is emptied at the end, which makes a retry possible.
  const downloading = useRef<Promise<boolean>>(undefined);
  useEffect(() => files.whileShown(), [files]);

  const doDownloadDefImage = () =>
    void download(SitePage.DEFAULT_FACE)
      .then((base64) => setDefaultFace(files.keep(base64, 'png')))
      .catch(() => setDefaultFace('missing'));

  /** Tells whether the stored map, if there is one, is in the form now. */
  function doDownloadImages() {
    const stored = form.read().awaitedMap;
    if (!stored) return Promise.resolve(true);
    // A map may have just one of its two pictures, and the absent one becomes undefined. If either
    // download fails, Promise.all rejects and neither reaches the form.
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
          awaitedMap: undefined,
        });
        return true;
      })
      .catch(() => false)
      .finally(() => (downloading.current = undefined));
    return downloading.current;
  }

  // Also gives a default face that failed to load another chance at each opening.
  function show() {
    setOpen(true);
    if (defaultFace !== 'missing') return;
    setDefaultFace('loading');
    doDownloadDefImage();
  }

  /** Finishes or retries the download of a stored map, and goes on only with the map: without it, it would be lost. */
  function withStoredMap(goOn: () => void) {
    if (!form.read().awaitedMap) return goOn();
    // `Start a new map` leaves awaitedMap in place, so the stored map is given up only when a new
    // drawing is saved.
    const askWhatNow = () =>
      showAlert('Warning', MAP_MISSING, [
        { text: 'Cancel' },
        { text: 'Try again', onPress: () => withStoredMap(goOn) },
        { text: 'Start a new map', onPress: show },
      ]);
    void holdScreen(doDownloadImages().then((isThere) => (isThere ? goOn() : askWhatNow())));
  }

  const [awaitedMap] = useField(form, 'awaitedMap');
  // Effect events always call the latest function without being dependencies, so the effects below
  // run on mount and on a new awaitedMap, not on every render.
  const downloadDefault = useEffectEvent(doDownloadDefImage);
  const downloadStored = useEffectEvent(() => void doDownloadImages());
  useEffect(() => downloadDefault(), []);
  useEffect(() => downloadStored(), [awaitedMap]);

  return {
    files,
    defaultImage: typeof defaultFace === 'object' ? defaultFace : undefined,
    isFaceLoading: defaultFace === 'loading',
    withStoredMap,
    isOpen,
    open: () => withStoredMap(show),
    close: () => setOpen(false),
  };
}

export type FacialMap = ReturnType<typeof useFacialMap>;
