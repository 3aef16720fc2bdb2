/*
 * Checks which addresses reach the system browser, which is mocked, and how a file name is cut
 * from an address.
 */
import { openInSystemBrowser } from '@/platform/browser';
import { fileNameIn, openOutside } from './links';

// It always resolves, so a false result can only come from the address check.
jest.mock('@/platform/browser', () => ({ openInSystemBrowser: jest.fn(async () => {}) }));

test.each([
  ['https://example.com/a', true],
  ['HTTP://example.com', true],
  ['javascript:alert(1)//https://example.com', false],
  ['intent://scan#Intent;end', false],
  ['file:///data/secret', false],
  ['', false],
  [undefined, false],
])('%s opens: %s', async (address, opens) => {
  jest.clearAllMocks();
  expect(await openOutside(address)).toBe(opens);
  expect(openInSystemBrowser).toHaveBeenCalledTimes(Number(opens));
});

// The slash in "?v=2/3" does not start a new name, and "100%.pdf", which cannot be decoded, comes
// back as it is.
test.each([
  ['https://example.com/files/my%20passport.pdf?v=2/3', 'my passport.pdf'],
  ['https://example.com/files/100%.pdf', '100%.pdf'],
  [null, ''],
])('%s ends in the file %j', (address, name) => expect(fileNameIn(address)).toBe(name));
