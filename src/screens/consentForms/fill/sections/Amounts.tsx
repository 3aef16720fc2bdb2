import type { ReactNode } from 'react';
import { AMOUNT_TEXT, typedPennies } from '@/components/treatments/amounts';
import { FormInput, useField } from '@/components/ui';
import { twoDecimals } from '@/constants';
import { KINDS } from '../kinds';
import type { Consent } from '../useConsentForm';

export function Amounts({ of, underDeposit }: { of: Consent; underDeposit?: ReactNode }) {
  const { form, fieldsData, kind, calculateDueAmount } = of;
  const [discountType] = useField(form, 'discountType');
  const [discountCode] = useField(form, 'discountCode');
  const [isDepositOnline] = useField(form, 'isDepositOnline');
  const isAlwaysPercent = kind === 'full' || kind === 'send';

  function tidy(name: 'deposit' | 'discount') {
    if (!KINDS[kind].tidiesAmounts) return;
    const typed = form.read()[name];
    if (typed) form.set({ [name]: twoDecimals(typedPennies(typed)) });
    calculateDueAmount();
  }

  const amount = { form, keyboardType: 'decimal-pad', accepts: AMOUNT_TEXT, onEdited: calculateDueAmount } as const;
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
