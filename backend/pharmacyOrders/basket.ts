// The prescription basket is a view of the prescriptions that the user has yet to pay for.
import { API_URL } from '@/constants/endpoints';
import { penniesOf, twoDecimals } from '@/constants/money';
import type { Empty } from '@/services/envelope';
import type { PrescriptionCartRecord, PrescriptionCartSubItem } from '@/store/pharmacyOrders/types';
import { type Area, endpoint, nothing, ok, perAccount } from '../area';
import type { Account, Backend } from '../Backend';
import { defaultAddressesOf, NO_ADDRESS } from '../checkout/addresses';
import { checkoutOf } from '../checkout/cards';
import { checkoutVendorOf } from '../checkout/delivery';
import { owesFee, type Prescription, unpaidPrescriptionsOf } from '../prescriptions/records';
import { partyName, prescriptionPdfOf, productLinesOf, readableIdOf } from '../prescriptions/views';
import { catalogueOf, findProduct } from '../shop/catalogue';

/** What flows switch. */
export const basketSettingsOf = perAccount(() => ({
  feeTakesCard: true,
  allowsCustoms: true,
  hasPrivacyPage: true,
  lacksDetails: false,
}));

/** In pennies. */
export const itemsPriceOf = (it: Prescription, backend: Backend) =>
  productLinesOf(it, backend).reduce((sum, line) => sum + penniesOf(line.total_price)!, 0);

/** A part's id is its prescription's, followed by its type. */
export function partsOf(it: Prescription, account: Account, backend: Backend): PrescriptionCartSubItem[] {
  // Prescription 12 has fee part 120 and items part 121, so the last digit tells the type and
  // checkout can find a part by its id alone.
  const fee = {
    id: it.id * 10,
    type: 0,
    amount: twoDecimals(it.fee),
    allow_payment: true,
    take_fee: basketSettingsOf(account).feeTakesCard,
  } as const;
  // The items cannot be paid for while the fee is owed; checkout refuses any part whose
  // allow_payment is false.
  const items = {
    id: it.id * 10 + 1,
    type: 1,
    amount: twoDecimals(itemsPriceOf(it, backend)),
    allow_payment: !owesFee(it),
    parent_id: it.parentId ?? null,
    vendor_id: it.vendorIds[0],
    has_freeze_items: it.lines.some(({ productId }) => findProduct(backend, productId)!.name.includes('Toxin')),
  } as const;
  // Once the fee is settled, or if none was owed, the items are the one part left.
  return owesFee(it) ? [fee, items] : [items];
}

/**
 * Gives each pharmacy once, in the order in which the prescriptions first name it. Checkout
 * matches the chosen deliveries to these by position, so the order matters. The first of a
 * prescription's vendorIds is the one that counts.
 */
export const pharmaciesOf = (prescriptions: Prescription[], backend: Backend) =>
  [...new Set(prescriptions.map((it) => it.vendorIds[0]))].map((vendorId) => {
    // The pharmacy has to be in the catalogue; a missing one would throw on the next line.
    const vendor = catalogueOf(backend).vendors.find(({ vnd_id }) => vnd_id === vendorId)!;
    return { ...checkoutVendorOf(vendor), vnd_name: vendor.vnd_name, image_url: vendor.image_url };
  });

/**
 * Keeps no list of its own. Each request builds the basket afresh from the unpaid prescriptions,
 * so there is nothing to empty after a payment.
 */
export const basket: Area = {
  endpoints: [
    endpoint<Empty, PrescriptionCartRecord>({
      path: API_URL.PRESCRIPTION_CART,
      body: nothing,
      answer({ account, backend }) {
        const addresses = defaultAddressesOf(account);
        // Without default addresses there is no basket at all, even if prescriptions are waiting.
        if (!addresses) return NO_ADDRESS;
        const unpaid = unpaidPrescriptionsOf(backend, account.user);
        const settings = basketSettingsOf(account);
        // Built from the same unpaid list as the elements, vendor_data names just the pharmacies
        // that those need. The parts in sub_items carry the ids that checkout expects back.
        return ok({
          elements: unpaid.map((it) => ({
            id: it.id,
            readable_id: readableIdOf(it),
            // The basket has no document for one that was re-created.
            pdf_url: it.parentId ? '' : prescriptionPdfOf(it, backend),
            prescriber_ame: partyName(backend, it.prescriberId),
            patient_name: it.client.client_name,
            vendor_id: it.vendorIds[0],
            sub_items: partsOf(it, account, backend),
          })),
          vendor_data: pharmaciesOf(unpaid, backend),
          zing_cards: checkoutOf(account).cards,
          ...addresses,
          terms_link: `${backend.url}pages/terms-and-conditions`,
          privacy_link: settings.hasPrivacyPage ? `${backend.url}pages/privacy-terms` : '',
          allow_customs: settings.allowsCustoms,
          nonPrescriberDetailsNotAdded: settings.lacksDetails,
        });
      },
    }),
  ],
};
