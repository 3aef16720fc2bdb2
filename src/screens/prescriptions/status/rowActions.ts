// What a row of each section offers. The screens say what a tap does.
import type { IconName } from '@/components/ui';
import { isOn, sameId } from '@/constants/values';
import type { PrescriptionRequestRecord as Row, RequestSection } from '@/store/prescriptions/types';

export const ACTIONS = {
  details: { icon: 'visibility', label: 'Details' },
  rerequest: { icon: 'replay', label: 'Request again' },
  recreate: { icon: 'replay', label: 'Create again' },
  edit: { icon: 'edit', label: 'Edit request' },
  remind: { icon: 'notifications-active', label: 'Payment reminder' },
  pay: { icon: 'shopping-cart', label: 'Pay' },
  unarchive: { icon: 'unarchive', label: 'Unarchive' },
  pdf: { icon: 'file-download', label: 'PDF' },
} satisfies Record<string, { icon: IconName; label: string }>;

export type RowAction = keyof typeof ACTIONS;

export function actionsOf(section: RequestSection, row: Row, isPractitioner: boolean) {
  const isPayer = isPractitioner || sameId(row.prescriber_id, row.requester_id);
  const mayResubmit = isOn(row.allow_resubmit) && row.status !== 'recreated';
  const payment = (isDue: boolean) => ({ remind: isDue && !isPayer, pay: isDue && isPayer });

  const offers: Record<RequestSection, Partial<Record<RowAction, boolean>>> = {
    all: {
      details: true,
      rerequest: mayResubmit && isPractitioner,
      recreate: mayResubmit && !isPractitioner,
      edit: isPractitioner && row.status === 'rejected',
      ...payment(row.status === 'payment-pending'),
      pdf: !!row.pdf,
    },
    archived: { details: true, unarchive: true, pdf: !!row.pdf },
    unfulfilled: { ...payment(row.status === 'accepted'), pdf: !!row.pdf },
    fulfilled: { pdf: !!row.pdf_url },
  };
  return (Object.keys(ACTIONS) as RowAction[]).filter((action) => offers[section][action]);
}
