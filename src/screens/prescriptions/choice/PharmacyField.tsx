import { DropDownSelect, type Form, useField } from '@/components/ui';
import { type Cascade, useCascadeField } from './cascade';
import type { PharmacyChoice, Pharmacy } from './choice';

type Props<Values extends PharmacyChoice> = {
  form: Form<Values>;
  cascade: Pick<Cascade<Values>, 'resume'>;
  onChoose: (pharmacy: Pharmacy) => void;
};

export function PharmacyField<Values extends PharmacyChoice>({ form, cascade, onChoose }: Props<Values>) {
  const [offered] = useField(form, 'prescriberPharmaciesData');
  const [hasNone] = useField(form, 'hasNoPharmacies');
  const [chosen] = useField(form, 'selectedPharmacy');
  return (
    <DropDownSelect
      {...useCascadeField(form, cascade, 'selectedPharmacy')}
      label="Select Pharmacy"
      title="Select Pharmacy"
      titleKey="title"
      truncateSelectedText={false}
      noItemsMessage={hasNone ? 'No pharmacy available!' : 'Loading pharmacies'}
      items={offered}
      selectedItem={chosen[0]}
      onDoneSelect={onChoose}
    />
  );
}
