/*
 * Keeps the saved payment cards of each account, lets checkout add one after a payment, and
 * removes one on request.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { type Id, sameId } from '@/constants/values';
import { type Area, endpoint, id, ok, perAccount, refuse } from '../area';
import type { Account } from '../Backend';
import { hasRecords } from '../seed';

/**
 * The card details are a JSON string inside the record, so a reader has to parse them separately.
 */
const savedCard = (usla_id: number, paymentBrand: string, last4Digits: string) => ({
  usla_id,
  usla_additional_data: JSON.stringify({
    cardDetails: { paymentBrand, last4Digits, expiryMonth: '08', expiryYear: '2031' },
  }),
});

export const checkoutOf = perAccount((account) => ({
  cards: hasRecords(account) ? [savedCard(1, 'VISA', '4242'), savedCard(2, 'MASTER', '4444')] : [],
}));

/**
 * Shared by all accounts and starting at 2, because the seeded cards use 1 and 2. The first new
 * card gets id 3 and the digits 1003.
 */
let lastCardId = 2;

export const saveNewCard = (account: Account) =>
  void checkoutOf(account).cards.push(savedCard(++lastCardId, 'VISA', String(1000 + lastCardId)));

export const cards: Area = {
  endpoints: [
    endpoint<{ registartionId: Id }>({
      path: API_URL.REMOVE_ZING_CARD,
      body: z.strictObject({ registartionId: id }),
      answer({ account, body }) {
        const { cards } = checkoutOf(account);
        const index = cards.findIndex((card) => sameId(card.usla_id, body.registartionId));
        // This check must come before the splice, where an index of -1 would remove the last card.
        if (index < 0) return refuse('This card could not be found.');
        cards.splice(index, 1);
        return ok({}, 'Card removed successfully.');
      },
    }),
  ],
};
