import { useEffect, useSyncExternalStore } from 'react';
import { DEPOSIT_TOO_HIGH } from '@/components/treatments/amounts';
import { useDepositMark } from '@/components/treatments/useDepositMark';
import { type Form, FormInput, InputText } from '@/components/ui';
import { pennies, size } from '@/constants';
import { SwitchField } from '../editor/fields';
import { type BookingValues, pendingAmountOf } from './bookingValues';

type Props = { form: Form<BookingValues>; canCollectDeposit: boolean };

export function AmountFields({ form, canCollectDeposit }: Props) {
  const left = useSyncExternalStore(form.values.subscribe, () => pendingAmountOf(form.read()));
  useEffect(() => {
    if (pennies(left) < 0) form.setMessage(DEPOSIT_TOO_HIGH);
    else if (form.fields.errors.get()[form.pathOf()] === DEPOSIT_TOO_HIGH) form.setMessage('');
  }, [form, left]);
  useDepositMark(form, pennies(left) < 0);

  const { discountType, discountCode } = form.read();
  const amount = { form, isAmount: true };
  return (
    <>
      <FormInput {...amount} name="price" label="Treatment Price" />
      <FormInput {...amount} name="discount" label={`Discount (${discountType})`} editable={!discountCode} />
      {!!discountCode && <FormInput form={form} name="discountCode" label="Discount Code" editable={false} />}
      <SwitchField form={form} name="collectsDeposit" label="Collect Deposit" disabled={!canCollectDeposit} />
      <FormInput {...amount} name="deposit" label="Deposit Amount" />
      <InputText label="Left to Pay" value={left} editable={false} fontSize={size(14, 24)} />
    </>
  );
}
