import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/ui';
import { BannerColor, Color, CommonStyle, size } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { goBack } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { PayButton, PayPage, PayText } from './PayPage';

const SIGNS = {
  'confirmation-tick': { name: 'check', color: BannerColor.success },
  'cross-tick': { name: 'close', color: BannerColor.error },
} as const;

/** The outcome of the onboarding, or of a payment. */
export function YottaResponseScreen() {
  const {
    screenTitle = 'Response',
    contentTitle,
    contentMessage,
    buttonText = 'PRESS TO CONTINUE',
    iconImage,
    onGoBack,
  } = useParams(Routes.YOTTA_RESPONSE_SCREEN);
  const sign = iconImage && SIGNS[iconImage];

  function close() {
    goBack();
    if (onGoBack) setTimeout(onGoBack, 10);
  }

  return (
    <PayPage style={styles.page}>
      <View role="region" aria-label={screenTitle} style={styles.outcome}>
        {!!contentTitle && (
          <PayText role="heading" bolder align="center" fontSize={size(32, 52)}>
            {contentTitle}
          </PayText>
        )}
        {!!contentMessage && (
          <PayText align="center" fontSize={size(18, 28)} style={styles.message}>
            {contentMessage}
          </PayText>
        )}
        {sign && <Sign key={iconImage} {...sign} />}
      </View>
      <PayButton text={buttonText} onPress={close} />
    </PayPage>
  );
}

function Sign(icon: (typeof SIGNS)[keyof typeof SIGNS]) {
  const [scale] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const growing = Animated.spring(scale, { toValue: 1, friction: 5, useNativeDriver: Platform.OS !== 'web' });
    growing.start();
    return () => growing.stop();
  }, [scale]);

  return (
    <Animated.View style={[CommonStyle.contentCenter, styles.disc, { transform: [{ scale }] }]}>
      <Icon {...icon} size={DISC * 0.65} />
    </Animated.View>
  );
}

const DISC = size(120, 190);

const styles = StyleSheet.create({
  page: { justifyContent: 'center' },
  outcome: { alignItems: 'center', gap: size(12, 20), marginVertical: size(24, 40) },
  message: { maxWidth: '80%' },
  disc: { width: DISC, height: DISC, marginTop: size(20, 32), borderRadius: DISC / 2, backgroundColor: Color.WHITE },
});
