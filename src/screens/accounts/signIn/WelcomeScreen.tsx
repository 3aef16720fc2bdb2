import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label, Logo, Ripple, RoundButton, Screen } from '@/components/ui';
import { Color, CommonStyle, size, TOUCH_TARGET } from '@/constants';
import { Backdrop } from './Backdrop';
import { WHITE_TEXT } from './whiteLook';

type Props = {
  heading?: string;
  action: string;
  onSubmit: () => void;
  /** The way to the other of the two screens. */
  other: { question: string; link: string; onPress: () => void };
  children: ReactNode;
};

/** The frame of `Login` and `Register`: white on the brand blue. */
export function WelcomeScreen({ heading, action, onSubmit, other, children }: Props) {
  return (
    <Screen scrolls style={styles.page}>
      <Backdrop />
      <View style={[CommonStyle.column, styles.column]}>
        <View style={styles.brand}>
          <Logo size={size(88, 140)} color={Color.WHITE} />
          <Label color={Color.WHITE} fontFamily="Calibre-Medium" fontSize={size(18, 28)} style={styles.name}>
            Nuvela Consent
          </Label>
        </View>
        {!!heading && (
          <Label role="heading" bolder align="center" color={Color.WHITE} fontSize={size(30, 48)} mb={size(6, 10)}>
            {heading}
          </Label>
        )}
        {children}
        <RoundButton
          click={onSubmit}
          height={size(50, 72)}
          border_radius={size(8, 12)}
          backgroundColor={Color.WHITE}
          borderColor={Color.WHITE}
          textColor={Color.PRIMARY}
          labelStyle={styles.action}
        >
          {action}
        </RoundButton>
        <View style={styles.other}>
          <Label style={WHITE_TEXT}>{other.question}</Label>
          <WhiteLink onPress={other.onPress}>{other.link}</WhiteLink>
        </View>
      </View>
    </Screen>
  );
}

export function WhiteLink({ onPress, children }: { onPress: () => void; children: string }) {
  return (
    <Ripple role="link" onPress={onPress} style={styles.link}>
      <Label bolder style={WHITE_TEXT}>
        {children}
      </Label>
    </Ripple>
  );
}

const styles = StyleSheet.create({
  page: { justifyContent: 'center', backgroundColor: Color.PRIMARY },
  column: { gap: size(12, 22), paddingVertical: size(24, 48) },
  brand: { alignItems: 'center', gap: size(10, 16), marginBottom: size(24, 40) },
  name: { letterSpacing: 1 },
  action: { fontFamily: 'ProductSans-Bold', fontSize: size(17, 26) },
  other: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', columnGap: 6 },
  link: { justifyContent: 'center', minHeight: TOUCH_TARGET, minWidth: TOUCH_TARGET },
});
