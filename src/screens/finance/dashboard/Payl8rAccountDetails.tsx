/*
 * Shows a menu with the registration, completed and refunds tiles, built for the current user.
 */
import { Screen, TileMenu } from '@/components/ui';
import { useUser } from '@/store';
import { tilesFor } from './tiles';

export function Payl8rAccountDetails() {
  const { registration, completed, refunds } = tilesFor(useUser());
  return (
    <Screen scrolls>
      <TileMenu tiles={[registration, completed, refunds]} />
    </Screen>
  );
}
