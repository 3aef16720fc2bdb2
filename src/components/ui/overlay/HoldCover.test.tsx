import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { alerts, passAlert, showAlert } from '@/services/alerts';
import { holdScreen } from '@/services/hold';
import { store } from '@/store/store';
import { AlertHost } from './AlertHost';
import { HoldCover } from './HoldCover';
import { OverlayRoot } from './Overlay';

test('while the screen is held a notice can be read, and a question waits under the cover', async () => {
  render(
    <Provider store={store}>
      <OverlayRoot>
        <AlertHost />
        <HoldCover />
      </OverlayRoot>
    </Provider>,
  );
  const seen = (text: string) => !!screen.queryByText(text, { includeHiddenElements: false });
  let end = () => {};
  act(() => {
    void holdScreen(new Promise<void>((resolve) => (end = resolve)));
    showAlert('', 'Read this.');
    showAlert('', 'Go there?', [{ text: 'YES', onPress: () => {} }, { text: 'NO' }]);
  });
  expect(seen('Read this.')).toBe(true);
  act(() => passAlert(alerts.get()[0]));
  expect(seen('YES')).toBe(false);
  await act(async () => end());
  expect(seen('YES')).toBe(true);
});
