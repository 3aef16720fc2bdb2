import { StyleSheet } from 'react-native';
import { ProviderPage } from '@/components/providers';
import { FormButton, Label } from '@/components/ui';
import { Color, joined, known, size } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, useDetail } from '@/store';
import { CpdBanner } from './CpdBanner';

export function CpdServiceDetail() {
  const { elementId, mlist } = useParams(Routes.CPD_SERVICE_DETAIL);
  const detail = useDetail({
    request: Actions.cpdServiceFetchWatcher,
    payload: { elementId },
    recordOf: (reply) => reply.data?.element,
  });
  const service = detail.record;
  const book = () => openRoute(Routes.CPD_SERVICE_CONTACT, { elementId, elementName: service?.cs_name, list: mlist });

  return (
    <ProviderPage
      detail={detail}
      showsLoader={false}
      banner={<CpdBanner />}
      logo={service?.logo_url}
      description={service?.cs_description}
    >
      <Label bolder align="center" fontSize={size(18, 28)} style={styles.price}>
        {joined(' ', 'PRICE:', known`£ ${service?.cs_price}`)}
      </Label>
      <FormButton click={book}>Book a Call</FormButton>
    </ProviderPage>
  );
}

const styles = StyleSheet.create({
  price: { padding: size(13, 20), borderRadius: size(8, 12), backgroundColor: Color.TAB_BAR },
});
