/*
 * Holds the strict request shapes that the marketplace areas share and extend.
 */
import { z } from 'zod';

export const paged = z.strictObject({ page: z.number().min(1) });

export const contact = z.strictObject({
  name: z.string(),
  email: z.string(),
  phone: z.string(),
  phone_no_country: z.string().regex(/^\d+$/),
  user_country_code: z.string().regex(/^[a-z]{2}$/),
});
