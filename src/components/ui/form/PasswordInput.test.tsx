import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createForm, type Form } from './form';
import { PasswordInput } from './PasswordInput';
import { useField } from './useForm';

type Values = { password: string; remembered: string };

function Field({ form }: { form: Form<Values> }) {
  const [remembered] = useField(form, 'remembered');
  return <PasswordInput form={form} name="password" label="Password" remembered={remembered} />;
}

test('a password that is filled in late stays hidden, although the eye was tapped, and gives way as a whole', async () => {
  const form = createForm({ password: '', remembered: '' });
  render(<Field form={form} />);
  // The icon's font loads.
  await act(async () => {});
  const input = () => screen.getByLabelText('Password');
  fireEvent.press(screen.getByLabelText('Show Password'));
  expect(input().props.secureTextEntry).toBe(false);
  fireEvent(input(), 'focus');
  act(() => form.set({ password: 'Sesame!1', remembered: 'Sesame!1' }));
  expect(input().props).toMatchObject({ value: '', secureTextEntry: true });
  fireEvent(input(), 'blur');
  expect(input().props).toMatchObject({ value: 'Sesame!1', secureTextEntry: true });
  expect(screen.queryByLabelText(/^(Show|Hide)/)).toBeNull();

  // A password manager fills it without a focus.
  fireEvent.changeText(input(), 'Sesame!2');
  expect(input().props.value).toBe('Sesame!2');
  expect(form.read().password).toBe('Sesame!2');
  fireEvent.changeText(input(), '');
  expect(form.read().password).toBe('Sesame!1');
  expect(input().props.secureTextEntry).toBe(true);
});
