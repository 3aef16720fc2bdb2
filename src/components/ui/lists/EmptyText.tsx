import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color, CommonStyle, Dimension, size } from '@/constants';
import { useIsLoading } from '@/store';
import { Icon } from '../basics/Icon';
import { Label } from '../basics/Label';
import { FormButton } from '../buttons/FormButton';

/** What a list without rows says, once nothing is loading. */
export const EmptyText = ({ text }: { text: string }) => <Notice icon="inbox" text={text} />;

/** What stands in place of records that could not be loaded: to say that there are none would be untrue. */
export const LoadFailed = ({ onRetry }: { onRetry: () => void }) => (
  <Notice icon="cloud-off" text="This could not be loaded.">
    <FormButton outlined click={onRetry} style={styles.retry}>
      TRY AGAIN
    </FormButton>
  </Notice>
);

type Props = { icon: ComponentProps<typeof Icon>['name']; text: string; children?: ReactNode };

function Notice({ icon, text, children }: Props) {
  if (useIsLoading()) return null;
  return (
    <View style={[CommonStyle.contentCenter, CommonStyle.padder, styles.notice]}>
      <View style={[CommonStyle.contentCenter, styles.tray]}>
        <Icon name={icon} color={Color.PRIMARY_LIGHT} size={TRAY / 2} />
      </View>
      <Label align="center" fontSize={size(18, 26)} mt={size(14, 22)}>
        {text}
      </Label>
      {children}
    </View>
  );
}

const TRAY = size(76, 120);

const styles = StyleSheet.create({
  notice: { height: Dimension.relativeHeight(50) },
  tray: { width: TRAY, height: TRAY, borderRadius: TRAY / 2, backgroundColor: Color.LIGHT_COLOR },
  retry: { width: size(180, 280), marginTop: size(18, 28) },
});
