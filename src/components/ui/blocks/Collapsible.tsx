import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TOUCH_TARGET } from '@/constants';
import { Ripple } from '../buttons/Ripple';

type Props = {
  /** Drawn in a row. As a function it can show whether the section is open. */
  header: ReactNode | ((isOpen: boolean) => ReactNode);
  /** The header is no button, and the section stays closed. */
  disabled?: boolean;
  startsOpen?: boolean;
  style?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A section that opens and closes on a tap of its header. */
export function Collapsible({ header, disabled, startsOpen = false, style, headerStyle, children }: Props) {
  const [isOpened, setOpened] = useState(startsOpen);
  const isOpen = isOpened && !disabled;
  const title = typeof header === 'function' ? header(isOpen) : header;

  return (
    <View style={style}>
      {disabled ? (
        <View style={[styles.header, headerStyle]}>{title}</View>
      ) : (
        <Ripple aria-expanded={isOpen} onPress={() => setOpened(!isOpen)} style={[styles.header, headerStyle]}>
          {title}
        </Ripple>
      )}
      {isOpen && children}
    </View>
  );
}

const styles = StyleSheet.create({ header: { flexDirection: 'row', alignItems: 'center', minHeight: TOUCH_TARGET } });
