/*
 * Lists the e-mails that a user can switch on or off, and saves the choice. `EMAILS` is the single
 * source: the names taken from it build the default choice, the schema for saving and the filter
 * that reads a saved body.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import type { Empty } from '@/services/envelope';
import type { EmailSettingsAnswer } from '@/store/accounts/types';
import { app, type Area, endpoint, nothing, ok, perAccount } from '../area';

const EMAILS = {
  user: {
    account_security: 'Account and security notices',
    booking_created: 'New bookings',
    consent_form_completed: 'Completed consent forms',
    deposit_paid: 'Paid deposits',
    newsletter: 'News and offers',
  },
  prescriber: { prescription_requested: 'New prescription requests', connection_requested: 'New connection requests' },
  non_prescriber: { prescription_answered: 'Answered prescriptions', connection_accepted: 'Accepted connections' },
};

const LOCKED = ['account_security'];
/**
 * The names of all three groups in one flat list, nine in total, so a name must not occur in two
 * groups.
 */
const NAMES = Object.values(EMAILS).flatMap(Object.keys);

/**
 * A new account starts with eight of the nine enabled. The list sits inside an object because
 * `perAccount` returns the same object each time, and saving replaces its `enabled`.
 */
export const emailSettingsOf = perAccount(() => ({ enabled: NAMES.filter((name) => name !== 'newsletter') }));

export const emailSettings: Area = {
  endpoints: [
    endpoint<Empty, EmailSettingsAnswer>({
      path: API_URL.GET_EMAIL_SETTINGS,
      body: nothing,
      answer: ({ account }) =>
        ok({ fields: EMAILS, enabled_fields: emailSettingsOf(account).enabled, disabled_fileds: LOCKED }),
    }),

    endpoint({
      path: API_URL.SAVE_EMAIL_SETTINGS,
      body: z.strictObject({
        'request-from': app,
        ...Object.fromEntries(NAMES.map((name) => [name, z.literal(1).optional()])),
      }),
      answer({ account, body }) {
        // The body is the whole choice, not a change to it: a name that is present is on, and one
        // left out is off.
        emailSettingsOf(account).enabled = NAMES.filter((name) => name in body);
        return ok({}, 'Email settings updated successfully.');
      },
    }),
  ],
};
