/*
 * Checks that `Sketch` hands its current props to the canvas once more after the canvas calls
 * `onReady`.
 */
import { act, render } from '@testing-library/react-native';
import { Sketch } from './Sketch';

const mockSend = jest.fn();
jest.mock('./SketchCanvas', () => ({ __esModule: true, default: (props: object) => void mockSend(props) }));

test('a picture that came while the WebView was loading is sent again once it listens', async () => {
  const pen = { ref: null, color: 'black', strokeWidth: 3, type: 'image/png', onExport: async () => {} } as const;
  render(<Sketch {...pen} />).rerender(<Sketch {...pen} background="data:face" />);
  const [{ onReady }] = mockSend.mock.lastCall;
  // Forgets the earlier renders, one of which already had the background and would satisfy the
  // expectation by itself.
  mockSend.mockClear();

  await act(onReady);

  expect(mockSend).toHaveBeenCalledWith(expect.objectContaining({ background: 'data:face' }));
});
