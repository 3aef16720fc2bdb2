// The flows run in a browser. This draws every screen with React Native's Android code, against the local back end.
// One route: npx jest everyRoute -t 'opens Clinics$'. Parameters are in visits/.
import { startLocalBackend, traffic } from './localBackend';
import './nativeMocks';
import { fireEvent, render, screen } from '@testing-library/react-native';
import axios from 'axios';
import { readdirSync } from 'node:fs';
import { resolve } from 'node:path';
import { setTimeout as pass } from 'node:timers/promises';
import { format } from 'node:util';
import { AppRoot } from '@/app/AppRoot';
import { TOUR_DELAYS } from '@/components/ui/tour/viewedTours';
import { StorageKey } from '@/constants';
import { BASE_URL } from '@/constants/config';
import { API_URL } from '@/constants/endpoints';
import { globalNavigation, openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { signedInRoutes } from '@/navigation/signedInRoutes';
import type { RouteName } from '@/navigation/types';
import { storage } from '@/platform/storage';
import { signedOutRoutes } from '@/screens/accounts/routes';
import { endSession, startSession } from '@/services/session';
import { PASSWORD } from '../../backend/seed';
import type { Phone, Visit } from './Visit';

const VISITS = resolve(__dirname, 'visits');
const visits: Partial<Record<RouteName, Visit>> = Object.assign(
  {},
  ...readdirSync(VISITS).map((file) => require(resolve(VISITS, file)).visits),
);

const routes = Object.keys({ ...signedOutRoutes, ...signedInRoutes }) as RouteName[];

const currentRoute = () => (globalNavigation.isReady() ? globalNavigation.getCurrentRoute()?.name : undefined);

async function signIn(account: string) {
  const device = { 'device-token': '', os: 'android', platform: 'android', device_name: 'Test phone' };
  const body = { email: `${account}@example.com`, password: PASSWORD, isRememberMe: false, ...device };
  const { token, user } = (await axios.post(BASE_URL + API_URL.LOGIN, body)).data.data;
  await startSession(token, user);
}

/** Waits until the splash has gone, and the replies have been drawn and have led to no further request. */
async function comeToRest() {
  for (let calm = 0; calm < 5 && traffic.faults.length === 0;) {
    await pass(10);
    calm = traffic.open > 0 || currentRoute() === Routes.MAIN ? 0 : calm + 1;
  }
}

type Drawn = string | { type: string; children: Drawn[] | null };

/** A browser shows such text; Android stops the app. */
function textOutsideText(node: Drawn): string[] {
  if (typeof node === 'string') return [node];
  return /Text/.test(node.type) ? [] : (node.children ?? []).flatMap(textOutsideText);
}

async function checkDrawing() {
  await comeToRest();
  expect(traffic.faults).toEqual([]);
  expect(([screen.toJSON()].flat() as Drawn[]).flatMap(textOutsideText)).toEqual([]);
}

/** Sheets wait for each other's slides, so what is asked for may come a little later. */
async function lastOf<Found>(find: () => Found[], name: string | RegExp) {
  for (let tries = 0; tries < 100 && find().length === 0 && traffic.faults.length === 0; tries++) await pass(50);
  await checkDrawing();
  const found = find().at(-1);
  if (!found) throw new Error(`${name} is not drawn`);
  return found;
}

const phone: Phone = {
  async tap(name) {
    fireEvent.press(await lastOf(() => [...screen.queryAllByText(name), ...screen.queryAllByLabelText(name)], name));
    await checkDrawing();
  },
  sees: async (text) => void (await lastOf(() => screen.queryAllByText(text), text)),
};

/** Two test files take a half each, so that two workers share them. */
export function openRoutes(half: 0 | 1) {
  jest.setTimeout(120_000);
  let stopBackend: (() => void) | undefined;
  beforeAll(async () => void (stopBackend = await startLocalBackend()));
  afterAll(() => stopBackend?.());

  afterEach(() => endSession());

  test.each(routes.filter((_, index) => index % 2 === half))('opens %s', async (name) => {
    const { params, as = 'practitioner', shows, walk } = visits[name] ?? {};
    traffic.faults = [];
    const complain = (...words: unknown[]) => void traffic.faults.push(format(...words));
    jest.spyOn(console, 'error').mockImplementation(complain);
    jest.spyOn(console, 'warn').mockImplementation((...words) => /^\[problem]/.test(words[0]) && complain(...words));

    if (name in signedInRoutes) await signIn(as);
    // Nothing can be measured here, so a tour would cover its screen and never show a way out.
    await storage.setItem(StorageKey.VIEWED_TOURS, JSON.stringify(Object.keys(TOUR_DELAYS)));
    // The app runs on real time here, not in steps of `act`.
    Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
    render(<AppRoot />);
    await comeToRest();
    openRoute(name, params as never);
    await checkDrawing();

    expect(currentRoute()).toBe(name);
    if (shows) expect(screen.getAllByText(shows)).not.toHaveLength(0);
    await walk?.(phone);
  });
}
