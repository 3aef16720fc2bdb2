import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton, type IconName, Label, ScrollArea, SheetGrip, useLeaving } from '@/components/ui';
import { size, TOUCH_TARGET } from '@/constants';

type Props = {
  title: string;
  /** Stands at the left of the title, unless there is a back arrow. */
  left?: ReactNode;
  /** Wraps the title, as a tour does. */
  aroundTitle?: (title: ReactNode) => ReactNode;
  onBack?: () => void;
  onSave?: () => void;
  onClose?: () => void;
  /** The red or green line. It stays in sight while the content scrolls. */
  message?: ReactNode;
  children: ReactNode;
};

const button = (name: IconName, label: string, onPress?: () => void) =>
  onPress && <IconButton name={name} label={label} size={size(26, 40)} onPress={onPress} />;

/** The frame of every view in the calendar's sheet. */
export function ModalPage({ title, left, aroundTitle, onBack, onSave, onClose, message, children }: Props) {
  const leaving = useLeaving();
  const back = onBack && (() => leaving(onBack));
  const heading = (
    <Label role="heading" bolder align="center" fontSize={size(17, 28)}>
      {title}
    </Label>
  );
  return (
    <>
      <SheetGrip>
        <View style={styles.heading}>
          <View style={styles.side}>{button('arrow-back-ios-new', 'Back', back) ?? left}</View>
          {aroundTitle?.(heading) ?? heading}
          <View style={[styles.side, styles.right]}>
            {button('done', 'Save', onSave) ?? button('close', 'Close', onClose)}
          </View>
        </View>
      </SheetGrip>
      <View style={styles.message}>{message}</View>
      <ScrollArea avoidsKeyboard={false} contentContainerStyle={styles.column}>
        {children}
      </ScrollArea>
    </>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', paddingTop: size(8, 20), paddingHorizontal: size(8, 30) },
  side: { flex: 1, flexDirection: 'row', minWidth: TOUCH_TARGET },
  right: { justifyContent: 'flex-end' },
  message: { paddingHorizontal: size(16, 40), paddingBottom: size(12, 20) },
  column: { gap: size(12, 20), padding: size(16, 40), paddingTop: 0 },
});
