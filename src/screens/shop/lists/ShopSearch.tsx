import { BottomNavigation } from '@/components/shop';
import { CountryGate } from '@/components/accounts/CountryGate';
import { Screen } from '@/components/ui';
import { useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import type { ParamsOf } from '@/navigation/types';
import { ProductRows } from './ProductRows';
import { ShopTopFilter } from './ShopTopFilter';
import { useProductList } from './useProductList';

export function ShopSearch() {
  const { searchValue, vendor } = useParams(Routes.SHOP_SEARCH);
  return (
    <CountryGate feature="shop">
      <Results key={`${vendor} ${searchValue}`} searchValue={searchValue} vendor={vendor} />
    </CountryGate>
  );
}

function Results({ searchValue, vendor }: ParamsOf<'ShopSearch'>) {
  const products = useProductList({ cat_id: 0, search: searchValue, sellerId: vendor, offersAllSellers: true });

  function load() {
    products.loadChoices();
    if (!products.list.isFresh) products.list.reload();
  }

  return (
    <Screen load={load} footer={<BottomNavigation activeTab="home" />}>
      <ShopTopFilter products={products} />
      <ProductRows list={products.list} emptyText="Sorry, there are no related results for the search!" />
    </Screen>
  );
}
