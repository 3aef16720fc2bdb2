import { outdateHub } from '@/components/clients/outdateHub';
import { API } from '@/constants';
import { showAlert } from '@/services/alerts';
import type { Failure } from '@/services/envelope';
import { Actions, useSave } from '@/store';
import type { UploadedImages } from '@/store/consentForms/types';
import { saveBodyOf, type Saving, uploadBodyOf } from './consentBodies';
import { picturesOf, recordOf } from './consentMerge';
import type { ConsentForm, ConsentValues } from './consentValues';

/** The session can end between the two requests, and the form on show with it. So the sign-in page names the record. */
function nameIncomplete({ clientName }: ConsentValues, { kind }: Failure) {
  // By now somebody else may have signed in.
  if (kind !== 'signedOut' || API.getUserToken()) return;
  showAlert(
    '',
    `You were signed out while the consent form of ${clientName || 'your client'} was being saved. It may be missing, or lack its signatures and photographs. Please check once you have signed in.`,
  );
}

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
        const { elementId } = form.read();
        outdateHub();
        // The server may keep an edited page as a new record. The wizard stays with the record of its first save.
        const keepsId = saving.kind === 'steps' && !!elementId;
        form.set({ elementId: keepsId ? elementId : (data.element?.elementId ?? elementId) });
        form.noteSaved(recordOf(form.read(), saving.kind === 'edit'));
        onSaved();
      },
      (failure) => {
        nameIncomplete(form.read(), failure);
        onFailed?.(failure);
      },
    );

  function uploadImages(saving: Saving, onUploaded: (stored: UploadedImages) => void) {
    form.noteSent();
    sendPictures(
      uploadBodyOf(saving, form.read()),
      ({ data }) => {
        if (saving.kind === 'steps') form.noteSaved(picturesOf(form.read(), saving.formstep));
        onUploaded(data?.element ?? {});
      },
      (failure) => nameIncomplete(form.read(), failure),
    );
  }

  return { saveConsentForm, uploadImages };
}
