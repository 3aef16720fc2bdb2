/*
 * Lists, saves and deletes the discount codes of an account. The three endpoints share one held
 * object for each account, with the codes and the last id given out, and they change it in place.
 * Saving both adds and edits: an elementId in the body makes it an edit.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { type Id, sameId } from '@/constants/values';
import type { ListOf } from '@/services/envelope';
import type { DiscountCodeSaveRequest, PractitionerDiscountCodeRecord } from '@/store/payments/types';
import { type Area, byId, endpoint, id, ok, pageOf, perAccount, refuse } from '../area';
import { hasRecords } from '../seed';
import { amountText } from './deposits';

const NO_SUCH_CODE = refuse('Discount code not found.');

/**
 * Starting codes, highest id first. They are copied for each account, because an edit writes into
 * the record itself and would otherwise reach the other accounts.
 */
const CODES: PractitionerDiscountCodeRecord[] = [
  { pdc_id: 3, pdc_name: 'WELCOME10', pdc_type: 'percentage', pdc_unit: 10 },
  { pdc_id: 2, pdc_name: 'REFER-A-FRIEND', pdc_type: 'fixed', pdc_unit: '15.00' },
  { pdc_id: 1, pdc_name: 'BIRTHDAY', pdc_type: 'percentage', pdc_unit: 20 },
];

/**
 * New ids start at 101, clear of the starting ones.
 */
const discountCodesOf = perAccount((account) => ({
  codes: hasRecords(account) ? structuredClone(CODES) : [],
  lastId: 100,
}));

export const discountCodes: Area = {
  endpoints: [
    endpoint<{ page: number }, ListOf<PractitionerDiscountCodeRecord>>({
      path: API_URL.PRACTITIONER_DISCOUNT_CODE_LIST,
      body: z.strictObject({ page: z.number() }),
      answer: ({ account, body }) => ok(pageOf(discountCodesOf(account).codes, body)),
    }),

    endpoint<DiscountCodeSaveRequest>({
      path: API_URL.PRACTITIONER_DISCOUNT_CODE_SAVE,
      body: z.strictObject({
        name: z.string().regex(/^[\w-]{1,20}$/),
        type: z.enum(['percentage', 'fixed']),
        unit: amountText,
        elementId: id.optional(),
      }),
      answer({ account, body: { name, type, unit, elementId } }) {
        const held = discountCodesOf(account);
        const edited = held.codes.find((it) => sameId(it.pdc_id, elementId));
        // An id that matches nothing is refused, so a failed edit never turns into a new code.
        if (elementId !== undefined && !edited) return NO_SUCH_CODE;
        // Names are unique within an account. The edited code is left out of the comparison, so it
        // can be saved under its present name.
        if (held.codes.some((it) => it !== edited && it.pdc_name === name)) return refuse('This code exists already.');
        const fields = { pdc_name: name, pdc_type: type, pdc_unit: unit };
        if (edited) Object.assign(edited, fields);
        else held.codes.unshift({ pdc_id: ++held.lastId, ...fields });
        return ok({}, 'Discount code saved successfully.');
      },
    }),

    endpoint<{ elementId: Id }>({
      path: API_URL.PRACTITIONER_DISCOUNT_CODE_DELETE,
      body: byId,
      answer({ account, body }) {
        const { codes } = discountCodesOf(account);
        const index = codes.findIndex((it) => sameId(it.pdc_id, body.elementId));
        if (index < 0) return NO_SUCH_CODE;
        // Removes the code from the held array itself; a filtered copy would leave the account's
        // list as it was.
        codes.splice(index, 1);
        return ok({}, 'Discount code deleted successfully.');
      },
    }),
  ],
};
