/*
 * Shows the available finance lenders as a grid of logo tiles, under a banner and an introduction.
 * The paged list fetches the lenders, and the grid handles its display; this component only maps a
 * lender's fields to a tile.
 */
import { ProviderBanner, ProviderGrid } from '@/components/providers';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, usePagedList } from '@/store';

const TRIAL =
  'Over the next four weeks starting from 01.06.2021, Nuvela will be running a trial with the below lenders to help finance client treatments. The trial is free to use and there are no monthly fees or set up cost. For the trial your clients will receive full payment which they may spend with you';

export function FinanceLender() {
  const list = usePagedList({
    request: Actions.financeLenderListingWatcher,
    query: {},
    pageOf: (reply) => reply.data,
    // Lenders have no plain id field, so fl_id identifies them in the list.
    idOf: (lender) => lender.fl_id,
  });

  return (
    <ProviderGrid
      list={list}
      banner={<ProviderBanner picture="account-balance" title="Buy Now, Pay Later" />}
      intro={TRIAL}
      emptyText="No finance lender available!"
      tileOf={({ fl_id, fl_name, logo_url }) => ({
        name: fl_name,
        logo: logo_url,
        // The detail screen makes its request with a fixed elementId of 0, so the id passed here
        // doesn't decide which lender it loads.
        onPress: () => openRoute(Routes.FINANCE_LENDER_DETAIL, { elementId: fl_id, elementName: fl_name }),
      })}
    />
  );
}
