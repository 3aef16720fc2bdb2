/*
 * Finishes the reset of a forgotten password by sending the new one along with the email address
 * and code handed over by the previous step. Neither is shown or editable here.
 */
import { useForm } from '@/components/ui';
import { useParams } from '@/navigation/hooks';
import { resetRoot } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, useSave } from '@/store';
import { newPasswordChecks, passesWithStrongPassword } from '../accountChecks';
import { StepScreen } from '../StepScreen';
import { NewPasswordFields } from './NewPasswordFields';

export function ForgetPasswordWithCode() {
  const { email, code } = useParams(Routes.FORGET_PASSWORD_WITH_CODE);
  const form = useForm({ password: '', confirmPassword: '' });
  const reset = useSave(Actions.forgotPasswordWithCodeWatcher);

  const submit = () => {
    if (!passesWithStrongPassword(form, newPasswordChecks, { clears: 'atNextCheck' })) return;
    // The code goes out again with the password, so the request carries what identifies the reset.
    // `resetRoot` then leads to the signed-out part of the app, where the user can sign in with
    // the new password.
    reset({ password: form.read().password, email, code }, () => resetRoot(Routes.NOT_AUTHENTICATED));
  };

  return (
    <StepScreen title="Forgot Password" picture="lock-reset" onSubmit={submit}>
      <NewPasswordFields
        form={form}
        password={{ caption: 'New Password', placeholder: 'New Password' }}
        confirmation={{ caption: 'Confirm Password', placeholder: 'Confirm Password' }}
      />
    </StepScreen>
  );
}
