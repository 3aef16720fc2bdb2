/*
 * Keeps an address book for each account and answers the requests that list, save, remove and
 * choose default addresses. The book stores the addresses once and names the two defaults by id,
 * so the billing and shipping flags are worked out whenever records are built. Both save forms end
 * in the same save step, which either changes an entry or adds one. Checkout takes its addresses
 * from here too, with billing standing in for a missing shipping default.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { type Id, sameId } from '@/constants/values';
import type { Empty, ListOf } from '@/services/envelope';
import type {
  AddressBookRecord,
  AddressFormRequest,
  AddressType,
  BillingShippingAddressRequest,
  CountyOption,
  DefaultAddressOnWire,
  UserAddressRecord,
} from '@/store/checkout/addressTypes';
import { app, type Area, bit, endpoint, id, nothing, ok, pageOf, perAccount, refuse } from '../area';
import type { Account } from '../Backend';
import { hasRecords } from '../seed';

/**
 * The id is narrowed to a number because the defaults are compared with it by `===`.
 */
type Address = DefaultAddressOnWire & { id: number };

/**
 * Label and value are the same except for West Yorkshire, whose value is WYK. The single-address
 * form is checked against labels, the two-address form against values.
 */
const COUNTIES: CountyOption[] = [
  ...['Cheshire', 'Devon', 'Essex', 'Greater London', 'Kent', 'Surrey'].map((label) => ({ label, value: label })),
  { label: 'West Yorkshire', value: 'WYK' },
];

/**
 * The line must hold exactly six parts in this order, parted by a comma and a space; a comma
 * inside a part would shift all that follow.
 */
const seeded = (id: number, line: string): Address => {
  const [usr_adrs_name, house_no, street_name, city, state, zipcode] = line.split(', ');
  const phone = { phone_no: `770090012${id}`, phone_no_country: '44', country_code: 'gb' };
  return { id, usr_adrs_name, address: '', address_2: '', house_no, street_name, city, state, zipcode, ...phone };
};

/** `billing` and `shipping` are the ids of the two defaults. */
export const addressBookOf = perAccount((account) => ({
  addresses: hasRecords(account)
    ? [
        seeded(1, 'Home, 8, Orchard Lane, Guildford, Surrey, GU1 3AA'),
        seeded(2, 'Clinic, 12, Harley Street, London, Greater London, W1G 9PF'),
      ]
    : [],
  billing: hasRecords(account) ? 2 : 0,
  shipping: hasRecords(account) ? 2 : 0,
  lastId: 2,
}));

/**
 * Builds fresh wire records on each call, so changing one does not change the book. A default id
 * that matches no address, such as 0, simply leaves every flag at 0. The country name comes from
 * the code: "gb" is put in upper case and gives "United Kingdom".
 */
function recordsOf(account: Account) {
  const book = addressBookOf(account);
  return book.addresses.map((it): UserAddressRecord => ({
    usr_adrs_id: it.id,
    usr_adrs_name: it.usr_adrs_name,
    usr_adrs_address: it.address,
    usr_adrs_address_2: it.address_2,
    usr_adrs_house_no: it.house_no,
    usr_adrs_street_name: it.street_name,
    usr_adrs_city: it.city,
    usr_adrs_state: it.state,
    usr_adrs_zipcode: it.zipcode,
    usr_adrs_country: new Intl.DisplayNames('en', { type: 'region' }).of(it.country_code.toUpperCase()),
    usr_adrs_country_code: it.country_code,
    usr_adrs_phone_country: it.phone_no_country,
    usr_adrs_phone_no: it.phone_no,
    formatted_phone_no: `+${it.phone_no_country} ${it.phone_no}`,
    usr_adrs_is_billing: book.billing === it.id ? 1 : 0,
    usr_adrs_is_shipping: book.shipping === it.id ? 1 : 0,
    address_string: `${it.house_no} ${it.street_name}, ${it.city}, ${it.state}, ${it.zipcode}`,
  }));
}

/** Without a shipping address of its own, an order goes to the billing address. */
export function defaultAddressesOf(account: Account) {
  const records = recordsOf(account);
  // Billing is required: without it the result is undefined, even if a shipping default exists,
  // and checkout then refuses with NO_ADDRESS.
  const billing = records.find((it) => it.usr_adrs_is_billing);
  return billing && { billing, shipping: records.find((it) => it.usr_adrs_is_shipping) ?? billing };
}

export const NO_ADDRESS = refuse('Please add an address first.', { no_address_found: true });
const NO_SUCH_ADDRESS = refuse('This address could not be found.');

const findAddress = (account: Account, addressId: Id) =>
  addressBookOf(account).addresses.find((it) => sameId(it.id, addressId));

/** Changes the address with that id, or adds one. Gives its id. */
function save(account: Account, sent: Omit<DefaultAddressOnWire, 'address' | 'address_2'>) {
  // A form may send its id in another form than a number, so the stored numeric id is put back
  // last. An edit overwrites just the fields that were sent, which keeps `address` and `address_2`
  // when the single form leaves them out.
  const book = addressBookOf(account);
  const old = findAddress(account, sent.id);
  if (old) return Object.assign(old, sent, { id: old.id }).id;
  // The id comes last so that it replaces the one sent. Ids count up and are not reused after a
  // removal: with lastId 2, the next address is 3 even if 2 is gone.
  book.addresses.push({ address: '', address_2: '', ...sent, id: ++book.lastId });
  return book.lastId;
}

