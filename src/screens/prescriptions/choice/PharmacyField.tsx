import { DropDownSelect, type Form, FormField, useField } from '@/components/ui';
import type { Choice, Pharmacy } from './choice';

type Props<Values extends Choice> = { form: Form<Values>; onChoose: (pharmacy: Pharmacy) => void };

export function PharmacyField<Values extends Choice>({ form, onChoose }: Props<Values>) {
  const [offered] = useField(form, 'prescriberPharmaciesData');
  const [chosen] = useField(form, 'selectedPharmacy');
  return (
    <FormField form={form} name="selectedPharmacy">
      <DropDownSelect
        label="Select Pharmacy"
        title="Select Pharmacy"
        titleKey="title"
        truncateSelectedText={false}
        noItemsMessage="Loading pharmacies"
        items={offered}
        selectedItem={chosen[0]}
        onDoneSelect={onChoose}
      />
    </FormField>
  );
}
