import { openInSystemBrowser } from '@/platform/browser';
import { openOutside } from './links';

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