const text = z.string();
/**
 * Digits alone, since recordsOf puts the plus sign in front.
 */
const callingCode = z.string().regex(/^\d+$/);
/**
 * Lower case here; recordsOf raises it for the country name lookup.
 */
const countryCode = z.string().regex(/^[a-z]{2}$/);

const oneAddress = z.strictObject({
  address_id: id,
  address_name: text,
  address_city: text,
  address_state: z.enum(COUNTIES.map((it) => it.label)),
  address_house_no: text,
  address_street_name: text,
  address_zipcode: text,
  address_phone_no: text,
  address_phone_no_country: callingCode,
  address_country_code: countryCode,
  'form-type': z.enum(['add', 'edit']),
  'request-from': app,
});

/**
 * Unlike the single form, this one may leave the state empty.
 */
const defaultAddress = z.strictObject({
  id,
  usr_adrs_name: text,
  address: text,
  address_2: text,
  house_no: text,
  street_name: text,
  city: text,
  state: z.enum(['', ...COUNTIES.map((it) => it.value)]),
  zipcode: text,
  phone_no: text,
  phone_no_country: callingCode,
  country_code: countryCode,
});

const bothAddresses = z.strictObject({
  billing_address: defaultAddress,
  shipping_address: defaultAddress,
  'shipping-same-as-billing': bit,
  'request-from': app,
});

/**
 * Billing must be saved first, because its final id decides what happens to the shipping half. If
 * both halves carry id 2, billing changes address 2, while shipping gets id 0, which matches
 * nothing, and is added as a new address, say 3.
 */
function saveBoth(account: Account, body: BillingShippingAddressRequest) {
  const book = addressBookOf(account);
  book.billing = save(account, body.billing_address);
  const shipping = body.shipping_address;
  // An address that served as both must not be overwritten by its second half.
  const own = { ...shipping, id: sameId(shipping.id, book.billing) ? 0 : shipping.id };
  // With the flag set, the shipping half is ignored and nothing is stored for it; both defaults
  // share one id.
  book.shipping = body['shipping-same-as-billing'] ? book.billing : save(account, own);
}

export const addresses: Area = {
  endpoints: [
    endpoint<Empty, AddressBookRecord>({
      path: API_URL.GET_ADDRESS,
      body: nothing,
      // Both lookups search the same array, so one address serving as both defaults is the same
      // object and `===` detects it. A missing shipping default also counts as same as billing, in
      // line with defaultAddressesOf.
      answer({ account }) {
        const addresses = recordsOf(account);
        const billing = addresses.find((it) => it.usr_adrs_is_billing) ?? null;
        const shipping = addresses.find((it) => it.usr_adrs_is_shipping) ?? null;
        return ok({
          billing_address_exists: !!billing,
          shipping_address_exists: !!shipping,
          billing,
          shipping,
          shipping_same_as_billing: !shipping || shipping === billing ? (1 as const) : (0 as const),
          addresses,
        });
      },
    }),

    endpoint<AddressFormRequest | BillingShippingAddressRequest>({
      path: API_URL.UPDATE_ADDRESS,
      body: z.union([oneAddress, bothAddresses]),
      answer({ account, body }) {
        // This key exists in just one of the two accepted shapes, so it picks the form.
        if ('billing_address' in body) {
          saveBoth(account, body);
          return ok({}, 'Addresses updated successfully.');
        }
        // An edit of an unknown id must stop here, as save would otherwise add it as a new
        // address.
        if (body['form-type'] === 'edit' && !findAddress(account, body.address_id)) return NO_SUCH_ADDRESS;
        save(account, {
          id: body.address_id,
          usr_adrs_name: body.address_name,
          house_no: body.address_house_no,
          street_name: body.address_street_name,
          city: body.address_city,
          state: body.address_state,
          zipcode: body.address_zipcode,
          phone_no: body.address_phone_no,
          phone_no_country: body.address_phone_no_country,
          country_code: body.address_country_code,
        });
        return ok({}, 'Address saved successfully.');
      },
    }),

    endpoint<{ address_id: Id; address_type: AddressType }>({
      path: API_URL.SET_DEFAULT_ADDRESS,
      body: z.strictObject({ address_id: id, address_type: z.enum(['billing', 'shipping']) }),
      answer({ account, body }) {
        if (!findAddress(account, body.address_id)) return NO_SUCH_ADDRESS;
        // The address type doubles as the name of the book's field. Number is needed because
        // recordsOf compares the default strictly with numeric ids.
        addressBookOf(account)[body.address_type] = Number(body.address_id);
        return ok({}, 'Default address updated.');
      },
    }),

    endpoint<{ address_id: Id }>({
      path: API_URL.REMOVE_ADDRESS,
      body: z.strictObject({ address_id: id }),
      answer({ account, body }) {
        const book = addressBookOf(account);
        const address = findAddress(account, body.address_id);
        if (!address) return NO_SUCH_ADDRESS;
        // The default ids are left as they are. If one pointed at this address, it now matches no
        // record, so the account has no such default until another is chosen.
        book.addresses = book.addresses.filter((it) => it !== address);
        return ok({}, 'Address removed successfully.');
      },
    }),

    endpoint<Empty, ListOf<CountyOption>>({
      path: API_URL.STATE_LIST,
      body: nothing,
      answer: () => ok(pageOf(COUNTIES, { limit: -1 })),
    }),
  ],
};
