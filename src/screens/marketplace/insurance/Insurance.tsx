import { ProviderGrid } from '@/components/providers';
import { CountryGate } from '@/components/accounts/CountryGate';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, usePagedList } from '@/store';

export const Insurance = () => (
  <CountryGate feature="insurance">
    <Insurers />
  </CountryGate>
);

function Insurers() {
  const list = usePagedList({
    request: Actions.insuranceListingWatcher,
    query: {},
    pageOf: (reply) => reply.data,
    idOf: (insurer) => insurer.insr_id,
  });

  return (
    <ProviderGrid
      list={list}
      reloadsOnFocus
      intro="Contact popular insurance providers direct, get the best quote for you."
      emptyText="No insurance available!"
      tileOf={({ insr_id, insr_name, logo_url }) => ({
        name: insr_name,
        logo: logo_url,
        onPress: () => openRoute(Routes.INSURANCE_DETAIL, { elementId: insr_id }),
      })}
    />
  );
}
