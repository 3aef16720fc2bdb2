import { CodeBoxes, Label, rule, useField, useForm } from '@/components/ui';
import { Color, Fonts, size } from '@/constants';
import { StepScreen } from './StepScreen';

/** The screen that asks for a mailed code. Any code that is not blank goes on: the server judges it. */
export function CodeStep({ onCode }: { onCode: (code: string) => void }) {
  const form = useForm({ code: '' });
  const [code, setCode, codeError] = useField(form, 'code');

  const submit = () => {
    if (form.passes([rule('code', 'code')], { clears: 'atNextCheck' })) onCode(code);
  };

  return (
    <StepScreen title="Verification" picture="mark-email-read" onSubmit={submit}>
      <Label align="center" color={Color.DARK_GREY} fontFamily={Fonts.SemiBold} fontSize={size(16, 26)}>
        Enter Verification Code
      </Label>
      <CodeBoxes value={code} onChange={setCode} error={codeError} />
    </StepScreen>
  );
}
