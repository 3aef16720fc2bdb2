import { cardStyles, Screen, SettingsCard, SettingsLink } from '@/components/ui';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';

const LISTS = {
  Open: 'open',
  'Accepted (pre-booking)': 'pre_booking',
  Completed: 'live',
  Refunded: 'refunded',
} as const;

export const FinanceOrderDashboard = () => (
  <Screen scrolls style={cardStyles.page}>
    <SettingsCard title="Orders">
      {Object.entries(LISTS).map(([title, orderStatus]) => (
        <SettingsLink key={title} title={title} onPress={() => openRoute(Routes.FINANCE_ORDER, { orderStatus })} />
      ))}
    </SettingsCard>
  </Screen>
);
