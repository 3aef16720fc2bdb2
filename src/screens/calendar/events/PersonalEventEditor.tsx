import { dayOf, FormInput, FormMessage, useField } from '@/components/ui';
import { reverseDate } from '@/constants';
import { Actions, useSave } from '@/store';
import type { EditorProps } from '../editor/entryValues';
import { ColorField, NotesField, ReminderFields, SwitchField } from '../editor/fields';
import { TimeFields, WheelField } from '../editor/TimeFields';
import { movedTo, onDayOf } from '../editor/timeRange';
import { useEditorForm } from '../editor/useEditorForm';
import { refusalOf } from '../messageLine';
import { ModalPage } from '../ModalPage';
import { EVENT_RULES, eventChecks, eventRequestOf, eventValuesOf } from './eventValues';

export function PersonalEventEditor(props: EditorProps) {
  const { day, stored, lists, onBack, onSaved } = props;
  const { form, saveCurrent } = useEditorForm(props, (event) => eventValuesOf(day, lists, event), EVENT_RULES);
  const [isAllDay] = useField(form, 'isAllDay');
  const [start] = useField(form, 'start');
  const save = useSave(Actions.calendarRecordSaveWatcher);

  function saveCalendarRecord() {
    if (!form.passes(eventChecks, { onlyFirst: true })) return;
    saveCurrent(() => save(eventRequestOf(form.read()), onSaved, (failure) => form.setMessage(refusalOf(failure))));
  }

  return (
    <ModalPage
      title={stored ? 'Edit Event' : 'Add Event'}
      message={<FormMessage form={form} />}
      onBack={onBack}
      onSave={saveCalendarRecord}
    >
      <SwitchField form={form} name="isAllDay" label="All Day Event" />
      <SwitchField form={form} name="blocksBooking" label="Block Booking" />
      <FormInput form={form} name="title" label="Enter Title" />
      {isAllDay ? (
        <WheelField
          label="Enter Date"
          title="Pick date"
          mode="date"
          text={reverseDate(dayOf(start))}
          value={dayOf(start)}
          onPick={(date) => form.set(movedTo(onDayOf(date, start), form.read()))}
        />
      ) : (
        <TimeFields form={form} kind="personal" />
      )}
      <ReminderFields form={form} list={lists.reminders} />
      <ColorField form={form} list={lists.colors} />
      <NotesField form={form} />
    </ModalPage>
  );
}
