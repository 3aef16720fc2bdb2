import { Screen } from '@/components/ui';
import { useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import { DepositList, useDeposits } from './DepositList';

/** One client's deposits. */
export function CDDeposit() {
  const { elementId } = useParams(Routes.CD_DEPOSIT);
  const list = useDeposits({ client_id: elementId, status: 'active' });
  return (
    <Screen load={list.reload}>
      <DepositList list={list} />
    </Screen>
  );
}
