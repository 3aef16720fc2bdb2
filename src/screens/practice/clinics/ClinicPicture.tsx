import { EditablePicture, type Form, useField } from '@/components/ui';
import { tellRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, useSave } from '@/store';
import { CLINIC_PICTURE } from '../ListPanel';
import type { ClinicValues } from './clinicValues';

/** A picked picture waits for the form's save. A stored one is removed on the server at once. */
export function ClinicPicture({ form }: { form: Form<ClinicValues> }) {
  const [picked, setPicked] = useField(form, 'picture');
  const [storedUrl, setStoredUrl] = useField(form, 'profilePictureUrl');
  const removeStored = useSave(Actions.clinicRemoveImageWatcher);
  const uri = picked?.uri ?? storedUrl;

  const remove = () => {
    if (picked) return setPicked(undefined);
    removeStored({ elementId: form.read().elementId }, (clinic) => {
      setStoredUrl(clinic.profilePictureUrl);
      tellRoute(Routes.CLINICS, { refreshList: true });
    });
  };

  return (
    <EditablePicture
      title="Select Picture"
      source={uri ? { uri } : CLINIC_PICTURE}
      onPicked={setPicked}
      onRemove={uri ? remove : undefined}
    />
  );
}
