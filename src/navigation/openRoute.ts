import {
  CommonActions,
  createNavigationContainerRef,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import type { Id } from '@/constants/values';
import { Routes, SignedInRoutes, SignedOutRoutes } from './Routes';
import type { ParamsOf, RouteName } from './types';

export const globalNavigation = createNavigationContainerRef<ParamListBase>();

type Stack = typeof Routes.AUTHENTICATED | typeof Routes.NOT_AUTHENTICATED;
type ParamsArgument<Name extends RouteName> =
  {} extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];

function stackOf(name: RouteName): Stack | undefined {
  if (Object.values<string>(SignedInRoutes).includes(name)) return Routes.AUTHENTICATED;
  if (Object.values<string>(SignedOutRoutes).includes(name)) return Routes.NOT_AUTHENTICATED;
}

function currentStack() {
  const root = globalNavigation.isReady() ? globalNavigation.getRootState() : undefined;
  return root?.routes[root.index];
}

/** Tells the screen on top from every other, also from one of the same route. */
export const currentRouteKey = () => (globalNavigation.isReady() ? globalNavigation.getCurrentRoute()?.key : undefined);

export const isRouteOpen = (key: string) =>
  key === currentRouteKey() || !!currentStack()?.state?.routes.some((route) => route.key === key);

/** The screen right under the one on top. */
export const coveredRoute = () => currentStack()?.state?.routes.at(-2)?.name;

/** Opens a route. When it is open already, the stack returns to it and the parameters are merged into its own. */
export function openRoute<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
  const current = currentStack();
  const stack = stackOf(name);
  if (!current || !stack) return;
  // A new stack has no state until it has been drawn once.
  if (current.name === stack && current.state) {
    if (!params && globalNavigation.getCurrentRoute()?.name === name) return;
    globalNavigation.dispatch(CommonActions.navigate(name, params, { merge: true, pop: true }));
  } else {
    globalNavigation.dispatch(CommonActions.navigate(stack, { screen: name, params, initial: false }, { pop: true }));
  }
}

/** What a route shows. A list may be that of one client, and the copy of a record is another record. */
function recordOf(params: object = {}) {
  const { elementId, clientId, duplicateElement } = params as {
    elementId?: Id;
    clientId?: Id;
    duplicateElement?: boolean;
  };
  return duplicateElement ? 'copy' : String(elementId ?? clientId);
}

/** For news of a record that is on top already: it only loads again. */
function reloadIfOnTop(name: RouteName, params?: object) {
  const top = globalNavigation.isReady() ? globalNavigation.getCurrentRoute() : undefined;
  if (!params || top?.name !== name || recordOf(top.params) !== recordOf(params)) return false;
  globalNavigation.dispatch({ ...CommonActions.setParams({ raisedAt: Date.now() }), source: top.key });
  return true;
}

/** Opens a route above all that is open, also when it is open already: nothing half done is closed. */
export function pushRoute<Name extends RouteName>(name: Name, ...params: ParamsArgument<Name>) {
  if (reloadIfOnTop(name, params[0])) return;
  const isOpen = currentStack()?.state?.routes.some((route) => route.name === name);
  if (isOpen) globalNavigation.dispatch(StackActions.push(name, params[0]));
  else openRoute(name, ...params);
}

const openSheets = new Set<{ routeKey: string }>();

/** Something may be half done in a sheet, such as a booking, so its list stays where it is until the sheet is closed. */
export function noteSheet(routeKey: string) {
  const sheet = { routeKey };
  openSheets.add(sheet);
  return () => void openSheets.delete(sheet);
}

/**
 * The same, but one that is open already is closed and opens afresh on top, so that they never pile up. Its screen is
 * not moved there: Android's native stack breaks when screens change places.
 */
export function raiseRoute<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
  if (reloadIfOnTop(name, params)) return;
  const state = currentStack()?.state;
  const isHalfDone = (key?: string) => !params && [...openSheets].some(({ routeKey }) => routeKey === key);
  const open = state?.routes.findLast(
    (route) => route.name === name && recordOf(route.params) === recordOf(params) && !isHalfDone(route.key),
  );
  if (!state || !open) return pushRoute(name, ...([params] as unknown as ParamsArgument<Name>));
  const routes = [...state.routes.filter((route) => route !== open), { name, params }];
  const reset = CommonActions.reset({ ...state, routes, index: routes.length - 1 } as never);
  globalNavigation.dispatch({ ...reset, target: state.key });
}

/** Closes the current screen and opens the route in its place. */
function replaceRoute<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
  globalNavigation.dispatch(StackActions.replace(name, params));
}

/**
 * Like `openRoute`, but the route starts afresh: it keeps nothing of the record that it showed. One that is covered may
 * be half filled in, so it stays, and "Back" finds it.
 */
export function reopenRoute<Name extends RouteName>(name: Name, ...params: ParamsArgument<Name>) {
  if (globalNavigation.isReady() && globalNavigation.getCurrentRoute()?.name === name) replaceRoute(name, ...params);
  else pushRoute(name, ...params);
}

/** Leaves an editor for its list: returns to the route when it is open, else opens it in the editor's place. */
export function closeTo<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
  globalNavigation.dispatch(StackActions.popTo(name, params, { merge: true }));
}

/** Merges parameters into a route further down the stack, without showing it. */
export function tellRoute<Name extends RouteName>(name: Name, params: Partial<ParamsOf<Name>>) {
  for (const route of currentStack()?.state?.routes ?? []) {
    if (route.name === name) globalNavigation.dispatch({ ...CommonActions.setParams(params), source: route.key });
  }
}

export function goBack() {
  if (globalNavigation.canGoBack()) globalNavigation.goBack();
}

/** Closes every screen and starts the stack afresh at its first route. */
export function resetRoot(stack: Stack) {
  if (globalNavigation.isReady()) globalNavigation.resetRoot({ index: 0, routes: [{ name: stack }] });
}

/** Shows `Login` with no signed-in screen behind it. Someone who is signing in keeps what was typed. */
export function returnToLogin() {
  const isSignedOut =
    globalNavigation.isReady() && globalNavigation.getRootState()?.routes[0].name === Routes.NOT_AUTHENTICATED;
  if (isSignedOut) openRoute(Routes.LOGIN);
  else resetRoot(Routes.NOT_AUTHENTICATED);
}
