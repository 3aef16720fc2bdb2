/*
 * Shows the card reader companies as a grid of logos behind a country gate, with a short
 * introduction as its banner. The paged list fetches the companies, and `tileOf` turns each record
 * into a name, a logo and a press handler that opens the company's page.
 */
import { StyleSheet } from 'react-native';
import { ProviderGrid } from '@/components/providers';
import { CountryGate } from '@/components/accounts/CountryGate';
import { NoteBox } from '@/components/ui';
import { size } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, usePagedList } from '@/store';

const ABOUT = [
  'Nuvela has partnered with some of the best value card terminals on the market, with rates as low as 0.5% per transaction.',
  'Enquire now for a representative to call you',
];

export const CardReaderCompanies = () => (
  <CountryGate feature="insurance">
    <Companies />
  </CountryGate>
);

function Companies() {
  // There is no search or filter on this page, so the query stays empty.
  const list = usePagedList({
    request: Actions.getCardReaderCompanyWatcher,
    query: {},
    pageOf: (reply) => reply.data,
    idOf: (company) => company.crc_id,
  });

  return (
    <ProviderGrid
      list={list}
      reloadsOnFocus
      logoFit="contain"
      banner={<NoteBox style={styles.about}>{ABOUT.join('\n\n')}</NoteBox>}
      tileOf={(element) => ({
        name: element.crc_name,
        logo: element.logo_url,
        // The record travels along with the id, so that the details page has a name and a logo to
        // show before its own request is answered.
        onPress: () => openRoute(Routes.CARD_READER_COMPANY_DETAILS, { elementId: element.crc_id, element }),
      })}
      emptyText="No card company available!"
    />
  );
}

const styles = StyleSheet.create({ about: { margin: size(14, 24), marginBottom: size(4, 8) } });
