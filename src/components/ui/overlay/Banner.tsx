import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { BannerColor, Color, Shadow, size } from '@/constants';
import { DropDownHolder, type MessageType } from '@/services/banner';
import { useIsHeld } from '@/store';
import { Icon, type IconName } from '../basics/Icon';
import { Label } from '../basics/Label';
import { Layer, Overlay } from './Overlay';

type Message = { type: MessageType; title: string; text: string };

const SHOWN_FOR = 6000;
const ICONS: Record<MessageType, IconName> = {
  error: 'error-outline',
  success: 'check-circle-outline',
  warn: 'info-outline',
};

/** Draws what `showMessage` says, above everything else. A tap closes it early. */
export function Banner() {
  const [message, setMessage] = useState<Message>();
  useEffect(() => DropDownHolder.setDropDown((type, title, text) => setMessage({ type, title, text })), []);
  useEffect(() => {
    if (!message) return;
    const timer = setTimeout(() => setMessage(undefined), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [message]);

  // Whoever sends again has dealt with what was wrong.
  const isHeld = useIsHeld();
  const [wasHeld, setWasHeld] = useState(isHeld);
  if (wasHeld !== isHeld) {
    setWasHeld(isHeld);
    if (isHeld && message?.type === 'error') setMessage(undefined);
  }

  if (!message) return null;
  return (
    <Overlay layer={Layer.banner} covers={false}>
      <Bar {...message} onPress={() => setMessage(undefined)} />
    </Overlay>
  );
}

function Bar({ type, title, text, onPress }: Message & { onPress: () => void }) {
  const offset = useSharedValue(-100);
  useEffect(() => offset.set(withTiming(0, { duration: 200 })), [offset]);
  const dropping = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  return (
    <Animated.View testID="banner" role="alert" aria-live="assertive" style={dropping}>
      <Pressable onPress={onPress} style={[styles.bar, { backgroundColor: BannerColor[type] }]}>
        <Icon name={ICONS[type]} color={Color.WHITE} size={size(28, 40)} />
        <View style={styles.texts}>
          {!!title && (
            <Label bolder color={Color.WHITE} fontSize={size(16, 24)}>
              {title}
            </Label>
          )}
          <Label color={Color.WHITE} fontSize={size(14, 21)}>
            {text}
          </Label>
        </View>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: size(60, 90),
    padding: size(12, 18),
    boxShadow: Shadow.RAISED,
  },
  texts: { flex: 1 },
});
