import { useParams } from '@/navigation/hooks';
import { resetRoot } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, useSave } from '@/store';
import { CodeStep } from '../CodeStep';

export function VerifyEmailWithCode() {
  const { email } = useParams(Routes.VERIFY_EMAIL_CODE);
  const verify = useSave(Actions.emailVerifyCodedWatcher);

  return <CodeStep onCode={(code) => verify({ code, email }, () => resetRoot(Routes.AUTHENTICATED))} />;
}
