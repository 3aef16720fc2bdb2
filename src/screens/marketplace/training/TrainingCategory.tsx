/*
 * Shows the training categories as a searchable grid of two columns, behind the same country gate
 * as the course list. Typing changes `search`, which is part of the list's query. Pressing a tile
 * opens the course list with the id of that category as its route parameter.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ProviderLogo } from '@/components/providers';
import { CountryGate } from '@/components/accounts/CountryGate';
import { Label, PagedList, Ripple, Screen, SearchField } from '@/components/ui';
import { Color, size, Tint } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, usePagedList } from '@/store';
import type { TrainingCategoryRecord } from '@/store/marketplace/types';
import { useEnquiriesButton } from './useEnquiriesButton';

export const TrainingCategory = () => (
  <CountryGate feature="training">
    <Categories />
  </CountryGate>
);

function Categories() {
  const [search, setSearch] = useState('');
  // The sort order goes to the server with the search text; nothing is sorted here.
  const list = usePagedList({
    request: Actions.trainingCategoryListingWatcher,
    query: { sortBy: 'trn_cat_mst_name', sortOrder: 'ASC', search },
    pageOf: (reply) => reply.data,
    idOf: (category) => category.trn_cat_mst_id,
  });
  useEnquiriesButton(list.firstAnswer);

  return (
    <Screen load={list.reload} isFresh={list.isFresh} showsLoader={list.showsLoader}>
      <SearchField label="Search" onSearch={setSearch} />
      <Label role="heading" bolder color={Color.BLACK} fontSize={size(18, 28)} ml={2 * HALF_GAP} mt={HALF_GAP}>
        Browse Categories
      </Label>
      <PagedList
        list={list}
        columns={2}
        renderRow={(category) => <CategoryTile category={category} />}
        emptyText="No training categories available!"
        contentStyle={{ padding: HALF_GAP }}
      />
    </Screen>
  );
}

/**
 * The logo fills the whole tile, and `flex-end` pushes the name band to the bottom edge. The logo
 * has to come first, since later siblings are drawn on top. A category without a name gets no
 * label rather than a null one.
 */
const CategoryTile = ({ category }: { category: TrainingCategoryRecord }) => (
  <Ripple
    aria-label={category.trn_cat_mst_name ?? undefined}
    onPress={() => openRoute(Routes.TRAINING, { categoryId: category.trn_cat_mst_id })}
    style={styles.tile}
  >
    <ProviderLogo uri={category.image_url} style={StyleSheet.absoluteFill} />
    <Label bolder doubleLine align="center" color={Color.WHITE} fontSize={size(14, 24)} style={styles.band}>
      {category.trn_cat_mst_name}
    </Label>
  </Ripple>
);

/**
 * Half of the space between tiles. With a value of 6, two neighbouring margins make 12, and the
 * list's padding plus one margin also make 12 at the edge, which is the heading's left margin too.
 * It must stay above `styles`, which reads it while the module loads.
 */
const HALF_GAP = size(6, 10);

const styles = StyleSheet.create({
  tile: {
    aspectRatio: 3 / 2,
    justifyContent: 'flex-end',
    margin: HALF_GAP,
    overflow: 'hidden',
    borderRadius: size(12, 18),
  },
  band: { padding: size(7, 12), backgroundColor: Tint.BACKDROP },
});
