import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { globalNavigation, goBack, openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { AuthenticatedStack, NotAuthenticatedStack } from '@/navigation/stacks';
import { setBackKeyDefault } from '@/platform/backKey';
import { offerRoutesToTests } from '@/platform/devTools';
import { Main } from './Main';

const Root = createNativeStackNavigator();

setBackKeyDefault(goBack);
offerRoutesToTests(openRoute);

export function RootStack() {
  return (
    <NavigationContainer ref={globalNavigation} documentTitle={{ enabled: false }}>
      <Root.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        <Root.Screen name={Routes.MAIN} component={Main} />
        <Root.Screen name={Routes.NOT_AUTHENTICATED} getComponent={() => NotAuthenticatedStack} />
        <Root.Screen name={Routes.AUTHENTICATED} getComponent={() => AuthenticatedStack} />
      </Root.Navigator>
    </NavigationContainer>
  );
}
