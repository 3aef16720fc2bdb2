import { useNavigation, useRoute } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Boundary, FormButton, Icon, Label } from '@/components/ui';
import { Color, size } from '@/constants';
import { logProblem } from '@/services/log';
import { goBack } from './openRoute';

/** Stands in for a screen that has thrown, so that the rest of the app lives on. */
export function ScreenGuard({ children }: { children: ReactNode }) {
  const route = useRoute().name;
  const navigation = useNavigation();
  const [isBroken, setBroken] = useState(false);

  function onError(error: unknown) {
    logProblem('A screen broke', error, { route });
    setBroken(true);
  }

  if (!isBroken) return <Boundary onError={onError}>{children}</Boundary>;
  return (
    <View style={styles.page}>
      <Icon name="error-outline" size={size(56, 84)} color={Color.GREY} style={styles.icon} />
      <Label role="alert" align="center" color={Color.DARK_GREY} fontSize={size(17, 26)} mb={size(10, 16)}>
        Sorry, this screen could not be shown.
      </Label>
      <FormButton click={() => setBroken(false)}>Try again</FormButton>
      {navigation.canGoBack() && (
        <FormButton outlined click={goBack}>
          Go back
        </FormButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignSelf: 'center',
    justifyContent: 'center',
    width: '100%',
    maxWidth: size(360, 520),
    gap: size(14, 24),
    padding: 24,
  },
  icon: { alignSelf: 'center' },
});
