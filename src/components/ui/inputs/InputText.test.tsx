import { render, screen } from '@testing-library/react-native';
import { InputText } from './InputText';

test("a filled field keeps its name as a hint, which TalkBack reads after the field's text", () => {
  render(<InputText label="City" value="Leeds" />);
  expect(screen.getByDisplayValue('Leeds')).toHaveProp('placeholder', 'City');
});
