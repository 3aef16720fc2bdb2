// The shop's front: home, categories and search suggestions.
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { sameId } from '@/constants/values';
import type { Empty, ListOf } from '@/services/envelope';
import type {
  CategoryListRequest,
  ShopCategoryRecord,
  ShopHomeData,
  ShopSearchSuggestion,
  SuggestionRequest,
} from '@/store/shop/types';
import { app, type Area, endpoint, id, matches, nothing, ok, pageOf } from '../area';
import { hasRecords } from '../seed';
import { catalogueOf, CATEGORIES, type Category, type Product } from './catalogue';
import { type Look, pictureAt, type Shape } from './pictures';

/** The home shows its products and categories without text, so their pictures carry the names. */
const teaserOf = ({ name, pictures }: Product) => ({
  prd_name: name,
  image_url: `${pictures[0]}?${new URLSearchParams({ caption: name })}`,
});

/**
 * `look` is spread last, so its fields win over the category's own. A category already carries a
 * shape and a hue, which is all `pictureAt` requires. Without a `look` there are no words, so the
 * picture shows the thing alone.
 */
const categoryOf = (url: string, category: Category, look?: Partial<Look>) => ({
  cat_id: category.id,
  cat_name: category.name,
  image_url: pictureAt(url, { ...category, ...look }),
});

/**
 * `url` has to end in a slash, because paths are joined straight onto it. Each picture gets both a
 * title and a line, which `draw` sets as two rows of text at the left of a frame 420 wide.
 */
function bannersAt(url: string) {
  const picture = (shape: Shape, hue: number, title: string, line: string) => ({
    image_url: pictureAt(url, { shape, hue, title, line }),
  });
  return [
    {
      ...picture('syringe', 245, 'Injectables', 'Next-day delivery'),
      bnr_additional_data: { category: 1 },
      banner_category_type: 'main',
      banner_category_name: 'Injectables',
    },
    { ...picture('vial', 335, 'Winter glow', 'Serums for every skin'), bnr_additional_data: { category: 31 } },
    { ...picture('box', 160, 'Stock up', 'Gloves from £7.99'), bnr_additional_data: { product: 2 } },
    { ...picture('tube', 28, 'Buy safely', 'Read our terms'), bnr_link: `${url}pages/terms-and-conditions` },
  ];
}

export const browsing: Area = {
  endpoints: [
    endpoint<Empty, ShopHomeData>({
      path: API_URL.SHOP_HOME,
      body: nothing,
      answer({ backend, account }) {
        // With the five main categories, the last has place 4, which is even, so it becomes wide;
        // a sixth would make both stand side by side. The slice for `recent` counts places, not
        // ids: 19 up to but not including 23 gives the products with ids 20 to 23.
        const { products } = catalogueOf(backend);
        return ok({
          banners: bannersAt(backend.url),
          // They stand two to a row, and an odd last one fills its row alone.
          categories: CATEGORIES.filter((it) => !it.parentId).map((it, place, all) =>
            categoryOf(backend.url, it, { title: it.name, isWide: place % 2 === 0 && place === all.length - 1 }),
          ),
          best_sellers: products.filter((it) => it.isBestSeller).map(teaserOf),
          recent: hasRecords(account) ? products.slice(19, 23).map(teaserOf) : [],
        });
      },
    }),

    endpoint<CategoryListRequest, ListOf<ShopCategoryRecord>>({
      path: API_URL.SHOP_CATEGORY_LIST,
      body: z.strictObject({ page: z.number().min(1), 'request-from': app, parent_id: id.optional() }),
      answer({ backend, body }) {
        // A missing parent counts as 0 on both sides, so a request without `parent_id` gets the
        // main categories, and 1 gets 11 and 12. This holds because no category has the id 0.
        const rows = CATEGORIES.filter((it) => sameId(it.parentId ?? 0, body.parent_id ?? 0));
        return ok(
          pageOf(
            rows.map((it) => categoryOf(backend.url, it)),
            body,
          ),
        );
      },
    }),

    endpoint<SuggestionRequest, ShopSearchSuggestion[]>({
      path: API_URL.SHOP_SEARCH,
      body: z.strictObject({ search: z.string().min(3), 'request-from-section': z.literal('search-autocomplete') }),
      answer({ backend, body }) {
        const { products, vendors } = catalogueOf(backend);
        // The order matters: products come first, then sellers, then categories, and the cut below
        // takes from the end.
        const all: ShopSearchSuggestion[] = [
          ...[...new Set(products.map((it) => it.name))].map((label) => {
            // Two vendors may sell a product of the same name, and the label appears once for
            // both. "Relaxa Toxin 100U" is product 7 and product 13, so it gives one entry with id
            // 7 and `is_multiple` true.
            const [first, second] = products.filter((it) => it.name === label);
            return { item_id: first.id, label, type: 'product' as const, is_multiple: !!second };
          }),
          ...vendors.map((it) => ({ item_id: it.vnd_id, label: it.vnd_name, type: 'seller' as const })),
          ...CATEGORIES.map((it) => ({
            item_id: it.id,
            label: it.name,
            type: it.parentId ? ('category' as const) : ('main-category' as const),
          })),
        ];
        // Matching comes before the cut, so the 30 places go to labels that fit the search.
        return ok(all.filter((it) => matches(it.label, body.search)).slice(0, 30));
      },
    }),
  ],
};
