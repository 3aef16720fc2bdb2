import { Color, Fonts, size } from '@/constants';
import { Label } from '../basics/Label';

/** Whether a field is marked: an empty message does so too, as its text shows in the banner. */
export const isWrong = (error?: string | null) => typeof error === 'string';

/** The line under a field that says what is wrong. Screen readers announce it. */
export function FieldError({ error, color = Color.RED }: { error?: string | null; color?: string }) {
  if (!error) return null;
  return (
    <Label
      role="alert"
      aria-live="polite"
      color={color}
      fontFamily={Fonts.Medium}
      fontSize={size(12, 18)}
      mt={4}
      ml={12}
    >
      {error}
    </Label>
  );
}
