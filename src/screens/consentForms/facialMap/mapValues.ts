import type { FilledConsentFormRecord } from '@/store/consentForms/types';

/** Shown from its file, drawn upon and sent as `base64`. */
export type FacePicture = { uri: string; base64: string };

type MapValues = {
  /** The picture under the drawing. Without one, the default face stands in. */
  fmOrgImage?: FacePicture;
  /** The background with all that was saved onto it. */
  fmOrgImageEdit?: FacePicture;
  fmOrgImageEditSaved: boolean;
  canvasText: string;
  /** A stroke or the note has changed. A new background alone does not count. */
  isMapUpdated: boolean;
  /** The addresses of a stored map, until its pictures are downloaded or a new drawing is saved. */
  awaitedMap?: { image?: string | null; canvas_image?: string | null };
};

export const mapValuesOf = (stored?: FilledConsentFormRecord['facialMap']): MapValues => ({
  fmOrgImage: undefined,
  fmOrgImageEdit: undefined,
  fmOrgImageEditSaved: false,
  canvasText: stored?.canvas_text ?? '',
  isMapUpdated: false,
  awaitedMap: stored?.image || stored?.canvas_image ? stored : undefined,
});

export function mapUploadOf({ fmOrgImage, fmOrgImageEdit, fmOrgImageEditSaved, canvasText, isMapUpdated }: MapValues) {
  const sent = (picture?: FacePicture) => (fmOrgImageEditSaved && picture?.base64) || '';
  return {
    mapdata: { image: sent(fmOrgImage), canvas_image: sent(fmOrgImageEdit), canvas_text: canvasText },
    facial_map_update: isMapUpdated ? 1 : 0,
  } as const;
}
