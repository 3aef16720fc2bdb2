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
  fireEvent(box, 'focus');
  fireEvent(box, 'keyPress', { nativeEvent: { key: '1' }, preventDefault() {} });
  if (text) fireEvent.changeText(box, text);
  expect(focus).toHaveBeenCalledTimes(1);
  expect(onChange).not.toHaveBeenCalled();
});

test('on a phone, the same digit twice is kept where it is typed before the focus has moved', () => {
  const onChange = jest.fn();
  const { rerender } = render(<CodeBoxes value="" onChange={onChange} />);
  const box = screen.getByLabelText('Digit 1');
  fireEvent(box, 'focus');
  fireEvent.changeText(box, '1');
  rerender(<CodeBoxes value="1" onChange={onChange} />);
  fireEvent(box, 'keyPress', { nativeEvent: { key: '1' }, preventDefault() {} });
  fireEvent.changeText(box, '11');
  expect(onChange).toHaveBeenLastCalledWith('11');
});
