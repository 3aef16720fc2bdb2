/*
 * Lets a signed-in user replace the password by giving the old one and typing the new one twice.
 * Submitting checks the form first, then sends the request, and leaves the screen through the
 * callback of that request.
 */
import { PasswordInput, useForm } from '@/components/ui';
import { goBack } from '@/navigation/openRoute';
import { Actions, useSave } from '@/store';
import { changePasswordChecks, passesWithStrongPassword } from '../accountChecks';
import { StepScreen } from '../StepScreen';
import { NewPasswordFields } from './NewPasswordFields';

export function ChangePassword() {
  const form = useForm({ oldPassword: '', password: '', confirmPassword: '' });
  const change = useSave(Actions.changePasswordWatcher);

  const resetPassword = () => {
    if (!passesWithStrongPassword(form, changePasswordChecks, { clears: 'atNextCheck' })) return;
    const { password, oldPassword } = form.read();
    // `confirmPassword` serves the checks and is not sent. `goBack` is passed, not called, so the
    // screen stays until the save calls it.
    change({ password, 'old-password': oldPassword }, goBack);
  };

  return (
    <StepScreen picture="lock-reset" action="Update" onSubmit={resetPassword}>
      <PasswordInput form={form} name="oldPassword" label="Old Password" next="password" />
      <NewPasswordFields
        form={form}
        password={{ label: 'New password' }}
        confirmation={{ label: 'Confirm Password' }}
      />
    </StepScreen>
  );
}
