import { FILLED_FORM_LIST } from '@/components/consentForms/FilledFormCard';
import { PagedList, Screen, SearchField } from '@/components/ui';
import type { Id } from '@/constants';
import { askYesOrNo } from '@/services/alerts';
import { Actions, useSave } from '@/store';
import { ConsentFormFilterModal } from './ConsentFormFilterModal';
import { ConsentFormItem } from './ConsentFormItem';
import { NEWEST_FIRST, useOwnForms } from './useOwnForms';

/** The forms that were sent to clients to complete. */
export function ForwardedConsentForms() {
  const { list, load, setSearch, filterSheet } = useOwnForms({ 'data-type': 'forwarded', ...NEWEST_FIRST });
  const resend = useSave(Actions.resendConsentFormDepositLinkWatcher);

  const askToResend = (elementId: Id) =>
    askYesOrNo('Resend Link', 'Are you sure you want to resend link to client?', () =>
      resend({ elementId, type: 'consent_form' }),
    );

  return (
    <Screen load={load} showsLoader={list.showsLoader}>
      <SearchField label="Search Consent Form" onSearch={setSearch} />
      <PagedList
        list={list}
        renderRow={(form) => (
          <ConsentFormItem consentForm={form} dataType="forwarded" onResendEmail={() => askToResend(form.id)} />
        )}
        emptyText="No consent forms available!"
        contentStyle={FILLED_FORM_LIST}
      />
      <ConsentFormFilterModal {...filterSheet} />
    </Screen>
  );
}
