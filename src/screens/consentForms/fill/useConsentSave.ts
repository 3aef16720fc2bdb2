import { showMessage } from '@/constants';
import { Actions, useSave } from '@/store';
import type { UploadedImages } from '@/store/consentForms/types';
import { type FacialMap, MAP_MISSING } from '../facialMap/useFacialMap';
import { saveBodyOf, type Saving, uploadBodyOf } from './consentBodies';
import type { ConsentForm } from './consentValues';
import { announceClient } from './useConsentForm';

/** A form is written in two requests: the record, then its pictures. A failure leaves all values as they are. */
export function useConsentSave(form: ConsentForm, map: FacialMap) {
  const sendRecord = useSave(Actions.saveConsentFormDetailsWatcher);
  const sendPictures = useSave(Actions.consentFormImageUploadWatcher);

  function saveConsentForm(saving: Saving, onSaved: () => void) {
    const save = () =>
      void sendRecord(saveBodyOf(saving, form.read()), ({ data }) => {
        announceClient(form.read().clientId);
        form.set({ elementId: form.read().elementId || data.element.elementId });
        onSaved();
      });

    // The upload that follows would send a stored map that has not arrived as an empty one.
    const sendsMap = saving.kind !== 'steps' || saving.formstep === 'step7';
    if (sendsMap) map.withStoredMap(save, () => showMessage('error', 'ERROR', `${MAP_MISSING} Please try again.`));
    else save();
  }

  const uploadImages = (saving: Saving, onUploaded: (stored: UploadedImages) => void) =>
    void sendPictures(uploadBodyOf(saving, form.read()), ({ data }) => onUploaded(data?.element ?? {}));

  return { saveConsentForm, uploadImages };
}
