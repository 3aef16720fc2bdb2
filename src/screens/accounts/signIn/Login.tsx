import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBox, EmailInput, PasswordInput, useField, useForm } from '@/components/ui';
import { isOn } from '@/constants';
import { openRoute, resetRoot } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { deviceName, PLATFORM_NAME } from '@/platform/device';
import { askPermission } from '@/platform/push';
import { logProblem } from '@/services/log';
import { Actions, useSave, useStore } from '@/store';
import { recallSignIn } from '@/store/accounts/rememberMe';
import { loginChecks } from '../accountChecks';
import { WelcomeScreen, WhiteLink } from './WelcomeScreen';
import { WHITE_BOX, WHITE_FIELD, WHITE_TEXT } from './whiteLook';

export function Login() {
  const fcmToken = useStore((state) => state.generalReducer.fcmToken);
  const form = useForm({ email: '', password: '', remembered: '', isRememberMe: false });
  const [isRememberMe, setRememberMe] = useField(form, 'isRememberMe');
  const [remembered] = useField(form, 'remembered');
  const signIn = useSave(Actions.authWatcher);

  useEffect(() => {
    askPermission().catch((error) => logProblem('The push permission could not be asked for', error));
    const untouched = form.read();
    void recallSignIn().then((last) => {
      // A slow secure store must not overwrite what is being typed.
      if (form.read() === untouched) form.set({ ...last, remembered: last.password });
    });
  }, [form]);

  const submit = () => {
    if (!form.passes(loginChecks, { clears: 'atNextCheck' })) return;
    const { email, password, isRememberMe } = form.read();
    signIn(
      { email, password, isRememberMe, 'device-token': fcmToken, os: PLATFORM_NAME, device_name: deviceName() },
      () => resetRoot(Routes.AUTHENTICATED),
      ({ data }) => isOn(data?.user_email_unverified) && openRoute(Routes.VERIFY_EMAIL_CODE, { email }),
    );
  };

  return (
    <WelcomeScreen
      heading="Welcome Back"
      action="SIGN IN"
      onSubmit={submit}
      other={{ question: "Don't have an account?", link: 'Register', onPress: () => openRoute(Routes.REGISTER) }}
    >
      <EmailInput {...WHITE_FIELD} form={form} name="email" label="Email" autoComplete="email" next="password" />
      <PasswordInput
        {...WHITE_FIELD}
        form={form}
        name="password"
        label="Password"
        remembered={remembered}
        onSubmitEditing={submit}
      />
      <View style={styles.row}>
        <CheckBox
          {...WHITE_BOX}
          rightText="Remember Me"
          rightTextStyle={WHITE_TEXT}
          isChecked={isRememberMe}
          onClick={() => setRememberMe(!isRememberMe)}
        />
        <WhiteLink onPress={() => openRoute(Routes.FORGET_PASSWORD)}>Forgot Password?</WhiteLink>
      </View>
    </WelcomeScreen>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' } });
