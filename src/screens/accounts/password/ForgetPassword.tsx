/*
 * Starts the reset of a forgotten password: it checks the email address, asks for a code to be
 * sent and opens the step where the code is typed.
 */
import { EmailInput, rule, useForm } from '@/components/ui';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, useSave } from '@/store';
import { StepScreen } from '../StepScreen';

export function ForgetPassword() {
  const form = useForm({ email: '' });
  const askForCode = useSave(Actions.forgotPasswordWatcher);

  const submit = () => {
    if (!form.passes([rule('email', 'email')], { clears: 'atNextCheck' })) return;
    const { email } = form.read();
    // The address travels on as a route parameter, because the later steps need it for their own
    // requests and do not ask again.
    askForCode({ email }, () => openRoute(Routes.VERIFY_FORGET_PASSWORD_CODE, { email }));
  };

  return (
    <StepScreen title="Forgot Password" picture="lock-reset" onSubmit={submit}>
      <EmailInput
        form={form}
        name="email"
        caption="Email Address"
        placeholder="Enter your email address"
        autoComplete="email"
      />
    </StepScreen>
  );
}
