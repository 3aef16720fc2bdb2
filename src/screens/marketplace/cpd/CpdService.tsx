import { StyleSheet, View } from 'react-native';
import { ProviderLogo } from '@/components/providers';
import { Card, FormButton, Label, PagedList, Screen } from '@/components/ui';
import { Color, known, size } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, usePagedList } from '@/store';
import type { CpdServiceRecord } from '@/store/marketplace/types';
import { CpdBanner } from './CpdBanner';
import { previewOf } from './preview';

export function CpdService() {
  const list = usePagedList({
    request: Actions.cpdServiceListingWatcher,
    query: {},
    pageOf: (reply) => reply.data,
    idOf: (service) => service.cs_id,
  });

  const open = ({ cs_id, cs_name }: CpdServiceRecord) =>
    openRoute(Routes.CPD_SERVICE_DETAIL, { elementId: cs_id, elementName: cs_name, mlist: list.rows });

  return (
    <Screen load={list.reload} isFresh={list.isFresh} showsLoader={false}>
      <CpdBanner />
      <PagedList
        list={list}
        renderRow={(service) => <ServiceCard service={service} onOpen={() => open(service)} />}
        emptyText="No cpd service available!"
        contentStyle={{ paddingTop: size(6, 10) }}
        endSpace={size(6, 10)}
      />
    </Screen>
  );
}

const ServiceCard = ({ service, onOpen }: { service: CpdServiceRecord; onOpen: () => void }) => (
  <Card aria-label={service.cs_name ?? undefined} style={styles.card}>
    <ProviderLogo uri={service.logo_url} style={styles.logo} />
    <View style={styles.texts}>
      <Label bolder color={Color.BLACK} fontSize={size(16, 26)}>
        {service.cs_name}
      </Label>
      <Label bolder fontSize={size(16, 26)}>{known`£ ${service.cs_price}`}</Label>
      <Label color={Color.GREY} fontSize={size(13, 21)}>
        {previewOf(service.cs_description)}
      </Label>
      <FormButton outlined height={size(44, 56)} labelStyle={styles.action} style={styles.button} click={onOpen}>
        MORE INFO
      </FormButton>
    </View>
  </Card>
);

const styles = StyleSheet.create({
  card: { gap: size(14, 24), padding: size(14, 24) },
  logo: { width: size(100, 170), height: size(100, 170), borderRadius: size(8, 12) },
  texts: { flex: 1, gap: size(4, 8) },
  button: { alignSelf: 'flex-start', marginTop: size(6, 10) },
  action: { fontFamily: 'ProductSans-Bold', fontSize: size(14, 21) },
});
