import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormButton, Label } from '@/components/ui';
import { Color, size } from '@/constants';
import { onConnected } from '@/platform/network';

/** Stands over a month that could not be loaded. It tries again by itself when the connection is back. */
export function MonthNotice({ onRetry }: { onRetry: () => void }) {
  const retry = useEffectEvent(onRetry);
  useEffect(() => onConnected(() => retry()), []);

  return (
    <View role="alert" style={styles.notice}>
      <Label color={Color.RED} fontSize={size(14, 22)} style={styles.text}>
        This month could not be loaded.
      </Label>
      <FormButton outlined click={onRetry}>
        TRY AGAIN
      </FormButton>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(12, 20),
    paddingHorizontal: size(16, 28),
    paddingVertical: size(8, 14),
  },
  text: { flex: 1 },
});
