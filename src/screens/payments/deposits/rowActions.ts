import { askToResendDepositLink } from '@/components/deposits/resendLink';
import { joined } from '@/constants';
import type { Id } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import type { DirectDepositRecord, PayoutRecord } from '@/store/payments/types';
import type { RowAction } from '../PaymentRow';

type Row = DirectDepositRecord | PayoutRecord;

export const receiptAction = ({ client_name, pdf }: Row): RowAction => ({
  icon: 'file-download',
  label: joined(' ', 'Receipt of', client_name),
  onPress: () => openRoute(Routes.PDF_VIEWER, { pdf: pdf ?? '' }),
});

export const resendAction = ({ client_name, entity_type }: Row, depositId: Id): RowAction => ({
  icon: 'forward-to-inbox',
  label: joined(' ', 'Resend link to', client_name),
  onPress: () => askToResendDepositLink(depositId, entity_type),
});
