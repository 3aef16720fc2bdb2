import { amountCheck } from '@/components/finance/financeRequest';
import { FormButton, FormInput, PickMany, Sheet, useForm } from '@/components/ui';
import { type Id, pennies, sameId, twoDecimals } from '@/constants';
import { type Choice, pickListOf } from '@/store';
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
  const sumOf = (ids: Id[]) => ids.reduce<number>((sum, id) => sum + pennies(treatments[placeOf(id)]?.price), 0);
  const held = info.selectedTreatments ?? [];
  const storedAmount = info.orderTotalAmount ?? '';
  const form = useForm({ treatmentIds: held, price: String(storedAmount) });

  // What is no longer offered has no price here: it keeps what the others leave of the stored amount.
  const withdrawn = held.filter((id) => placeOf(id) < 0);
  const priceOfWithdrawn = Math.max(0, pennies(storedAmount) - sumOf(held)) / withdrawn.length;

  function addUp(chosen: Choice[]) {
    const ids = chosen.map(({ id }) => id);
    const added = ids.filter((id) => !held.some((it) => sameId(it, id)));
    const isAllHeld = held.length > 0 && ids.length - added.length === held.length;
    const stillHeld = ids.filter((id) => placeOf(id) < 0).length;
    // What was agreed for all of them together can differ from today's prices.
    const total = isAllHeld
      ? pennies(storedAmount) + sumOf(added)
      : sumOf(ids) + (stillHeld && stillHeld * priceOfWithdrawn);
    form.set({ price: twoDecimals(total) });
  }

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
