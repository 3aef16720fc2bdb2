import { ProviderPage } from '@/components/providers';
import { FormButton } from '@/components/ui';
import { useParams } from '@/navigation/hooks';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, useDetail } from '@/store';

export function SharpServiceDetail() {
  const { elementId } = useParams(Routes.SHARP_SERVICE_DETAIL);
  const detail = useDetail({
    request: Actions.sharpServiceFetchWatcher,
    payload: { elementId },
    recordOf: (reply) => reply.data?.element,
  });
  const collector = detail.record;
  const contact = () => openRoute(Routes.SHARP_SERVICE_CONTACT, { elementId: collector?.sc_id ?? elementId });

  return (
    <ProviderPage detail={detail} logo={collector?.logo_url} description={collector?.sc_description}>
      <FormButton click={contact}>Contact</FormButton>
    </ProviderPage>
  );
}
