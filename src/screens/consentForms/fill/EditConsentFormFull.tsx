/*
 * Opens a stored consent form on the shared page, to edit it or to make a duplicate of it. The
 * route's parameters choose the record and the mode, and leaving runs the opener's callback before
 * it goes back.
 */
import { useParams } from '@/navigation/hooks';
import { goBack } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import type { ParamsOf } from '@/navigation/types';
import { ConsentPage } from './ConsentPage';
import { useConsentForm } from './useConsentForm';

export function EditConsentFormFull() {
  const params = useParams(Routes.EDIT_CONSENT_FORM_FULL);
  // The route can be opened again for another form, which must inherit nothing.
  return <StoredForm key={`${params.elementId} ${!!params.duplicateElement}`} {...params} />;
}

function StoredForm({ elementId, duplicateElement, onGoBack }: ParamsOf<'EditConsentFormFull'>) {
  // For a duplicate `elementId` names the source, so it also goes to the save as `original`.
  const consent = useConsentForm('edit', { elementId, isDuplicate: duplicateElement });

  function leave() {
    onGoBack?.();
    goBack();
  }

  return (
    <ConsentPage
      consent={consent}
      saving={{ kind: 'edit', original: duplicateElement ? elementId : undefined }}
      onDone={leave}
    />
  );
}
