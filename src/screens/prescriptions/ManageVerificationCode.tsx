import { type Check, Emblem, FormInput, FormPage, Label, Screen, useForm } from '@/components/ui';
import { Color, size } from '@/constants';
import { goBack } from '@/navigation/openRoute';
import { Actions, dispatch, useSave, useUser } from '@/store';

const NO_CODES = { oldVerificationCode: '', verificationCode: '', confirmVerificationCode: '' };

const CODE_FIELD = { secureTextEntry: true, keyboardType: 'number-pad', maxLength: 4, accepts: /^\d*$/ } as const;

const checksOf = (hasCode: boolean): Check<typeof NO_CODES>[] => [
  {
    field: 'oldVerificationCode',
    when: (it) => hasCode && !it.oldVerificationCode,
    message: 'Please enter your existing verification code.',
  },
  { field: 'verificationCode', when: (it) => !it.verificationCode, message: 'Please enter verification code.' },
  {
    field: 'verificationCode',
    when: (it) => /\D/.test(it.verificationCode),
    message: 'Verification code should only have numbers.',
  },
  {
    field: 'verificationCode',
    when: (it) => it.verificationCode.length !== 4,
    message: 'Verification code should be exactly 4 digits long.',
  },
  {
    field: 'confirmVerificationCode',
    when: (it) => it.confirmVerificationCode !== it.verificationCode,
    message: "Confirm Verification Code doesn't match with your New Verification Code!",
  },
];

export function ManageVerificationCode() {
  const hasCode = !!useUser()?.usr_verification_code;
  const form = useForm(NO_CODES);
  const change = useSave(Actions.changeVerificationCodeWatcher);

  function updateVerificationCode() {
    if (!form.passes(checksOf(hasCode), { banner: 'Validation' })) return;
    const { verificationCode, oldVerificationCode } = form.read();
    change({ 'verification-code': verificationCode, 'existing-verification-code': oldVerificationCode }, () => {
      dispatch(Actions.getProfileWatcher({}));
      goBack();
    });
  }

  return (
    <Screen scrolls>
      <FormPage top={<Emblem picture="password" />} action="Save" onSubmit={updateVerificationCode}>
        <Label align="center" color={Color.DARK_GREY} fontSize={size(15, 24)}>
          You can only add 4 numbers as verification code.
        </Label>
        {hasCode && (
          <FormInput
            {...CODE_FIELD}
            form={form}
            name="oldVerificationCode"
            label="Existing Verification Code"
            next="verificationCode"
          />
        )}
        <FormInput
          {...CODE_FIELD}
          form={form}
          name="verificationCode"
          label="New Verification Code"
          next="confirmVerificationCode"
        />
        <FormInput {...CODE_FIELD} form={form} name="confirmVerificationCode" label="Confirm Verification Code" />
      </FormPage>
    </Screen>
  );
}
