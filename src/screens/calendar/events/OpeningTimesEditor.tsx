import { StyleSheet, View } from 'react-native';
import { FormMessage, IconButton, NoteBox, PickOne, useRows } from '@/components/ui';
import { Color, size } from '@/constants';
import { askYesOrNo } from '@/services/alerts';
import { Actions, useSave } from '@/store';
import type { EditorProps } from '../editor/entryValues';
import { ColorField } from '../editor/fields';
import { TimeFields } from '../editor/TimeFields';
import { useEditorForm } from '../editor/useEditorForm';
import { refusalOf } from '../messageLine';
import { ModalPage } from '../ModalPage';
import { OPENING_RULES, openingChecks, openingOf, openingRequestOf, openingValuesOf } from './openingValues';

const NOTICE =
  'Setup your clinic opening times and availability before sharing your calendar to clients. Clients can access your booking system, to book in direct.';

export function OpeningTimesEditor(props: EditorProps) {
  const { day, stored, lists, onBack, onSaved } = props;
  const { form, saveCurrent } = useEditorForm(props, (opening) => openingValuesOf(day, lists, opening), OPENING_RULES);
  const { rows, add, remove } = useRows(form, 'openings');
  const save = useSave(Actions.calendarRecordSaveWatcher);

  function saveCalendarRecord() {
    if (!form.passes(openingChecks(form.read()), { onlyFirst: true, clears: 'soon' })) return;
    saveCurrent(() => save(openingRequestOf(form.read()), onSaved, (failure) => form.setMessage(refusalOf(failure))));
  }

  const askToRemove = (index: number) =>
    askYesOrNo('Confirm', 'Are you sure you want to delete this clinic appointment?', () => remove(index));

  return (
    <ModalPage
      title={stored ? 'Edit Clinic Opening Times' : 'Add Clinic Opening Times'}
      message={<FormMessage form={form} />}
      onBack={onBack}
      onSave={saveCalendarRecord}
    >
      <NoteBox isWarning>{NOTICE}</NoteBox>
      {rows.map((row, index) => (
        <View
          key={index}
          role="group"
          aria-label={`Opening times ${index + 1}`}
          style={[styles.row, index > 0 && styles.later]}
        >
          <View style={styles.clinic}>
            <View style={styles.fill}>
              <PickOne form={row} name="clinicId" list={lists.clinics} label="Select Clinic" />
            </View>
            {rows.length > 1 && (
              <IconButton
                name="delete-outline"
                label="Delete opening times"
                color={Color.RED}
                size={size(24, 36)}
                onPress={() => askToRemove(index)}
              />
            )}
          </View>
          <TimeFields form={row} kind="clinic" setMessage={form.setMessage} />
          <ColorField form={row} list={lists.colors} />
        </View>
      ))}
      {!stored && (
        <IconButton
          name="add-circle"
          label="Add opening times"
          size={size(40, 56)}
          onPress={() => add(openingOf(day, lists))}
          style={styles.add}
        />
      )}
    </ModalPage>
  );
}

const styles = StyleSheet.create({
  row: { gap: size(12, 20) },
  later: { marginTop: size(8, 12), paddingTop: size(12, 20), borderTopWidth: 1, borderColor: Color.DISABLE_COLOR },
  clinic: { flexDirection: 'row', alignItems: 'center', gap: size(4, 16) },
  fill: { flex: 1 },
  add: { alignSelf: 'center' },
});
