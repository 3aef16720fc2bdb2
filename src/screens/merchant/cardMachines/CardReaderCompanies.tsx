import { StyleSheet, View } from 'react-native';
import { ProviderGrid } from '@/components/providers';
import { CountryGate } from '@/components/ui';
import { size } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, usePagedList } from '@/store';
import { Paragraphs } from '../Paragraphs';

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
      banner={
        <View style={styles.about}>
          <Paragraphs texts={ABOUT} />
        </View>
      }
      tileOf={(element) => ({
        name: element.crc_name,
        logo: element.logo_url,
        onPress: () => openRoute(Routes.CARD_READER_COMPANY_DETAILS, { elementId: element.crc_id, element }),
      })}
      emptyText="No card company available!"
    />
  );
}

const styles = StyleSheet.create({ about: { padding: size(14, 24), paddingBottom: size(4, 8) } });
