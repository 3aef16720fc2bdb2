/*
 * Answers the app's requests about finance lenders: listing them, describing them, taking an
 * enquiry and sending a client a finance link. The lenders are a fixed list rebuilt on each
 * request, because their logo addresses depend on the running backend. Both ways of sending a link
 * end in the same helper, which opens an order and then mails the client.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import type {
  FinanceLenderAnswer,
  FinanceLenderEnquiry,
  FinanceLinkRequest,
  FinanceRequest,
} from '@/store/finance/types';
import { type Area, endpoint, id, ok, pageOf, refuse } from '../area';
import type { Account, Backend } from '../Backend';
import { findClient } from '../clients/records';
import { logoAt } from '../marketplace/logos';
import { openOrder } from './orders';

const NAMES = ['Payl8r', 'Harbour Credit', 'Evenpay'];

/**
 * Ids follow the position in `NAMES`, from 1, so reordering the names changes which lender an id
 * means.
 */
const lendersOf = (backend: Backend) =>
  NAMES.map((fl_name, index) => ({ fl_id: index + 1, fl_name, logo_url: logoAt(backend, fl_name) }));

/**
 * Shared by both link requests; being strict, it refuses a body with fields it does not list.
 */
const request = z.strictObject({ clientId: id, clinicId: id, treatmentIds: z.array(id), loanAmount: z.string() });

function sendLink(account: Account, backend: Backend, link: Omit<FinanceLinkRequest, 'financeLender'>) {
  openOrder(account, link);
  backend.mails.push({
    to: link.email,
    subject: 'Your finance application',
    text: `Dear ${link.name}, you can now apply to pay £${link.loanAmount} later.`,
  });
  return ok({}, 'Finance link sent successfully.');
}

export const lenders: Area = {
  endpoints: [
    endpoint({
      path: API_URL.FINANCE_LENDER_LIST,
      body: z.strictObject({ page: z.number().min(1) }),
      answer: ({ backend, body }) => ok(pageOf(lendersOf(backend), body)),
    }),

    endpoint<{ elementId: Id }, FinanceLenderAnswer>({
      path: API_URL.FINANCE_LENDER_DETAILS,
      body: z.strictObject({ elementId: z.literal(0) }),
      // The details are asked for with id 0 and no lender in particular: the first name becomes
      // the element, the others are listed beside it. The fixed `fl_identifier` belongs to that
      // first name, so the two must change together.
      answer({ backend }) {
        const [first, ...otherFinanceLenders] = lendersOf(backend);
        const fl_desc =
          'Let your clients spread the cost of a treatment over 3 to 12 months, while you are paid at once.';
        return ok({ element: { ...first, fl_desc, fl_identifier: 'payl8r' }, otherFinanceLenders });
      },
    }),

    endpoint<FinanceLenderEnquiry>({
      path: API_URL.FINANCE_LENDER_CONTACT,
      body: z.strictObject({
        name: z.string(),
        email: z.string(),
        phone: z.string(),
        message: z.string(),
        financeLender: id,
        phone_no_country: z.string().regex(/^\d+$/),
        user_country_code: z.string().regex(/^[a-z]{2}$/),
      }),
      answer: () => ok({}, 'Your enquiry has been sent.'),
    }),

    endpoint<FinanceLinkRequest>({
      path: API_URL.FINANCE_LENDER_SEND_TO_CLIENT,
      body: request.extend({ financeLender: id, name: z.string(), email: z.string() }),
      // Name and email come with the request, so no client is looked up here.
      answer: ({ account, backend, body }) => sendLink(account, backend, body),
    }),

    endpoint<FinanceRequest>({
      path: API_URL.FINANCE_REQUEST,
      body: request,
      // This request carries only the client's id, so name and email are read from the record. An
      // unknown client is refused before an order is opened or a mail written.
      answer({ account, backend, body }) {
        const client = findClient(account, body.clientId);
        if (!client) return refuse('Client not found.');
        return sendLink(account, backend, { ...body, name: client.cl_dt_name ?? '', email: client.cl_dt_email ?? '' });
      },
    }),
  ],
};
