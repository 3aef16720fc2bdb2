import { type MenuTile, Screen, TileMenu } from '@/components/ui';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';

const TILES: MenuTile[] = [
  { label: 'INSURANCE', icon: 'health-and-safety', onPress: () => openRoute(Routes.INSURANCE) },
  { label: 'TRAINING COURSES', icon: 'school', onPress: () => openRoute(Routes.TRAINING_CATEGORY) },
  { label: 'SHARP BOX COLLECTION', icon: 'recycling', onPress: () => openRoute(Routes.SHARP_SERVICE) },
  { label: 'SOCIAL MEDIA MARKETING', icon: 'campaign', onPress: () => openRoute(Routes.SOCIAL_MEDIA_MARKETING) },
  { label: 'CARD MACHINE', icon: 'point-of-sale', onPress: () => openRoute(Routes.CARD_READER_COMPANIES) },
  { label: 'CPD Service', icon: 'workspace-premium', onPress: () => openRoute(Routes.CPD_SERVICE) },
];

export const Service = () => (
  <Screen scrolls>
    <TileMenu tiles={TILES} />
  </Screen>
);
