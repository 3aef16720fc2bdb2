import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color, DateFormat, size } from '@/constants';
import { FormButton } from '../buttons/FormButton';
import { Sheet } from '../overlay/Sheet';
import { SheetHeading } from '../overlay/SheetHeading';
import { dayOf, daysInMonth, MINUTE_STEP, partsOf, pickable, type TimeParts } from './wallTime';
import { ROWS_ABOVE, Wheel, WHEEL_ROW } from './Wheel';

type Props = {
  visible: boolean;
  title: string;
  /** "date" takes and gives "YYYY-MM-DD", the others "YYYY-MM-DD HH:mm:ss". "time" keeps the day of `value`. */
  mode: 'datetime' | 'time' | 'date';
  /** Where the wheels start; without one, today. */
  value?: string;
  earliest?: string;
  /** Turn `visible` off here. It also comes before `onPick`. */
  onClose: () => void;
  onPick: (picked: string) => void;
};

const YEARS_AROUND = 10;

const range = (first: number, last: number, step = 1) =>
  Array.from({ length: Math.floor((last - first) / step) + 1 }, (_, index) => first + index * step);
const twoDigits = (value: number) => String(value).padStart(2, '0');
const monthName = (month: number) => dayjs(new Date(2000, month - 1, 15)).format('MMM');

/** Wheels for a day, a time of 24 hours in quarters, or both. For a day that is typed, see `DatePicker`. */
export function TimePicker(props: Props) {
  const { visible, title, onClose } = props;
  return (
    <Sheet
      label={title}
      visible={visible}
      onClose={onClose}
      heading={<SheetHeading title={title} icon="close" iconLabel="Cancel" onPress={onClose} />}
    >
      <Wheels {...props} />
    </Sheet>
  );
}

function Wheels({ mode, value, earliest, onClose, onPick }: Props) {
  const [time, setTime] = useState(() => pickable(partsOf(value || dayjs().format(DateFormat.YYYY_MM_DD)), earliest));
  const parts = partsOf(time);
  const [years] = useState(() => range(parts.year - YEARS_AROUND, parts.year + YEARS_AROUND));
  const wheelOf = (name: keyof TimeParts) => ({
    value: parts[name],
    onChange: (turned: number) => setTime(pickable({ ...parts, [name]: turned }, earliest)),
  });

  function confirm() {
    onClose();
    onPick(mode === 'date' ? dayOf(time) : time);
  }

  return (
    <View style={styles.content}>
      <View style={styles.wheels}>
        <View style={styles.band} />
        {mode !== 'time' && (
          <>
            <Wheel label="Day" values={range(1, daysInMonth(parts))} textOf={String} {...wheelOf('day')} />
            <Wheel label="Month" values={range(1, 12)} textOf={monthName} {...wheelOf('month')} />
            <Wheel label="Year" values={years} textOf={String} {...wheelOf('year')} />
          </>
        )}
        {mode === 'datetime' && <View style={styles.gap} />}
        {mode !== 'date' && (
          <>
            <Wheel label="Hour" values={range(0, 23)} textOf={twoDigits} {...wheelOf('hour')} />
            <Wheel label="Minute" values={range(0, 59, MINUTE_STEP)} textOf={twoDigits} {...wheelOf('minute')} />
          </>
        )}
      </View>
      <FormButton click={confirm}>Confirm</FormButton>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignSelf: 'center', width: '100%', maxWidth: 640, gap: 16, padding: size(16, 40), paddingTop: 0 },
  wheels: { flexDirection: 'row' },
  gap: { width: size(20, 40) },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: ROWS_ABOVE * WHEEL_ROW,
    height: WHEEL_ROW,
    borderRadius: 10,
    backgroundColor: Color.MODAL_BACK_COLOR,
  },
});
