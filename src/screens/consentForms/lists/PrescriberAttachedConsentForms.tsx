/*
 * Shows a prescriber the forms attached by a single practitioner, newest first and without search
 * or filter. The rows can only be viewed: a tap opens the form's PDF, and the action button is
 * switched off.
 */
import { CARD_LIST, PagedList, Screen } from '@/components/ui';
import { useParams } from '@/navigation/hooks';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, usePagedList } from '@/store';
import { ConsentFormItem } from './ConsentFormItem';
import { NEWEST_FIRST } from './useOwnForms';

/** For a prescriber: the forms that one practitioner has forwarded to them. */
export function PrescriberAttachedConsentForms() {
  const { behalfUserId } = useParams(Routes.PRESCRIBER_ATTACHED_CONSENT_FORMS);
  // The list is narrowed to one practitioner by the id from the route, together with a
  // request-from value that differs from the one used for own forms.
  const list = usePagedList({
    request: Actions.getFilledConsentFormsWatcher,
    query: { 'request-from': 'prescriber-attached-consent-forms', practitioner_id: behalfUserId, ...NEWEST_FIRST },
    pageOf: (reply) => reply.data,
    idOf: (form) => form.id,
  });

  // Despite its name, onEditClick opens the PDF viewer here, because the card uses it for any tap.
  return (
    <Screen load={list.reload} isFresh={list.isFresh} showsLoader={list.showsLoader}>
      <PagedList
        list={list}
        renderRow={(form) => (
          <ConsentFormItem
            consentForm={form}
            showNoAction
            onEditClick={() => openRoute(Routes.PDF_VIEWER, { pdf: form.pdf })}
          />
        )}
        emptyText="No consent forms available!"
        contentStyle={CARD_LIST}
      />
    </Screen>
  );
}
