import type { Failure } from '@/services/envelope';
import { Actions, useSave } from '@/store';
import type { UploadedImages } from '@/store/consentForms/types';
import { saveBodyOf, type Saving, uploadBodyOf } from './consentBodies';
import type { ConsentForm } from './consentValues';
import { announceClient } from './useConsentForm';

/**
 * A form is written in two requests: the record, then its pictures. A failure leaves all values as they are.
 * Before an upload with the facial map, wait for a stored one: it would go out as an empty one.
 */
export function useConsentSave(form: ConsentForm) {
  const sendRecord = useSave(Actions.saveConsentFormDetailsWatcher);
  const sendPictures = useSave(Actions.consentFormImageUploadWatcher);

  const saveConsentForm = (saving: Saving, onSaved: () => void, onFailed?: (failure: Failure) => void) =>
    sendRecord(
      saveBodyOf(saving, form.read()),
      ({ data }) => {
        const { clientId, elementId } = form.read();
        announceClient(clientId);
        // The server may keep an edited page as a new record. The wizard stays with the record of its first save.
        const keepsId = saving.kind === 'steps' && !!elementId;
        form.set({ elementId: keepsId ? elementId : (data.element?.elementId ?? elementId) });
        onSaved();
      },
      onFailed,
    );

  const uploadImages = (saving: Saving, onUploaded: (stored: UploadedImages) => void) =>
    sendPictures(uploadBodyOf(saving, form.read()), ({ data }) => onUploaded(data?.element ?? {}));

  return { saveConsentForm, uploadImages };
}
