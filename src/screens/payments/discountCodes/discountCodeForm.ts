import { type Check, rule } from '@/components/ui';
import { type Id, pennies, penniesOf } from '@/constants';
import type { DiscountCodeSaveRequest, DiscountType, PractitionerDiscountCodeRecord } from '@/store/payments/types';

export const DISCOUNT_TYPES: { id: DiscountType; title: string }[] = [
  { id: 'percentage', title: 'Percentage' },
  { id: 'fixed', title: 'Fixed Amount' },
];

/** `codeId` is 0 for a new code. */
export type CodeValues = { codeId: Id; codeName: string; codeType: DiscountType | null; codeUnit: string };

export const NEW_CODE: CodeValues = { codeId: 0, codeName: '', codeType: 'percentage', codeUnit: '' };

export const codeValuesOf = (code: PractitionerDiscountCodeRecord): CodeValues => ({
  codeId: code.pdc_id,
  codeName: String(code.pdc_name ?? ''),
  codeType: DISCOUNT_TYPES.find(({ id }) => id === code.pdc_type)?.id ?? null,
  codeUnit: String(code.pdc_unit ?? ''),
});

export const withSaved = (
  code: PractitionerDiscountCodeRecord,
  { codeName, codeType, codeUnit }: CodeValues,
): PractitionerDiscountCodeRecord => ({ ...code, pdc_name: codeName, pdc_type: codeType!, pdc_unit: codeUnit });

// They show in the sheet's one red line.
export const codeChecks: Check<CodeValues>[] = [
  { marks: 'codeName', when: (it) => !it.codeName, message: 'Please enter the discount code!' },
  { marks: 'codeType', when: (it) => !it.codeType, message: 'Please select discount code type!' },
  { marks: 'codeUnit', when: (it) => penniesOf(it.codeUnit) === null, message: 'Please enter amount/percentage!' },
  {
    marks: 'codeUnit',
    when: (it) => it.codeType === 'percentage' && pennies(it.codeUnit) > 10000,
    message: 'Please enter percentage less then 100!',
  },
  { ...rule<CodeValues>('codeName', 'discountCodeName'), field: undefined, marks: 'codeName' },
];

/** For values that have passed the checks. */
export const codeRequestOf = ({ codeId, codeName, codeType, codeUnit }: CodeValues): DiscountCodeSaveRequest => ({
  name: codeName,
  type: codeType!,
  unit: codeUnit,
  elementId: codeId || undefined,
});
