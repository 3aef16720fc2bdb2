import { Screen, TileMenu } from '@/components/ui';
import { useUser } from '@/store';
import { hubMenu } from './menus';

export function ShopPrescription() {
  return (
    <Screen scrolls showsLoader={false}>
      <TileMenu wide tiles={hubMenu(useUser())} />
    </Screen>
  );
}
