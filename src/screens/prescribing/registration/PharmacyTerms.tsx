/*
 * Loads the list of pharmacies into the profile form and draws their terms with one checkbox for
 * them all. The hook belongs to the page, so the list outlives the section and a save can wait for
 * it through ensure. Arrival of the list writes both the ids and the starting state of the
 * agreement; the section then shows the checkbox, a retry or a loading note.
 */
import { StyleSheet, View } from 'react-native';
import { Accordion, CheckBox, FormField, LoadFailed, useField } from '@/components/ui';
import { Color, Fonts, size } from '@/constants';
import { listOf } from '@/services/envelope';
import { holdScreen } from '@/services/hold';
import { openPage } from '@/services/links';
import { Actions, usePickList } from '@/store';
import { pickSource, titled } from '@/store/usePickList';
import { Link, Note } from '../profile/controls';
import type { ProfileForm } from '../profile/values';

/** The pharmacies to which an application goes. Their terms can be agreed to only once they have arrived. */
export function usePharmacies(form: ProfileForm) {
  const source = pickSource({
    request: Actions.vendorListingWatcher,
    query: { limit: -1, 'only-pharmacies': 1, sortBy: 'vnd_name', sortOrder: 'ASC' },
    // The pick list needs an id and a title, taken here from vnd_id and vnd_name.
    itemsOf: (data) => titled(listOf(data).elements, 'vnd_id', 'vnd_name'),
  });
  const { items, isLoaded, isLoading, hasFailed, load } = usePickList(source, {
    // Three pharmacies give three ids and an agreement still to be made. With none there is
    // nothing to agree to, so the agreement is set at once and the check on it cannot block the
    // save.
    onLoaded: (rows) => form.set({ pharmacyIds: rows.map(({ id }) => id), agreesToTerms: rows.length === 0 }),
  });
  /** Loads the list if it is missing, and then goes on to a save. */
  function ensure(save?: () => void) {
    // With the list present, the save runs straight away and the screen is not held.
    if (isLoaded) return save?.();
    // Failure resolves to false instead of rejecting, so a failed load needs no catch below.
    const loading = new Promise<boolean>((end) =>
      load(
        {},
        () => end(true),
        () => end(false),
      ),
    );
    // A plain load leaves the screen usable. With a save waiting the screen is held, and after a
    // failed load the save is dropped, so the user has to submit again.
    if (save) void holdScreen(loading.then((isThere) => isThere && save()));
  }
  // During a retry the earlier failure is hidden, so the section shows its loading note and not
  // the retry button.
  return { items, isLoaded, hasFailed: hasFailed && !isLoading, ensure };
}

type Props = { form: ProfileForm; pharmacies: ReturnType<typeof usePharmacies> };

export function PharmacyTerms({ form, pharmacies }: Props) {
  // Pressing the checkbox sets true and does not toggle, so an agreement cannot be withdrawn by a
  // second press.
  const [agrees, setAgrees] = useField(form, 'agreesToTerms');
  return (
    <>
      <Note>Please read and accept the terms of conditions of the pharmacy partners</Note>
      <FormField form={form} name="agreesToTerms">
        {pharmacies.isLoaded ? (
          <CheckBox
            isChecked={agrees}
            onClick={() => setAgrees(true)}
            checkBoxColor={Color.PRIMARY}
            rightText="Agree All Terms and Conditions"
            rightTextStyle={styles.agreement}
          />
        ) : pharmacies.hasFailed ? (
          <LoadFailed onRetry={() => pharmacies.ensure()} />
        ) : (
          <Note>The terms are loading...</Note>
        )}
      </FormField>
      {pharmacies.items.map(({ id, title, vnd_terms_conditions, terms_conditions_link }) => (
        <View key={id} role="group" aria-label={title}>
          <Accordion title={title} content={vnd_terms_conditions} disableToggle />
          <Link onPress={() => void openPage(terms_conditions_link)}>Terms and Conditions</Link>
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  agreement: { color: Color.DARK_GREY, fontFamily: Fonts.SemiBold, fontSize: size(15, 24) },
});
