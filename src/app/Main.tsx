import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Logo } from '@/components/ui';
import { Color, CommonStyle, size } from '@/constants';
import { resetRoot } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { signedInRoutes } from '@/navigation/signedInRoutes';
import { removePicked } from '@/platform/files';
import { hideSplash, loadFonts } from '@/platform/launch';
import { deviceToken } from '@/platform/push';
import { showAlert } from '@/services/alerts';
import { heldWork } from '@/services/hold';
import { logProblem } from '@/services/log';
import { endedOnPickerTrip } from '@/services/pickerTrip';
import { API, readStoredUser } from '@/services/session';
import { Actions, dispatch } from '@/store';
import { splashOver } from './startUp';

const LOST_FORM =
  'Android closed the app while you were taking or choosing a picture or file. What you had not saved is lost. Please enter it again.';

async function start() {
  // Android can show `Main` again while the app's code lives on. So the stored user is read afresh, and nothing waits
  // any longer for a picker that went with the last activity.
  heldWork.set([]);
  void deviceToken().then((token) => dispatch(Actions.setFcmToken(token)));
  const fonts = loadFonts().catch((error) => logProblem('The fonts could not be loaded', error));
  const isSignedIn = (await readStoredUser()) !== '';
  const hasLostForm = await endedOnPickerTrip();
  removePicked().catch((error) => logProblem('The picked files could not be removed', error));
  // Runs the code of `Home` now, while there is nothing else to do.
  if (isSignedIn) signedInRoutes.Home?.screen?.();
  await Promise.all([splashOver, fonts, API.updateLoginStatus()]);
  resetRoot(isSignedIn ? Routes.AUTHENTICATED : Routes.NOT_AUTHENTICATED);
  hideSplash();
  if (hasLostForm && isSignedIn) showAlert('', LOST_FORM);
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
