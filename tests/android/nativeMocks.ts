// What only a phone has.
jest.mock('@/platform/push', () => ({
  // Answers at once, so that no start of the app waits for a dialog that nobody can press.
  askPermission: async () => {},
  deviceToken: async () => '',
  firstPush: () => null,
  createChannel: async () => {},
  emptyTray: async () => {},
  // The outer call subscribes and the inner function undoes it; callers can run that on
  // unmounting.
  showInForeground: () => () => {},
  onPushOpened: () => () => {},
}));
// The module's other exports stay real; just the client object is replaced, so no socket is
// opened.
jest.mock('@/services/SocketClient', () => ({
  ...jest.requireActual('@/services/SocketClient'),
  SocketClient: {
    open: () => () => {},
    subscribe: () => () => {},
    onConnect: () => () => {},
    announce() {},
    reopen() {},
    send() {},
  },
}));

// These run in a WebView.
jest.mock('@/platform/DrawingCanvas', () => ({ __esModule: true, default: () => null }));
// The __esModule mark lets a default import receive the component itself rather than the whole
// object.
jest.mock('@/platform/SketchCanvas', () => ({ __esModule: true, default: () => null }));
jest.mock('@/platform/PdfPages', () => ({ __esModule: true, default: () => null }));

// Without sizes a list draws no rows.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  // Gives a measuring function that ignores what it measures. With a height of 900 for the list
  // and 100 for an item, nine rows fit.
  const box = (height: number) => () => ({ x: 0, y: 0, width: 400, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: box(900),
    measureFirstChildLayout: box(900),
    measureItemLayout: box(100),
  };
});
