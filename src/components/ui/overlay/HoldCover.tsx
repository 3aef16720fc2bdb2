import { useEffect, useRef, useSyncExternalStore } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { takeFocus } from '@/platform/focus';
import { uploaded } from '@/services/hold';
import { useIsHeld } from '@/store';
import { ApiLoader } from '../screen/ApiLoader';
import { Layer, Overlay } from './Overlay';
import { useBack } from './useBack';

/** Covers the whole window, the header too, while `holdScreen` keeps the screen. */
export function HoldCover() {
  const isHeld = useIsHeld();
  useBack(isHeld);
  if (!isHeld) return null;
  return (
    <Overlay layer={Layer.hold}>
      <Cover />
    </Overlay>
  );
}

function Cover() {
  const cover = useRef<View>(null);
  const share = useSyncExternalStore(uploaded.subscribe, uploaded.get);
  useEffect(() => {
    Keyboard.dismiss();
    return takeFocus(cover.current);
  }, []);
  return (
    <View ref={cover} style={[StyleSheet.absoluteFill, styles.cover]}>
      <ApiLoader note={share === undefined ? undefined : `${Math.floor(share * 100)} % sent`} />
    </View>
  );
}

const styles = StyleSheet.create({ cover: { outlineWidth: 0, outlineStyle: 'solid' } });
