/*
 * Takes the code that was emailed, has it verified for the address from the previous step, and
 * then passes both on to the screen that sets the new password.
 */
import { useParams } from '@/navigation/hooks';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, useSave } from '@/store';
import { CodeStep } from '../CodeStep';

export function VerifyForgetPasswordWithCode() {
  const { email } = useParams(Routes.VERIFY_FORGET_PASSWORD_CODE);
  const verify = useSave(Actions.forgotPassworVerifyCodedWatcher);

  const submit = (code: string) =>
    verify({ code, email }, () => openRoute(Routes.FORGET_PASSWORD_WITH_CODE, { code, email }));

  return <CodeStep onCode={submit} />;
}
