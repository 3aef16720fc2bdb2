import { lazy, Suspense } from 'react';
import { StatusBar } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { initialWindowMetrics, SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { AlertHost, Banner, HoldCover, OverlayRoot, SourceSheet } from '@/components/ui';
import { CommonStyle } from '@/constants';
import { askedKitSection } from '@/platform/devTools';
import { store } from '@/store';
import { RootStack } from './RootStack';

const Gallery = lazy(() => import('./gallery/Gallery'));
const kitSection = askedKitSection();

export function AppRoot() {
  return (
    <GestureHandlerRootView style={CommonStyle.container}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <KeyboardProvider>
          <Provider store={store}>
            <SafeAreaView style={CommonStyle.container}>
              {/* Android 15 ignores the colour and shows the white safe area, where only dark signs can be read. */}
              <StatusBar backgroundColor="grey" barStyle="dark-content" />
              <OverlayRoot>
                {kitSection === null ? (
                  <RootStack />
                ) : (
                  <Suspense>
                    <Gallery only={kitSection} />
                  </Suspense>
                )}
                <SourceSheet />
                <HoldCover />
                <AlertHost />
                <Banner />
              </OverlayRoot>
            </SafeAreaView>
          </Provider>
        </KeyboardProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}
