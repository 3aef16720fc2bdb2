import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Label, RoundButton, Sheet } from '@/components/ui';
import { Color, Dimension, size, TOUCH_TARGET } from '@/constants';
import { Actions, sendInBackground, store } from '@/store';
import { Confetti, Trophy } from './pictures';

type Props = { title?: string; visible: boolean; onClose: () => void };

/** Pages through the store's `milestoneNotifications`. Opening it marks all notifications read. */
export function MilestoneNotificationsModal({ title, visible, onClose }: Props) {
  const heading = title || 'Congratulations!!!';
  useEffect(() => {
    if (visible) sendInBackground(Actions.readNotificationsWatcher, { readAll: 1 });
  }, [visible]);

  return (
    <Sheet
      placement="center"
      label={heading}
      visible={visible}
      onClose={onClose}
      closesOnBackdrop={false}
      style={styles.card}
    >
      <Pages title={heading} onClose={onClose} />
    </Sheet>
  );
}

function Pages({ title, onClose }: { title: string; onClose: () => void }) {
  // As they were at the opening: the owner empties the list while the card is still sliding out.
  const [notifications] = useState(() => store.getState().generalReducer.milestoneNotifications ?? []);
  const [currentIndex, setCurrentIndex] = useState(0);
  const hasNext = currentIndex < notifications.length - 1;

  return (
    <>
      <Confetti />
      <ScrollView contentContainerStyle={styles.content}>
        <Trophy size={size(110, 170)} />
        <Label role="heading" align="center" fontFamily="ProductSans-Bold" fontSize={size(22, 40)}>
          {title}
        </Label>
        <Label aria-live="polite" align="center" color={Color.DARK_GREY} fontSize={size(16, 26)} style={styles.message}>
          {notifications[currentIndex]?.notf_message}
        </Label>
        <RoundButton
          click={hasNext ? () => setCurrentIndex(currentIndex + 1) : onClose}
          height={BUTTON_HEIGHT}
          border_radius={BUTTON_HEIGHT / 2}
          labelStyle={styles.buttonText}
        >
          {hasNext ? 'Next' : 'Close'}
        </RoundButton>
      </ScrollView>
    </>
  );
}

const BUTTON_HEIGHT = size(TOUCH_TARGET, 68);

const styles = StyleSheet.create({
  card: { width: Dimension.relativeWidth(85), maxWidth: '100%', height: Dimension.relativeHeight(50) },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: size(14, 22), paddingVertical: 20 },
  // Room for two lines, so that the button stays under the finger from page to page.
  message: { width: '85%', minHeight: size(44, 68) },
  buttonText: { minWidth: size(80, 140), fontSize: size(16, 26) },
});
