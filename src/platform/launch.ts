import { registerRootComponent } from 'expo';
import { loadAsync } from 'expo-font';
import * as SplashScreen from 'expo-splash-screen';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { fontFiles } from '@/assets/fonts';

export function launch(name: string, Root: ComponentType) {
  void SplashScreen.preventAutoHideAsync();
  AppRegistry.registerComponent(name, () => Root);
  // The generated native project and the browser page ask for Expo's own name.
  registerRootComponent(Root);
}

export const loadFonts = () => loadAsync(fontFiles);

export const hideSplash = () => SplashScreen.hide();
