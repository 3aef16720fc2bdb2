import { ProviderGrid } from '@/components/providers';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, usePagedList } from '@/store';

export function SharpService() {
  const list = usePagedList({
    request: Actions.sharpServiceListingWatcher,
    query: {},
    pageOf: (reply) => reply.data,
    idOf: (collector) => collector.sc_id,
  });

  return (
    <ProviderGrid
      list={list}
      intro="Contact the below sharp box Companies for a quote on waster collection."
      emptyText="No sharp service available!"
      tileOf={({ sc_id, sc_name, logo_url }) => ({
        name: sc_name,
        logo: logo_url,
        onPress: () => openRoute(Routes.SHARP_SERVICE_DETAIL, { elementId: sc_id, elementName: sc_name }),
      })}
    />
  );
}
