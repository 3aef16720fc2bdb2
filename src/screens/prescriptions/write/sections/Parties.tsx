import { StyleSheet, View } from 'react-native';
import { turnTo } from '@/components/prescriptions';
import { Caption, DropDownSelect, Label, partOf, useField } from '@/components/ui';
import { Color, showMessage, size } from '@/constants';
import { showAlert } from '@/services/alerts';
import { useCascadeField } from '../../choice/cascade';
import { FEES_PENDING } from '../prescriptionChecks';
import { type BehalfOfEntry, carriesRequest, mayReceive, type SectionProps } from '../prescriptionValues';
import { practitionerChosen, practitionersClosed, practitionersSearched } from '../rules';
import type { WritingCascade } from '../steps';

type Props = SectionProps & { cascade: WritingCascade };

/** Not every pharmacy serves every practitioner. */
const PRODUCTS_STAY = 'The products stay, unless the pharmacy has to change.';

/** Lets the list slide away first. */
const PAUSE = 1000;

function validateItem(entry: BehalfOfEntry) {
  const objection = entry.invalid_non_prescriber_message;
  if (!mayReceive(entry)) setTimeout(() => showMessage('error', 'Warning', FEES_PENDING), PAUSE);
  else if (objection) setTimeout(() => showAlert('Warning', objection), PAUSE);
  else return true;
  return false;
}

export function PractitionerField({ form, cascade }: Props) {
  const [mode] = useField(form, 'mode');
  const [entries] = useField(form, 'behalfOfUsersList');
  const [chosen] = useField(form, 'selectedBehalfOf');
  const [isChoosing] = useField(form, 'isChoosingBehalf');
  const [isLoading] = useField(form, 'isLoadingUsers');
  const [pharmacies] = useField(form, 'selectedPharmacy');
  const { ref, ...field } = useCascadeField(form, cascade, 'selectedBehalfOf');

  /** One's own clients are not those of a practitioner. */
  function choose(entry: BehalfOfEntry) {
    const take = () => cascade.apply(practitionerChosen, entry);
    // Another pharmacy may have dropped the practitioner, and the patient is still theirs.
    if (!chosen?.isSelf !== !entry.isSelf) turnTo(partOf(form), undefined, take, PRODUCTS_STAY);
    else take();
  }

  return (
    <View ref={ref} collapsable={false}>
      <Caption>Prescribing on Behalf of</Caption>
      <DropDownSelect
        {...field}
        // Another pharmacy ends the search.
        key={pharmacies[0]?.id}
        showSearch
        label="Select Practitioner"
        title="Select Practitioner"
        titleKey="title"
        truncateSelectedText={false}
        noItemsMessage="You have not connected with any prescribers!"
        items={entries}
        selectedItem={chosen}
        visible={isChoosing}
        isLoading={isLoading}
        // A search that found nobody has not failed.
        onRetry={field.showError ? () => cascade.run('connections') : undefined}
        showNoResultFound
        disabled={carriesRequest(mode)}
        validateItem={validateItem}
        onDoneSelect={choose}
        onClose={() => cascade.apply(practitionersClosed, undefined)}
        onSearch={(text) => cascade.apply(practitionersSearched, text)}
        onEndReached={() => entries.length > 0 && cascade.run('connections')}
      />
    </View>
  );
}

const FACTS = [
  ['Name', 'full_name'],
  ['Job Title', 'occupation_string'],
  ['Address', 'full_address'],
  ['HCPC / Registration', 'registration_no'],
] as const;

export function PrescriberCard({ form }: SectionProps) {
  const [profile] = useField(form, 'currentPrescriberProfile');
  return (
    <View style={styles.card}>
      {FACTS.map(([label, field]) => (
        <View key={field} role="group" aria-label={label} style={styles.fact}>
          <Label color={Color.GREY} fontSize={size(13, 20)}>
            {label}
          </Label>
          <Label bolder color={Color.DARK_GREY} fontSize={size(15, 24)}>
            {profile?.[field] || 'N/A'}
          </Label>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    padding: size(7, 12),
    borderRadius: size(12, 18),
    backgroundColor: Color.MODAL_BACK_COLOR,
  },
  fact: { width: '50%', gap: 2, padding: size(7, 12) },
});
