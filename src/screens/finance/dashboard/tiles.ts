/*
 * Builds the menu tiles that the finance screens share, keyed by name so that each screen picks
 * the ones it needs. The order tiles differ only in label, icon and the status they pass on.
 */
import { onceApproved } from '@/components/finance/payLaterStatus';
import type { IconName, MenuTile } from '@/components/ui';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import type { UserRecord } from '@/store/accounts/types';
import type { OrderStatus } from '@/store/finance/types';

/** The tiles that lead to other screens. */
export function tilesFor(user: UserRecord | null) {
  // The press is wrapped with the user given to tilesFor, so the tiles must be built again when
  // the user changes.
  const orders = (label: string, icon: IconName, orderStatus: OrderStatus): MenuTile => ({
    label,
    icon,
    onPress: onceApproved(user, () => openRoute(Routes.FINANCE_ORDER, { orderStatus })),
  });
  return {
    all: orders('Finance Application Status', 'fact-check', ''),
    waiting: orders('Finance Verification Code', 'pin', 'pre_booking'),
    completed: orders('Completed Applications', 'task-alt', 'live'),
    refunds: orders('Refunds', 'undo', 'refunded'),
    registration: {
      label: 'Registration Details',
      icon: 'assignment-ind',
      // This one isn't wrapped in the approval check, because a user who isn't registered yet has
      // to reach the form.
      onPress: () => openRoute(Routes.PAYL8R_FORM),
    },
  } satisfies Record<string, MenuTile>;
}
