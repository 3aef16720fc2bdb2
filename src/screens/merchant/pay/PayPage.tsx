// The blue page of NuvelaPay, and what stands on it.
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName, Label, Logo, Ripple, Screen } from '@/components/ui';
import { Color, CommonStyle, Fonts, size } from '@/constants';

export function PayPage({ children, style, ...screen }: ComponentProps<typeof Screen>) {
  return (
    <Screen scrolls {...screen} style={[styles.ground, style]}>
      <View style={[CommonStyle.column, styles.column]}>
        <View accessible role="img" aria-label="NuvelaPay" style={styles.logo}>
          <Logo size={size(52, 84)} color={Color.WHITE} />
          <PayText fontFamily={Fonts.Bold} fontSize={size(34, 56)}>
            NuvelaPay
          </PayText>
        </View>
        {children}
      </View>
    </Screen>
  );
}

export const PayText = (label: ComponentProps<typeof Label>) => (
  <Label color={Color.WHITE} fontSize={size(16, 25)} {...label} />
);

export function PayButton({ text, icon, onPress }: { text: string; icon?: IconName; onPress: () => void }) {
  return (
    <Ripple aria-label={text} onPress={onPress} style={styles.button}>
      {icon && <Icon name={icon} size={size(24, 36)} />}
      <Label bolder fontSize={size(17, 26)}>
        {text}
      </Label>
    </Ripple>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: Color.PRIMARY },
  column: { gap: size(24, 40), paddingVertical: size(24, 48) },
  logo: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: size(12, 20) },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    gap: size(8, 14),
    minWidth: '56%',
    height: size(50, 72),
    paddingHorizontal: size(24, 36),
    borderRadius: size(25, 36),
    backgroundColor: Color.WHITE,
  },
});
