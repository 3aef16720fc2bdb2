import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { size } from '@/constants';
import { useToday } from '@/services/today';
import { IconButton } from '../basics/Icon';
import { Label } from '../basics/Label';
import { weekOf, weeksOf } from './days';
import { WeekdayNames, Weeks } from './Weeks';

/** Today's week, which can be pulled open to its month. */
export function WeekCalendar() {
  const today = dayjs(useToday());
  const [isOpen, setOpen] = useState(false);
  const pull = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetY([-10, 10])
    .onEnd(({ translationY }) => setOpen(translationY > 0));

  return (
    <View style={styles.calendar}>
      <GestureDetector gesture={pull}>
        <View collapsable={false}>
          <Label role="heading" bolder align="center" fontSize={size(18, 28)}>
            {today.format('MMMM YYYY')}
          </Label>
          <WeekdayNames />
          <Weeks look="bare" weeks={isOpen ? weeksOf(today) : [weekOf(today)]} month={today.month() + 1} />
        </View>
      </GestureDetector>
      <IconButton
        name={isOpen ? 'expand-less' : 'expand-more'}
        label={isOpen ? 'Show the week' : 'Show the month'}
        onPress={() => setOpen(!isOpen)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ calendar: { alignSelf: 'center', width: '80%' } });
