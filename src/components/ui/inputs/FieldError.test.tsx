import { render, screen } from '@testing-library/react-native';
import { FieldError } from './FieldError';

test('Android announces what is wrong with a field', () => {
  render(<FieldError error="Please enter name" />);
  expect(screen.getByText('Please enter name')).toHaveProp('accessibilityLiveRegion', 'polite');
});
