/*
 * Answers what card reader application an account has, from a record kept for each account that
 * starts out as null.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import type { CardReaderApplicationAnswer, CardReaderApplicationRequest } from '@/store/merchant/types';
import { type Area, endpoint, id, ok, perAccount } from './area';

export const merchantOf = perAccount((): CardReaderApplicationAnswer => ({ application: null }));

export const merchant: Area = {
  endpoints: [
    endpoint<CardReaderApplicationRequest, CardReaderApplicationAnswer>({
      path: API_URL.GET_CARD_READER_APPLICATION,
      body: z.strictObject({ 'request-from': z.literal('app'), companyId: id.optional() }),
      // Reads the record at each request, so a value set through merchantOf shows in the next
      // answer.
      answer: ({ account }) => ok({ application: merchantOf(account).application }),
    }),
  ],
};
