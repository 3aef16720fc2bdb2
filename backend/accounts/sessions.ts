/*
 * Starts, lists and ends sessions. Signing in adds one to `backend.sessions` and hands out its
 * token; the list shows an account's live ones with their tokens, and such a token lets one device
 * log out another. An ended session is flagged and not removed, so it can still be found later.
 */
import dayjs from 'dayjs';
import { z } from 'zod';
import { DateFormat } from '@/constants/DateFormat';
import { API_URL } from '@/constants/endpoints';
import type { ListOf } from '@/services/envelope';
import type { SessionQuery, SignInAnswer, SignInRequest, UserSessionRecord } from '@/store/accounts/types';
import { app, type Area, endpoint, ok, openEndpoint, pageOf, platform, refuse } from '../area';
import type { Account, Backend } from '../Backend';
import { accountAt, mailCode } from './mailedCodes';

/**
 * Compares account objects, not ids, and keeps the order in which the sessions began.
 */
export const liveSessionsOf = (backend: Backend, account: Account) =>
  backend.sessions.filter((session) => session.account === account && !session.isEnded);

export const sessions: Area = {
  endpoints: [
    openEndpoint<SignInRequest, SignInAnswer>({
      path: API_URL.LOGIN,
      body: z.strictObject({
        email: z.string(),
        password: z.string(),
        'device-token': z.string(),
        isRememberMe: z.boolean(),
        os: platform,
        device_name: z.string().min(1),
        platform,
      }),
      answer({ body, backend }) {
        const account = accountAt(backend, body.email);
        // For an unknown address `account?.password` is undefined, which differs from any text, so
        // both cases share one refusal.
        if (account?.password !== body.password) return refuse('Invalid email or password.');
        if (!account.isVerified) {
          // Sends a new code at every such attempt, and the code mailed before stops working.
          mailCode(backend, account, 'verification');
          return refuse('Please verify your email address.', { user_email_unverified: 1 });
        }
        return ok({ token: backend.startSession(account, body.device_name).token, user: account.user });
      },
    }),

    endpoint({
      path: API_URL.LOGOUT,
      takesEndedSession: true,
      body: z.strictObject({ remote_request: z.literal(1).optional() }),
      answer({ session }) {
        // May run on a session that another device has ended already, and then has no further
        // effect.
        session.isEnded = true;
        return ok({});
      },
    }),

    endpoint<SessionQuery, ListOf<UserSessionRecord>>({
      path: API_URL.GET_USER_SESSIONS,
      body: z.strictObject({ page: z.number().min(1), 'request-from': app }),
      answer({ account, body, backend }) {
        // `map` makes a new array, so the `reverse` below leaves `backend.sessions` in its own
        // order.
        const records = liveSessionsOf(backend, account).map((session) => ({
          log_tok_id: session.id,
          log_tok_token: session.token,
          device_type: session.device,
          loggedin_date: dayjs(session.startedAt).format(DateFormat.dd_MMM_yyyy_hh_mm_a),
        }));
        // Newest first. The body has no `limit`, so a page holds ten: of 12 sessions, page 2 shows
        // the two oldest.
        return ok(pageOf(records.reverse(), body));
      },
    }),

    endpoint<{ token: string }>({
      path: API_URL.LOGOUT_REQUEST,
      body: z.strictObject({ token: z.string() }),
      answer({ account, body, backend }) {
        // Ended ones count too: the other device may have obeyed the notice already.
        const session = backend.sessions.find((it) => it.account === account && it.token === body.token);
        // A token of another account is refused like an unknown one, since the search asks for
        // both account and token.
        if (!session) return refuse('This session could not be found.');
        session.isEnded = true;
        return ok({}, 'The device has been logged out.');
      },
    }),
  ],
};
