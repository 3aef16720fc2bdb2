/*
 * Answers two list requests: the vendors, if asked only the pharmacies among them, and the
 * products that pharmacies sell. Both start from the catalogue the rest of the shop uses, narrow
 * and sort it by the checked request body, and pass the rows to `pageOf` along with that body.
 * Products are first cut down to the few fields a prescription list shows, while vendors go out
 * whole.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { sameId } from '@/constants/values';
import type { ListOf } from '@/services/envelope';
import type {
  PharmacyProductListRequest,
  PharmacyProductRecord,
  VendorListRequest,
  VendorRecord,
} from '@/store/shop/types';
import { type Area, endpoint, id, matches, ok, pageOf } from '../area';
import { catalogueOf, isPharmacy, type Product } from './catalogue';

const pharmacyProductOf = (product: Product): PharmacyProductRecord => ({
  prd_id: product.id,
  prd_name: product.name,
  prd_price: product.price,
  vendor_id: product.vendor.vnd_id,
  vendor_name: product.vendor.vnd_name,
  prd_image: product.pictures[0],
  back_order_ship_date: product.backOrder,
});

export const pharmacies: Area = {
  endpoints: [
    endpoint<VendorListRequest, ListOf<VendorRecord>>({
      path: API_URL.VENDOR_LISTING,
      body: z.strictObject({
        limit: z.literal(-1),
        sortBy: z.literal('vnd_name'),
        sortOrder: z.literal('ASC'),
        'only-pharmacies': z.literal(1).optional(),
      }),
      answer({ backend, body }) {
        // `filter` gives a new array, so the sort below leaves the catalogue's own order of
        // vendors alone.
        const rows = catalogueOf(backend).vendors.filter((vendor) => !body['only-pharmacies'] || isPharmacy(vendor));
        return ok(
          pageOf(
            rows.sort((a, b) => a.vnd_name.localeCompare(b.vnd_name)),
            body,
          ),
        );
      },
    }),

    endpoint<PharmacyProductListRequest, ListOf<PharmacyProductRecord>>({
      path: API_URL.PRODUCT_LIST,
      body: z.strictObject({
        page: z.number().min(1).optional(),
        limit: z.literal(-1).optional(),
        vendor: z.union([id, z.array(id)]),
        'request-from': z.literal('create-prescription-app'),
        action: z.literal('create-prescription-list'),
        sortBy: z.literal('prd_price').optional(),
        sortOrder: z.literal('asc').optional(),
        alpha_search: z.string().optional(),
      }),
      answer({ backend, body }) {
        // One id and a list of ids are treated alike: 2 becomes [2] and [1, 2] stays as it is. Ids
        // that amount to 0 are dropped, and an empty result means all pharmacies.
        const wanted = [body.vendor].flat().filter(Number);
        // Being a pharmacy is required whatever was asked, so vendor 3, a supplier, gives no rows.
        // Prices are strings and are compared as numbers; as text, "18.40" would come before
        // "9.45". Without `sortBy` the comparison gives 0 throughout, and the stable sort keeps
        // the catalogue's order.
        const rows = catalogueOf(backend)
          .products.filter(
            ({ vendor }) => isPharmacy(vendor) && (!wanted.length || wanted.some((it) => sameId(it, vendor.vnd_id))),
          )
          .filter((product) => matches(product.name, body.alpha_search))
          .sort((a, b) => (body.sortBy ? Number(a.price) - Number(b.price) : 0));
        return ok(pageOf(rows.map(pharmacyProductOf), body));
      },
    }),
  ],
};
