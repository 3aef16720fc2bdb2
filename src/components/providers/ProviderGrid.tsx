import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label, PagedList, Ripple, Screen } from '@/components/ui';
import { Color, Dimension, Shadow, size } from '@/constants';
import { ProviderLogo } from './ProviderLogo';

type Tile = { name?: string | null; logo?: string | null; onPress: () => void };

type Props<Row> = {
  /** What `usePagedList` gives. */
  list: ComponentProps<typeof PagedList<Row>>['list'] & { isFresh: boolean };
  tileOf: (row: Row) => Tile;
  banner?: ReactNode;
  intro?: string;
  emptyText: string;
  /** Left out, logos are stretched to squares. */
  logoFit?: 'contain';
  /** Else a return to the screen reloads only an empty list. */
  reloadsOnFocus?: boolean;
};

/** A whole screen of providers, two to a row. */
export function ProviderGrid<Row>({ list, tileOf, banner, intro, emptyText, logoFit, reloadsOnFocus }: Props<Row>) {
  return (
    <Screen load={list.reload} isFresh={list.isFresh && !reloadsOnFocus} showsLoader={false}>
      {banner}
      <PagedList
        list={list}
        columns={2}
        header={intro ? <Intro text={intro} /> : undefined}
        renderRow={(row) => <ProviderTile {...tileOf(row)} fit={logoFit} />}
        emptyText={emptyText}
        contentStyle={{ padding: HALF_GAP }}
      />
    </Screen>
  );
}

const Intro = ({ text }: { text: string }) => (
  <Label align="center" color={Color.GREY} fontSize={size(15, 24)} style={styles.intro}>
    {text}
  </Label>
);

const ProviderTile = ({ name, logo, fit, onPress }: Tile & { fit?: 'contain' }) => (
  <View style={styles.shadow}>
    <Ripple aria-label={name ?? undefined} onPress={onPress} style={styles.tile}>
      <ProviderLogo uri={logo} resizeMode={fit} style={styles.logo} />
      <Label bolder align="center" color={Color.BLACK} fontSize={size(15, 24)}>
        {name}
      </Label>
    </Ripple>
  </View>
);

const HALF_GAP = size(7, 12);
const RADIUS = size(12, 18);
const LOGO = Dimension.relativeWidth(100 / 3);

const styles = StyleSheet.create({
  intro: { padding: size(12, 20) },
  shadow: { flexGrow: 1, margin: HALF_GAP, borderRadius: RADIUS, backgroundColor: Color.WHITE, boxShadow: Shadow.CARD },
  tile: { flexGrow: 1, alignItems: 'center', gap: size(10, 16), padding: size(14, 24), borderRadius: RADIUS },
  logo: { width: LOGO, height: LOGO, borderRadius: size(8, 12) },
});
