import { type ReactNode, useSyncExternalStore } from 'react';
import { useDepositMark } from '@/components/treatments/useDepositMark';
import { FormInput, useField } from '@/components/ui';
import { pennies, plainAmount, twoDecimals } from '@/constants';
import { KINDS } from '../kinds';
import type { Consent } from '../useConsentForm';

export function Amounts({ of, underDeposit }: { of: Consent; underDeposit?: ReactNode }) {
  const { form, fieldsData, kind, calculateDueAmount } = of;
  const [discountType] = useField(form, 'discountType');
  const [discountCode] = useField(form, 'discountCode');
  const [isDepositOnline] = useField(form, 'isDepositOnline');
  const isTooHigh = () => pennies(form.read().deposit) > pennies(form.read().price);
  useDepositMark(form, useSyncExternalStore(form.values.subscribe, isTooHigh));
  const isAlwaysPercent = kind === 'full' || kind === 'send';

  function tidy(name: 'deposit' | 'discount') {
    if (!KINDS[kind].tidiesAmounts) return;
    const typed = form.read()[name];
    if (plainAmount(typed)) form.set({ [name]: twoDecimals(pennies(typed)) });
    calculateDueAmount();
  }

  const amount = { form, isAmount: true, onEdited: calculateDueAmount };
  return (
    <>
      {!!fieldsData.total_amount && <FormInput {...amount} name="price" label="Treatment Price" />}
      {!!fieldsData.deposit_amount && (
        <>
          <FormInput
            {...amount}
            name="deposit"
            label="Deposit Amount"
            editable={kind !== 'edit' || !isDepositOnline}
            onBlur={() => tidy('deposit')}
          />
          {underDeposit}
        </>
      )}
      {!!fieldsData.discount && (
        <>
          <FormInput
            {...amount}
            name="discount"
            label={isAlwaysPercent ? 'Discount(%)' : `Discount (${discountType})`}
            editable={!discountCode}
            onBlur={() => tidy('discount')}
          />
          {!!discountCode && <FormInput form={form} name="discountCode" label="Discount Code" editable={false} />}
        </>
      )}
      {!!fieldsData.due_amount && <FormInput form={form} name="amountDue" label="Amount Due" editable={false} />}
    </>
  );
}
