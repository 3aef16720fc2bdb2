import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Logo } from '@/components/ui';
import { Color, CommonStyle, size } from '@/constants';
import { resetRoot } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { signedInRoutes } from '@/navigation/signedInRoutes';
import { hideSplash, loadFonts } from '@/platform/launch';
import { deviceToken } from '@/platform/push';
import { logProblem } from '@/services/log';
import { API, readStoredUser } from '@/services/session';
import { Actions, dispatch } from '@/store';
import { splashOver } from './startUp';

async function start() {
  void deviceToken().then((token) => dispatch(Actions.setFcmToken(token)));
  const fonts = loadFonts().catch((error) => logProblem('The fonts could not be loaded', error));
  // Read afresh: Android can show `Main` again while the app's code lives on.
  const isSignedIn = (await readStoredUser()) !== '';
  // Runs the code of `Home` now, while there is nothing else to do.
  if (isSignedIn) signedInRoutes.Home?.screen?.();
  await Promise.all([splashOver, fonts, API.updateLoginStatus()]);
  resetRoot(isSignedIn ? Routes.AUTHENTICATED : Routes.NOT_AUTHENTICATED);
  hideSplash();
}

/** The splash. On Android the system's own splash covers it. */
export function Main() {
  useEffect(() => void start(), []);

  return (
    <View role="img" aria-label="Nuvela Consent is starting" style={[CommonStyle.contentCenter, styles.splash]}>
      <Logo size={size(110, 180)} color={Color.WHITE} />
    </View>
  );
}

const styles = StyleSheet.create({ splash: { flex: 1, backgroundColor: Color.PRIMARY } });
