import type { FilledConsentFormRecord } from '@/store/consentForms/types';

/** Shown from its file, drawn upon and sent as `base64`. */
export type FacePicture = { uri: string; base64: string };

type Addresses = { image?: string | null; canvas_image?: string | null };

type MapValues = {
  /** The picture under the drawing. Without one, the default face stands in. */
  fmOrgImage?: FacePicture;
  /** The background with all that was saved onto it. */
  fmOrgImageEdit?: FacePicture;
  fmOrgImageEditSaved: boolean;
  canvasText: string;
  /** A stroke or the note has changed. A new background alone does not count. */
  isMapUpdated: boolean;
  /** Whose map it is: that of the record, or a new one. */
  mapSource?: Addresses | 'drawn';
  /** The stored map, until its pictures are downloaded or a new drawing is saved. */
  awaitedMap?: Addresses;
};

export function mapValuesOf(stored?: FilledConsentFormRecord['facialMap']): MapValues {
  const { image, canvas_image, canvas_text } = stored ?? {};
  const storedMap = image || canvas_image ? { image, canvas_image } : undefined;
  return {
    fmOrgImage: undefined,
    fmOrgImageEdit: undefined,
    fmOrgImageEditSaved: false,
    canvasText: canvas_text ?? '',
    isMapUpdated: false,
    mapSource: storedMap,
    awaitedMap: storedMap,
  };
}

export function mapUploadOf({ fmOrgImage, fmOrgImageEdit, fmOrgImageEditSaved, canvasText, isMapUpdated }: MapValues) {
  const sent = (picture?: FacePicture) => (fmOrgImageEditSaved && picture?.base64) || '';
  return {
    mapdata: { image: sent(fmOrgImage), canvas_image: sent(fmOrgImageEdit), canvas_text: canvasText },
    facial_map_update: isMapUpdated ? 1 : 0,
  } as const;
}
