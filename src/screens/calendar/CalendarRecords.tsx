import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ApiLoader, BottomSheet, CalenderView, Screen, ScrollArea, Sheet } from '@/components/ui';
import { size } from '@/constants';
import { Actions, dispatch } from '@/store';
import { BookingEditor } from './booking/BookingEditor';
import { BookingView } from './booking/BookingView';
import { CalendarBar } from './CalendarBar';
import { DayList } from './DayList';
import { useEditorLists } from './editor/useEditorLists';
import { OpeningTimesEditor } from './events/OpeningTimesEditor';
import { PersonalEventEditor } from './events/PersonalEventEditor';
import { MonthNotice } from './MonthNotice';
import { EmailLink } from './sharing/EmailLink';
import { LinkView } from './sharing/LinkView';
import { TextLink } from './sharing/TextLink';
import { useCalendarModal } from './useCalendarModal';
import { useDiary } from './useDiary';

/** The diary: a month grid, and one sheet whose view `useCalendarModal` chooses. */
export function CalendarRecords() {
  const diary = useDiary();
  const lists = useEditorLists();
  const modal = useCalendarModal(diary);
  const [link, setLink] = useState('');
  const { view } = modal;

  function load() {
    diary.renew();
    lists.loadMissing();
  }

  function openLink() {
    dispatch(
      Actions.calendarShareUrlWatcher({}, ({ data }) => {
        setLink(data?.bookingLink ?? '');
        modal.show({ type: 'show-share-link' });
      }),
    );
  }

  const editor = { day: diary.day, lists, onBack: modal.showDayList, onSaved: modal.closeAfterSave };

  return (
    <Screen load={load} showsLoader={!modal.isShown && !modal.isOpeningEntry}>
      <CalendarBar onType={diary.setSearch} onSearch={diary.loadMonth} onLink={openLink} />
      {diary.hasFailed && <MonthNotice onRetry={diary.loadMonth} />}
      <ScrollArea contentContainerStyle={styles.page}>
        <CalenderView
          data={diary.marks}
          loadedMonth={diary.loadedMonth}
          onDayPress={({ date }) => diary.openDay(date.dateString, modal.showDayList)}
          onVisibleMonthsChange={([month]) => diary.turnTo(month.dateString)}
        />
      </ScrollArea>
      {modal.isOpeningEntry && <ApiLoader />}

      <BottomSheet
        label="New entry"
        visible={modal.isChoosingKind}
        onDismiss={modal.stopChoosingKind}
        options={[
          { title: 'Booking', onPress: () => modal.show({ type: 'create-update' }) },
          { title: 'Clinic', onPress: () => modal.show({ type: 'clinic-event' }) },
          { title: 'Personal', onPress: () => modal.show({ type: 'personal-event' }) },
        ]}
      />
      <Sheet
        showsLoader
        label="Calendar"
        visible={modal.isShown}
        onClose={modal.hide}
        style={view.type !== 'show-share-link' && styles.tall}
      >
        {view.type === 'list' && (
          <DayList diary={diary} onAdd={modal.chooseKind} onOpen={modal.openEntry} onClose={modal.close} />
        )}
        {view.type === 'create-update' && <BookingEditor {...editor} stored={view.stored} />}
        {view.type === 'personal-event' && <PersonalEventEditor {...editor} stored={view.stored} />}
        {view.type === 'clinic-event' && <OpeningTimesEditor {...editor} stored={view.stored} />}
        {view.type === 'booking-view' && <BookingView booking={view.stored} onBack={modal.showDayList} />}
        {view.type === 'show-share-link' && (
          <LinkView
            link={link}
            onEmail={() => modal.show({ type: 'share-link-email' })}
            onText={() => modal.show({ type: 'share-link-sms' })}
            onClose={modal.close}
          />
        )}
        {view.type === 'share-link-email' && <EmailLink onClose={modal.close} />}
        {view.type === 'share-link-sms' && <TextLink onClose={modal.close} />}
      </Sheet>
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1 }, tall: { flex: 1, marginTop: size(20, 30) } });
