import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { EmptyText, IconButton, Label, Ripple } from '@/components/ui';
import { Color, DateFormat, size } from '@/constants';
import { askYesOrNo } from '@/services/alerts';
import { Actions, useSave } from '@/store';
import type { DayEntry } from '@/store/calendar/types';
import { capitalizeEveryWord, colorOf } from './entries';
import { Hint } from './Hint';
import { useSuccessLine } from './messageLine';
import { ModalPage } from './ModalPage';
import type { Purpose } from './useCalendarModal';
import type { Diary } from './useDiary';

type Props = {
  diary: Diary;
  onAdd: () => void;
  onOpen: (entry: DayEntry, purpose: Purpose) => void;
  onClose: () => void;
};

const TOUR = 'Here you can start creating client bookings as well as personal events and adding clinic dates.';

export function DayList({ diary, onAdd, onOpen, onClose }: Props) {
  const [successLine, showSuccess] = useSuccessLine();
  const deleteEntry = useSave(Actions.calendarRecordDeleteWatcher);

  const removeCalendarRecord = ({ cld_rc_id: elementId }: DayEntry) =>
    askYesOrNo('Warning', 'Are you sure you want to remove this record?', () =>
      deleteEntry({ elementId }, (reply) => {
        showSuccess(reply.message);
        diary.noteDeleted(elementId);
      }),
    );

  return (
    <ModalPage
      title={dayjs(diary.day).format(DateFormat.ddd_dd_MMM_YYYY)}
      message={successLine}
      onClose={onClose}
      left={
        <Hint label="About adding" text={TOUR} runsOnceAs="AddEvent">
          <IconButton name="add-circle" label="Add" size={size(30, 44)} onPress={onAdd} />
        </Hint>
      }
    >
      {diary.sections.map(({ title, hours, entries }) => (
        <View key={title} role="group" aria-label={title}>
          <View style={styles.header}>
            <Label bolder color={Color.DARK_GREY} fontSize={size(14, 22)}>
              {title}
            </Label>
            <Label color={Color.GREY} fontSize={size(12, 20)}>
              {hours}
            </Label>
          </View>
          {entries.map((entry) => (
            <Row key={entry.cld_rc_id} entry={entry} onOpen={onOpen} onDelete={removeCalendarRecord} />
          ))}
        </View>
      ))}
      {diary.sections.length === 0 && (
        <EmptyText text={diary.search ? 'Nothing on this day matches your search' : 'Events yet to be created'} />
      )}
    </ModalPage>
  );
}

type RowProps = Pick<Props, 'onOpen'> & { entry: DayEntry; onDelete: (entry: DayEntry) => void };

function Row({ entry, onOpen, onDelete }: RowProps) {
  const title = capitalizeEveryWord(entry.cld_rc_title);
  const color = colorOf(entry);
  const isBooking = entry.cld_rc_type === 'booking';
  const times = entry.eventTimeType === 'text' ? [entry.eventTimeText] : [entry.eventTimeStart, entry.eventTimeEnd];
  const icon = { size: size(21, 32), style: styles.icon };

  return (
    <View style={styles.row}>
      <Ripple onPress={() => onOpen(entry, 'edit')} style={styles.entry}>
        <View style={styles.times}>
          {times.map((time, index) => (
            <Label key={index} bolder color={color} fontSize={size(12, 20)}>
              {time}
            </Label>
          ))}
        </View>
        <View style={[styles.bar, { backgroundColor: color }]} />
        <View style={styles.texts}>
          <Label bolder doubleLine color={Color.DARK_GREY} fontSize={size(15, 24)}>
            {title}
          </Label>
          {isBooking && (
            <Label doubleLine color={Color.GREY} fontSize={size(12, 19)}>
              {entry.treatment_names?.join(', ')}
            </Label>
          )}
        </View>
      </Ripple>
      {isBooking && (
        <IconButton {...icon} name="visibility" label={`View ${title}`} onPress={() => onOpen(entry, 'view')} />
      )}
      <IconButton {...icon} name="edit" label={`Edit ${title}`} onPress={() => onOpen(entry, 'edit')} />
      <IconButton
        {...icon}
        name="delete-outline"
        label={`Delete ${title}`}
        color={Color.RED}
        onPress={() => onDelete(entry)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: size(8, 12),
    paddingHorizontal: size(10, 16),
    borderRadius: 8,
    backgroundColor: Color.MODAL_BACK_COLOR,
  },
  row: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1, borderColor: Color.BORDER_LIGHT_COLOR },
  entry: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: size(8, 16), paddingVertical: size(10, 16) },
  times: { width: size(62, 104), gap: 4 },
  bar: { alignSelf: 'stretch', width: 3, minHeight: size(34, 50), borderRadius: 2 },
  texts: { flex: 1, gap: 2 },
  icon: { minWidth: size(40, 64) },
});
