import { DropDownSelect, type Form, useField } from '@/components/ui';
import { useCascadeField } from '../choice/cascade';
import type { RequestValues } from './requestValues';
import { prescriberChosen } from './rules';
import { NOBODY, type RequestCascade } from './steps';

export function PrescriberField({ form, cascade }: { form: Form<RequestValues>; cascade: RequestCascade }) {
  const [connections] = useField(form, 'connections');
  const [chosen] = useField(form, 'selectedPrescriber');
  const [isChoosing, setChoosing] = useField(form, 'isChoosingPrescriber');
  return (
    <DropDownSelect
      {...useCascadeField(form, cascade, 'selectedPrescriber')}
      label="Select Prescriber"
      title="Select Prescriber"
      titleKey="name"
      truncateSelectedText={false}
      noItemsMessage={NOBODY}
      items={connections}
      selectedItem={chosen}
      forceOpenModal={isChoosing}
      onDoneSelect={(prescriber) => cascade.apply(prescriberChosen, prescriber)}
      onClose={() => setChoosing(false)}
    />
  );
}
