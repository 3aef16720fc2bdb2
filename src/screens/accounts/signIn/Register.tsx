import { StyleSheet, View } from 'react-native';
import {
  CheckBox,
  EmailInput,
  FieldError,
  type Form,
  FormInput,
  Label,
  PasswordInput,
  useField,
  useForm,
} from '@/components/ui';
import { Color, size } from '@/constants';
import { SitePage } from '@/constants/config';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { PLATFORM_NAME } from '@/platform/device';
import { openOutside } from '@/services/links';
import { Actions, useSave } from '@/store';
import { passesWithStrongPassword, registerChecks, type Registration } from '../accountChecks';
import { WelcomeScreen } from './WelcomeScreen';
import { WHITE_BOX, WHITE_FIELD } from './whiteLook';

/** The server expects these, though the form does not ask for them. */
const UNASKED = { dob: '', user_country: '', user_country_code: '', phone_no_country: '' } as const;

export function Register() {
  const form = useForm<Registration>({ fname: '', lname: '', email: '', password: '', agreeTermsAndConditions: false });
  const register = useSave(Actions.registerWatcher);

  const submit = () => {
    if (!passesWithStrongPassword(form, registerChecks)) return;
    const { fname, lname, email, password } = form.read();
    const verify = () => openRoute(Routes.VERIFY_EMAIL_CODE, { email });
    register({ ...UNASKED, fname, lname, email, password, os: PLATFORM_NAME }, verify, ({ data }) => {
      if (data?.email_exists) verify();
    });
  };

  const field = { ...WHITE_FIELD, form };
  return (
    <WelcomeScreen
      action="JOIN"
      onSubmit={submit}
      other={{ question: 'Do you have an account?', link: 'Sign In', onPress: () => openRoute(Routes.LOGIN) }}
    >
      <View style={styles.names}>
        <FormInput {...field} name="fname" label="First Name" next="lname" inputStyle={styles.fill} />
        <FormInput {...field} name="lname" label="Last Name" next="email" inputStyle={styles.fill} />
      </View>
      <EmailInput {...field} name="email" label="Email" autoComplete="email" next="password" />
      <PasswordInput {...field} name="password" label="Password" autoComplete="new-password" />
      <Terms form={form} />
    </WelcomeScreen>
  );
}

function Terms({ form }: { form: Form<Registration> }) {
  const [agrees, setAgrees, error] = useField(form, 'agreeTermsAndConditions');
  const link = (name: string, address: string) => (
    <Label style={styles.terms} onPress={() => void openOutside(address)}>
      {name}
    </Label>
  );

  return (
    <View>
      <CheckBox
        {...WHITE_BOX}
        isChecked={agrees}
        onClick={() => setAgrees(!agrees)}
        rightTextView={
          <Label ml={10} style={[styles.terms, styles.fill]}>
            Agree to {link('Terms and Conditions', SitePage.TERMS)} and {link('Privacy Terms', SitePage.PRIVACY)}
          </Label>
        }
      />
      <FieldError error={error} color={Color.ERROR_ON_PRIMARY} />
    </View>
  );
}

const styles = StyleSheet.create({
  names: { flexDirection: 'row', gap: size(12, 22) },
  fill: { flex: 1 },
  terms: { color: Color.WHITE, fontSize: size(13, 22) },
});
