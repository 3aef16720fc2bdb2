import { fireEvent, render, screen } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import { CodeBoxes } from './CodeBoxes';

test.each([
  ['selected', undefined],
  ['beside the cursor', '11'],
])('on a phone, a digit that is typed again while it is %s stays once, and leads on', (_, text) => {
  const focus = jest.spyOn(TextInput.prototype, 'focus').mockClear();
  const onChange = jest.fn();
  render(<CodeBoxes value="123456" onChange={onChange} />);
  const box = screen.getByLabelText('Digit 1');
  fireEvent(box, 'keyPress', { nativeEvent: { key: '1' }, preventDefault() {} });
  if (text) fireEvent.changeText(box, text);
  expect(focus).toHaveBeenCalledTimes(1);
  expect(onChange).not.toHaveBeenCalled();
});
