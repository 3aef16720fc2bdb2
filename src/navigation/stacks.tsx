/*
 * Builds a native stack navigator from a table of routes, once for signed-out and once for
 * signed-in use. Each row of the table becomes a screen, whose header settings are worked out from
 * the route's parameters while the header is drawn. The navigator puts each screen inside
 * `ScreenGuard` through `screenLayout`, so a row needs no guard of its own.
 */
import { createNativeStackNavigator, type NativeStackHeaderProps } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { Color } from '@/constants';
import { signedOutRoutes } from '@/screens/accounts/routes';
import { Header } from './Header';
import { Routes } from './Routes';
import { ScreenGuard } from './ScreenGuard';
import { signedInRoutes } from './signedInRoutes';
import type { RouteEntry, RouteName, RouteTable } from './types';

const Stack = createNativeStackNavigator();

/** The route's row gives the header. Of the screen's own options only a title counts. */
const headerOf = (header: NonNullable<RouteEntry['header']>) =>
  function RouteHeader({ route, options }: NativeStackHeaderProps) {
    // `params` is undefined when a route was opened without any, so a header function gets `{}`
    // and must cope with absent values.
    const settings = typeof header === 'function' ? header(route.params ?? {}) : header;
    return <Header {...settings} title={options.title ?? settings.title} />;
  };

function screenOf([name, { screen, header }]: [string, RouteEntry]) {
  const options = header ? { header: headerOf(header) } : { headerShown: false };
  return <Stack.Screen key={name} name={name} getComponent={screen} options={options} />;
}

const screenOptions = { contentStyle: { backgroundColor: Color.BG_COLOR } };

const guarded = ({ children }: { children: ReactNode }) => <ScreenGuard>{children}</ScreenGuard>;

/**
 * `first` must be a key of `routes`. It decides the opening screen, whatever the order of the
 * table.
 */
function RouteStack({ routes, first }: { routes: RouteTable; first: RouteName }) {
  return (
    <Stack.Navigator initialRouteName={first} screenOptions={screenOptions} screenLayout={guarded}>
      {Object.entries(routes as Record<string, RouteEntry>).map(screenOf)}
    </Stack.Navigator>
  );
}

export const NotAuthenticatedStack = () => <RouteStack routes={signedOutRoutes} first={Routes.LOGIN} />;
export const AuthenticatedStack = () => <RouteStack routes={signedInRoutes} first={Routes.HOME} />;
