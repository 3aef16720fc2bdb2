import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { globalNavigation, goBack, openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { AuthenticatedStack, NotAuthenticatedStack } from '@/navigation/stacks';
import { setBackKeyDefault } from '@/platform/backKey';
import { offerRoutesToTests, offerStateToTests } from '@/platform/devTools';
import { followScreens } from '@/services/alerts';
import { asksBeforeLeaving, leaveScreen } from '@/services/leaving';
import { createNotificationListeners } from '@/services/notifications';
import { Actions, dispatch, store } from '@/store';
import { Main } from './Main';

const Root = createNativeStackNavigator();

offerRoutesToTests(openRoute, () => globalNavigation.getCurrentRoute());
offerStateToTests(store.getState);

/** A tapped notification's data waits in the store until `Home` opens its screen. */
function listenToNotifications() {
  const listening = createNotificationListeners((data) => dispatch(Actions.updateNotificationData(data)));
  return () => void listening.then((stop) => stop());
}

export function RootStack() {
  useEffect(() => listenToNotifications(), []);
  useEffect(() => setBackKeyDefault(() => leaveScreen(goBack), asksBeforeLeaving), []);

  return (
    <NavigationContainer ref={globalNavigation} documentTitle={{ enabled: false }} onStateChange={followScreens}>
      <Root.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        <Root.Screen name={Routes.MAIN} component={Main} />
        <Root.Screen name={Routes.NOT_AUTHENTICATED} getComponent={() => NotAuthenticatedStack} />
        <Root.Screen name={Routes.AUTHENTICATED} getComponent={() => AuthenticatedStack} />
      </Root.Navigator>
    </NavigationContainer>
  );
}
