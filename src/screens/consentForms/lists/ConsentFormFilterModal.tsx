/*
 * Edits a filter of two dates and a clinic in a sheet, and hands the result to the parent through
 * onSave. The fields start from the filter passed in and keep their changes in a form of their own
 * until Apply; Reset sends the empty filter instead. The clinics come from the store, and the form
 * holds just the id of the chosen one. Neither button calls onClose, so closing after a save is up
 * to the parent's onSave.
 */
import { StyleSheet, View } from 'react-native';
import { DateField, FormButton, PickOne, Sheet, useForm } from '@/components/ui';
import { type Id, size } from '@/constants';
import { Actions, dispatch, useStore } from '@/store';
import type { ClinicRecord } from '@/store/practice/types';
import { pickListInStore, titled } from '@/store/usePickList';

/** The dates are "DD-MM-YYYY", or empty. */
export type FormFilter = { clinic?: ClinicRecord; from_date: string; to_date: string };

/**
 * Reset hands out this very object, so it must not be changed in place.
 */
export const NO_FILTER: FormFilter = { from_date: '', to_date: '' };

type Props = FormFilter & {
  title: string;
  visible: boolean;
  onClose: () => void;
  onSave: (filter: FormFilter) => void;
};

/**
 * Whatever the sheet itself does not need goes on to Fields as the starting values and onSave.
 */
export function ConsentFormFilterModal({ title, visible, onClose, ...fields }: Props) {
  return (
    <Sheet scrolls title={title} visible={visible} onClose={onClose}>
      <Fields {...fields} />
    </Sheet>
  );
}

/**
 * Passed for success and for failure alike, so that whoever waits for the clinics is told in both
 * cases.
 */
const loadClinics = (done?: () => void) => dispatch(Actions.allClinicWatcher({}, done, done));

/** They go when the sheet hides, and what was not applied goes with them. */
function Fields({ clinic, from_date, to_date, onSave }: FormFilter & Pick<Props, 'onSave'>) {
  const records = useStore((state) => state.generalReducer.clinics);
  const clinics = pickListInStore(titled(records, 'cln_id', 'cln_name'), loadClinics);
  const form = useForm({ clinicId: (clinic?.cln_id ?? null) as Id | null, from_date, to_date });

  // The id is taken out of the values and looked up in the list, because the filter carries the
  // whole clinic record; the dates pass through unchanged.
  function apply() {
    const { clinicId, ...dates } = form.read();
    onSave({ clinic: clinics.find(clinicId), ...dates });
  }

  return (
    <>
      <DateField form={form} name="from_date" label="Enter From Date" title="Select From Date" showToday />
      <DateField form={form} name="to_date" label="Enter To Date" title="Select To Date" showToday />
      <PickOne form={form} name="clinicId" list={clinics} label="Select Clinic" />
      <View style={styles.buttons}>
        <FormButton style={styles.button} click={() => onSave(NO_FILTER)} outlined>
          Reset
        </FormButton>
        <FormButton style={styles.button} click={apply}>
          Apply
        </FormButton>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: size(12, 20) },
  button: { flex: 1 },
});
