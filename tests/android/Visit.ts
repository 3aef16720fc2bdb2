import type { ParamsOf, RouteName } from '@/navigation/types';
import type { AccountName } from '../../backend/seed';

export type Visit<Params = object> = {
  params?: Params;
  /** Who is signed in; the practitioner unless said otherwise. */
  as?: AccountName;
  /** A text that must be drawn, to tell a screen with its records from an empty one. */
  shows?: string | RegExp;
};

/** How the Android check opens an area's routes. A route that needs nothing needs no row. */
export type Visits = { [Name in RouteName]?: Visit<ParamsOf<Name>> };
