import { amountCheck } from '@/components/finance/financeRequest';
import { FormButton, FormInput, PickMany, Sheet, useForm } from '@/components/ui';
import { type Id, pennies, sameId, twoDecimals } from '@/constants';
import { pickListOf } from '@/store';
import type { OrderTotalInfo, OrderTotalUpdate } from '@/store/finance/types';
import { titled } from '@/store/usePickList';

export type OrderChange = Pick<OrderTotalUpdate, 'loanAmount' | 'selectedTreatments'>;

type Props = { visible: boolean; info: OrderTotalInfo; onClose: () => void; onUpdate: (change: OrderChange) => void };

export function UpdateOrderSheet({ visible, onClose, ...fields }: Props) {
  return (
    <Sheet scrolls showsLoader title="Update Order" visible={visible} onClose={onClose}>
      <Fields {...fields} />
    </Sheet>
  );
}

function Fields({ info, onUpdate }: Pick<Props, 'info' | 'onUpdate'>) {
  const treatments = titled(info.treatmentsList, 'id', 'text');
  const placeOf = (id: Id) => treatments.findIndex((treatment) => sameId(treatment.id, id));
  const storedAmount = info.orderTotalAmount ?? '';
  const form = useForm({ treatmentIds: info.selectedTreatments ?? [], price: String(storedAmount) });

  const addUp = (chosen: typeof treatments) =>
    form.set({ price: twoDecimals(chosen.reduce((sum, { price }) => sum + pennies(price), 0)) });

  function update() {
    if (!form.passes([amountCheck])) return;
    const { price, treatmentIds } = form.read();
    onUpdate({
      // Untouched, it goes back as the server gave it.
      loanAmount: price === String(storedAmount) ? storedAmount : price,
      selectedTreatments: [...treatmentIds].sort((a, b) => placeOf(a) - placeOf(b)),
    });
  }

  return (
    <>
      <PickMany
        form={form}
        name="treatmentIds"
        list={pickListOf(treatments, 'Please wait, treatments are loading...')}
        label="Select Treatments"
        onChosen={addUp}
      />
      <FormInput form={form} name="price" isAmount label="Treatment Price" />
      <FormButton click={update}>UPDATE ORDER</FormButton>
    </>
  );
}
