/*
 * Serves the card machine companies, their logos and a page to apply on, and keeps the application
 * an account sends. Companies are built at each request, because their picture and page addresses
 * start with the backend's own. An application passes saveBody, is filled up with defaults,
 * renamed to the stored keys and held in merchantOf, from where the read endpoint returns it.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { sameId } from '@/constants/values';
import { ANSWER_KEYS, DEFAULT_APPLICATION, type StoredApplication } from '@/store/merchant/application';
import type {
  CardReaderApplicationAnswer,
  CardReaderApplicationRequest,
  CardReaderCompanyRecord,
} from '@/store/merchant/types';
import { app, type Area, endpoint, filled, id, nothing, ok, pageOf, perAccount, refuse } from '../area';
import { pngOf } from '../drawing';
import { pictureAt } from '../shop/pictures';
import { htmlPage } from '../site';

/**
 * Null means that nothing has been saved yet. Saving puts a whole application here in place of the
 * last one.
 */
export const merchantOf = perAccount((): CardReaderApplicationAnswer => ({ application: null }));

/**
 * Places here decide ids, logo numbers and which companies have pictures or a page. Ids start at 1
 * but logos at 0, so company 3 uses logo 2.
 */
const NAMES = [
  'Tapwell',
  'Brightpay',
  'Tillstone',
  'Cardinal Pay',
  'Swiftpoint',
  'Penny Lane',
  'Northtill',
  'Paywick',
  'Counterly',
  'Beacon Pay',
  'Zestcard',
];

/** The first has three pictures, the second one picture and a page of its own, the third neither; and so on. */
const companiesAt = (url: string) =>
  NAMES.map((name, index): CardReaderCompanyRecord => ({
    crc_id: index + 1,
    crc_name: name,
    logo_url: `${url}pictures/card-company/${index}.png`,
    crc_bio: `${name} supplies countertop and portable card machines to clinics and salons. Rates start at 0.5% a transaction, and your takings reach your bank on the next working day.`,
    crc_link: index % 3 === 1 ? `${url}card-company/apply` : '',
    imagesData: ['No set-up fee', 'Paid next day', 'Help all week']
      .slice(0, [3, 1, 0][index % 3])
      .map((line, at) => ({ image_url: pictureAt(url, { shape: 'box', hue: 210 + 40 * at, title: name, line }) })),
  }));

/**
 * A coordinate may be a number, an empty string or left out; any other text is refused.
 */
const degrees = z.union([z.number(), z.literal('')]).optional();
/**
 * Gives each of the names the same check, ready to be spread into an object schema.
 */
const each = (names: string[], shape: z.ZodType) => Object.fromEntries(names.map((name) => [name, shape]));
/**
 * Puts both prefixes before each part: 'city' gives business_city and owner_city.
 */
const ofBoth = (...parts: string[]) => parts.flatMap((part) => [`business_${part}`, `owner_${part}`]);

/**
 * Order matters, since a later entry replaces an earlier one of the same name. The first spread
 * lets every answer key through with any value, and the lines after it tighten some of them. Names
 * found in none of the entries make strictObject refuse the request. "+44" and "GB" pass the phone
 * checks, while "44" and "gb" do not.
 */
const saveBody = z.strictObject({
  ...each(Object.keys(ANSWER_KEYS), z.unknown().optional()),
  ...each(
    ['sole_trader_name', 'partnership_name', 'business_address', 'bank_name', 'bank_sortcode', 'bank_account_no'],
    z.string().optional(),
  ),
  ...each(['business_name', 'merchant_first_name', 'merchant_last_name', 'merchant_email', 'merchant_phone'], filled),
  ...each(ofBoth('house_no', 'street', 'city', 'postcode'), filled),
  ...each(ofBoth('latitude', 'longitude'), degrees),
  elementId: id,
  companyId: id,
  step: z.literal(1),
  'request-from': app,
  business_name_type: z.enum(['sole_trader_name', 'partnership_name', 'company_name']),
  merchant_phone_country_code: z.string().regex(/^\+\d+$/),
  merchant_phone_country: z.string().regex(/^[A-Z]{2}$/),
  owner_dob: z.iso.date(),
});

export const cardMachines: Area = {
  endpoints: [
    endpoint({
      path: API_URL.GET_CARD_READER_COMPANIES,
      method: 'GET',
      body: z.strictObject({ page: z.coerce.number() }),
      answer({ body, backend }) {
        // The list carries only id, name and logo; the text, link and pictures come with the
        // detail request. At five to a page the eleven companies need three pages.
        const rows = companiesAt(backend.url).map(({ crc_id, crc_name, logo_url }) => ({ crc_id, crc_name, logo_url }));
        return ok(pageOf(rows, { ...body, limit: 5 }));
      },
    }),

    endpoint({
      path: API_URL.GET_CARD_READER_COMPANY_DETAIL,
      method: 'GET',
      hasPathId: true,
      body: nothing,
      answer({ pathId, backend }) {
        // sameId does the comparing because the id comes from the path, while crc_id is a number.
        const element = companiesAt(backend.url).find(({ crc_id }) => sameId(crc_id, pathId));
        return element ? ok({ element }) : refuse('Company not found.');
      },
    }),

    endpoint<CardReaderApplicationRequest, CardReaderApplicationAnswer>({
      path: API_URL.GET_CARD_READER_APPLICATION,
      body: z.strictObject({ 'request-from': app, companyId: id.optional() }),
      answer: ({ account }) => ok({ application: merchantOf(account).application }),
    }),

    endpoint<object, CardReaderApplicationAnswer>({
      path: API_URL.SAVE_CARD_READER_APPLICATION,
      body: saveBody,
      answer({ account, body }) {
        // Later spreads win: the defaults fill what the request left out, and the last two lines
        // override whatever was sent, so the application carries the account's own user id and
        // counts as submitted.
        const fields: Record<string, unknown> = {
          ...DEFAULT_APPLICATION,
          ...body,
          elementId: account.user.usr_id,
          app_submitted: 1,
        };
        // Turns request names into stored keys. Only names listed in ANSWER_KEYS get through, so
        // other request fields are dropped here unless they are listed too.
        const application = Object.fromEntries(
          Object.entries(ANSWER_KEYS).map(([name, key]) => [key, fields[name]]),
        ) as StoredApplication;
        // Replaces the former application whole. An answer left out of a second save falls back to
        // its default, not to the value saved before.
        merchantOf(account).application = application;
        return ok({ application }, 'Application submitted successfully.');
      },
    }),
  ],

  pages(site) {
    site.get('/card-company/apply', (_, response) => void response.send(htmlPage('Apply for a card machine')));
    site.get('/pictures/card-company/:index.png', ({ params }, response) => {
      // The number is the zero-based place that companiesAt puts in logo_url, so the two have to
      // change together.
      const index = Number(params.index);
      // The hue moves 67 degrees for each company, which tells apart those with the same first
      // letter: Tapwell gets 0 and Tillstone 134. A number past the end of the list draws the card
      // without a letter.
      const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="200" viewBox="0 0 200 200">
         <rect x="20" y="45" width="160" height="110" rx="16" fill="hsl(${index * 67}, 60%, 42%)"/><path d="M20 76h160" stroke="#fff6" stroke-width="16"/>
         <text x="38" y="136" font-size="42" font-weight="700" fill="#fff">${NAMES[index]?.[0] ?? ''}</text></svg>`;
      response.type('png').send(pngOf(svg));
    });
  },
};
