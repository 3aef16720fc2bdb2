import { DropDownSelect } from '@/components/ui';
import type { Pharmacy } from './pharmacies';

type Props = { offered: Pharmacy[]; chosen: Pharmacy[]; onChoose: (pharmacy: Pharmacy) => void };

export const PharmacySelect = ({ offered, chosen, onChoose }: Props) => (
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
);
