/*
 * Lists the forms sent to clients, newest first, using the same hook, filter sheet and card as the
 * practitioner's full list. The differences are the fixed query values and the card's forwarded
 * mode, in which a tap does nothing and the button offers to send the link again.
 */
import { askToResendFormLink } from '@/components/deposits/resendLink';
import { CARD_LIST, PagedList, Screen, SearchField } from '@/components/ui';
import { ConsentFormFilterModal } from './ConsentFormFilterModal';
import { ConsentFormItem } from './ConsentFormItem';
import { NEWEST_FIRST, useOwnForms } from './useOwnForms';

/** The forms that were sent to clients to complete. */
export function ForwardedConsentForms() {
  // These values are merged into each list request and don't change with the search or the filter.
  const { list, load, setSearch, filterSheet } = useOwnForms({ 'data-type': 'forwarded', ...NEWEST_FIRST });

  return (
    <Screen load={load} showsLoader={list.showsLoader}>
      <SearchField label="Search Consent Form" onSearch={setSearch} />
      <PagedList
        list={list}
        renderRow={(form) => (
          <ConsentFormItem consentForm={form} dataType="forwarded" onResendEmail={() => askToResendFormLink(form.id)} />
        )}
        emptyText="No consent forms available!"
        contentStyle={CARD_LIST}
      />
      <ConsentFormFilterModal {...filterSheet} />
    </Screen>
  );
}
