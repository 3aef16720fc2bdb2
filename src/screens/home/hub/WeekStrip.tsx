/*
 * Shows the current month and year over a strip of the week with the calendar events from the
 * store. The card and its days share one handler, which opens the calendar, or the "coming soon"
 * screen for partner accounts.
 */
import dayjs from 'dayjs';
import { Pressable, StyleSheet, View } from 'react-native';
import { CurrentWeek, Label } from '@/components/ui';
import { byWidth, Color, DateFormat, size } from '@/constants';
import { Routes } from '@/navigation/Routes';
import { useToday } from '@/services/today';
import { useStore } from '@/store';
import type { UserRecord } from '@/store/accounts/types';
import { openFeature } from './destinations';
import { CARD_RADIUS } from './look';

export function WeekStrip({ user }: { user: UserRecord | null }) {
  // Month and year are both formatted from this one value, so they agree when the year turns.
  const today = dayjs(useToday());
  const calendarEvents = useStore((state) => state.generalReducer.calendarEvents);
  // Takes no argument, so the day that was pressed is not passed on: the calendar opens the same
  // way from any day.
  const openCalendar = () => openFeature(user, Routes.CALENDAR_RECORDS);

  // Screen readers and the keyboard use the days, which lead where the card does.
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={openCalendar} style={styles.card}>
      <View style={styles.heading}>
        <Label bolder uppercase color={Color.WHITE} fontSize={size(18, 24)}>
          {today.format(DateFormat.MMMM)}
        </Label>
        <Label bolder color={Color.WHITE} fontSize={size(18, 24)}>
          {today.format(DateFormat.YYYY)}
        </Label>
      </View>
      <CurrentWeek data={calendarEvents} onDayPress={openCalendar} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: byWidth(150, 200),
    justifyContent: 'center',
    padding: size(6, 10),
    borderRadius: CARD_RADIUS,
    backgroundColor: Color.PRIMARY_SHOP,
  },
  heading: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: size(8, 18) },
});
