// What an area of the back end is made of.
import type { Express } from 'express';
import { z } from 'zod';
import type { ListOf } from '@/services/envelope';
import type { Account, Backend, Session } from './Backend';

type Reply<Data> = { success: true; message?: string; data: Data } | { success: false; message: string; data: object };

type Common<Body> = { body: Body; backend: Backend; pathId: string };
type SignedIn = { account: Account; session: Session };

export type Endpoint<Body = unknown, Data = unknown, Caller = SignedIn> = {
  /** A path of `API_URL`. */
  path: string;
  method?: 'GET';
  /** An id follows the path. */
  hasPathId?: true;
  /** A session that was ended from another device may still call it. */
  takesEndedSession?: true;
  /** Strict, so that a misspelt key is noticed. A multipart body arrives as its texts and `File`s. */
  body: z.ZodType<Body>;
  answer: (request: Common<Body> & Caller) => Reply<Data> | Promise<Reply<Data>>;
};

export type Area = {
  endpoints: (Endpoint & { isOpen?: true })[];
  /** Pages and documents outside the web service. */
  pages?: (site: Express, backend: Backend) => void;
};

/** An endpoint for signed-in callers. `Body` and `Data` are the app's own types. */
export const endpoint = <Body, Data = object>(settings: Endpoint<Body, Data>) => settings as Endpoint;

/** An endpoint that needs no token, and ignores a stale one. */
export const openEndpoint = <Body, Data = object>(settings: Endpoint<Body, Data, object>) => ({
  ...(settings as Endpoint),
  isOpen: true as const,
});

export const ok = <Data>(data: Data, message?: string) => ({ success: true as const, message, data });

/** Refuses as the real service does: with status 200. */
export const refuse = (message: string, data: object = {}) => ({ success: false as const, message, data });

// What the bodies of many areas are made of.
export const nothing = z.strictObject({});
export const platform = z.literal('android');
export const app = z.literal('app');
export const bit = z.literal([0, 1]);
export const filled = z.string().min(1);
export const id = z.union([z.number().int(), z.string().regex(/^\d+$/)]);
export const byId = z.strictObject({ elementId: id });

/** Whether a search for what was typed finds the text. */
export const matches = (text?: string | null, typed?: string | null) =>
  (text ?? '').toLowerCase().includes((typed ?? '').trim().toLowerCase());

/** One page of the rows, or all of them for a `limit` of -1. */
export function pageOf<Row>(rows: Row[], { page = 1, limit = 10 }: { page?: number; limit?: number }): ListOf<Row> {
  return { elements: limit === -1 ? rows : rows.slice((page - 1) * limit, page * limit), total: rows.length };
}

function seededOnce<Owner extends object, State extends object>(seed: (owner: Owner) => State) {
  const states = new WeakMap<Owner, State>();
  return (owner: Owner) => states.get(owner) ?? states.set(owner, seed(owner)).get(owner)!;
}

/** An area's records of each account, seeded when they are first asked for. Tests read and change them too. */
export const perAccount = <State extends object>(seed: (account: Account) => State) => seededOnce(seed);

/** The same for records that several accounts see: a catalogue, a connection, a conversation. They name users by id. */
export const shared = <State extends object>(seed: (backend: Backend) => State) => seededOnce(seed);
