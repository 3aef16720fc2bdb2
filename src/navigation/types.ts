import type { ComponentType } from 'react';
import type { HeaderSettings } from './headers';
import type { Routes } from './Routes';

export type RouteName = (typeof Routes)[keyof typeof Routes];

/** The parameters of each route that has any. Every area adds its own in its `routes.ts`. */
export interface RouteParams {}

export type ParamsOf<Name extends RouteName> = Name extends keyof RouteParams
  ? RouteParams[Name]
  : Record<string, never>;

export type RouteEntry<Name extends RouteName = RouteName> = {
  /** A function, so that the screen's code runs when it is first opened. */
  screen: () => ComponentType;
  /** Without it the route has no header. */
  header?: HeaderSettings | ((params: Partial<ParamsOf<Name>>) => HeaderSettings);
};

export type RouteTable = { [Name in RouteName]?: RouteEntry<Name> };
