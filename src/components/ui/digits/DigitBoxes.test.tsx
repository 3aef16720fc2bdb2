import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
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

test.each([
  ['before', ['keyPress', 'changeText']],
  ['after', ['changeText', 'keyPress']],
])(
  'on a phone that tells of Backspace %s the change, it empties one box, and the next one the box before',
  (_, told) => {
    function Code() {
      const [code, setCode] = useState('123456');
      return <CodeBoxes value={code} onChange={setCode} />;
    }
    render(<Code />);
    const sixth = screen.getByLabelText('Digit 6');
    const BACKSPACE = { nativeEvent: { key: 'Backspace' }, preventDefault() {} };
    for (const event of told) fireEvent(sixth, event, event === 'keyPress' ? BACKSPACE : '');
    const shown = () => [5, 6].map((digit) => screen.getByLabelText(`Digit ${digit}`).props.value);
    expect(shown()).toEqual(['5', '']);

    fireEvent(sixth, 'keyPress', BACKSPACE);
    expect(shown()).toEqual(['', '']);
  },
);
