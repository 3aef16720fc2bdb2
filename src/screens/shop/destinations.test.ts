/*
 * Feeds banners to openBanner and checks which routes or browser links open, with navigation and
 * the browser both mocked.
 */
import { openRoute } from '@/navigation/openRoute';
import { openInSystemBrowser } from '@/platform/browser';
import type { ShopBannerRecord } from '@/store/shop/types';
import { openBanner } from './destinations';

jest.mock('@/navigation/openRoute');
jest.mock('@/platform/browser', () => ({ openInSystemBrowser: jest.fn(async () => {}) }));

const bnr_link = 'https://example.com/offer';
const main = { banner_category_type: 'main', banner_category_name: 'Skincare' };

// Each row pairs a banner with the calls it should cause, route calls before browser calls. An
// empty list means that nothing may open, as for a link with a script scheme.
test.each<[Partial<ShopBannerRecord>, unknown[]]>([
  [
    { ...main, bnr_additional_data: { category: 3, product: 9 }, bnr_link },
    [['SubCategory', { parentId: 3, parentName: 'Skincare' }]],
  ],
  [{ bnr_additional_data: { category: 31, product: 9 } }, [['ProductListing', { categoryId: 31 }]]],
  [{ ...main, bnr_additional_data: { category: null, product: 9 }, bnr_link }, [['ProductDetail', { elementId: 9 }]]],
  [{ bnr_additional_data: null, bnr_link }, [[bnr_link]]],
  [{ bnr_link: 'javascript:alert(1)' }, []],
  [{}, []],
])('the banner %j opens %j', (banner, opened) => {
  // The mocks are shared by the rows, so calls from an earlier banner would otherwise be counted
  // again.
  jest.clearAllMocks();
  openBanner({ image_url: '', ...banner });
  expect([...jest.mocked(openRoute).mock.calls, ...jest.mocked(openInSystemBrowser).mock.calls]).toEqual(opened);
});
