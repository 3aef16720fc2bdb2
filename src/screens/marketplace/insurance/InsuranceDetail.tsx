import { ProviderPage } from '@/components/providers';
import { FormButton } from '@/components/ui';
import { useParams } from '@/navigation/hooks';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { openOutside } from '@/services/links';
import { Actions, useDetail } from '@/store';

export function InsuranceDetail() {
  const { elementId } = useParams(Routes.INSURANCE_DETAIL);
  const detail = useDetail({
    request: Actions.insuranceFetchWatcher,
    payload: { elementId },
    recordOf: (reply) => reply.data?.element,
  });
  const insurer = detail.record;

  function contact() {
    if (insurer?.ins_contact_link) void openOutside(insurer.ins_contact_link);
    else openRoute(Routes.INSURANCE_CONTACT, { elementId });
  }

  return (
    <ProviderPage detail={detail} logo={insurer?.logo_url} description={insurer?.insr_desc}>
      <FormButton click={contact}>CONTACT</FormButton>
    </ProviderPage>
  );
}
