import type { ParamsOf, RouteName } from '@/navigation/types';
import type { AccountName } from '../../backend/seed';

/** Each step waits for its replies, and then checks all that is drawn. */
export type Phone = {
  /** Taps the last control of this name, as soon as there is one. */
  tap(name: string | RegExp): Promise<void>;
  sees(text: string | RegExp): Promise<void>;
};

export type Visit<Params = object> = {
  params?: Params;
  /** Who is signed in; the practitioner unless said otherwise. */
  as?: AccountName;
  /** A text that must be drawn, to tell a screen with its records from an empty one. */
  shows?: string | RegExp;
  /** Goes on to what the screen draws only later, such as its sheets. */
  walk?: (phone: Phone) => Promise<void>;
};

/** How the Android check opens an area's routes. A route that needs nothing needs no row. */
export type Visits = { [Name in RouteName]?: Visit<ParamsOf<Name>> };
