/*
 * Lists one client's filled consent forms and offers a menu of actions for each. A tap on a card
 * opens that form for editing, while its button puts the id, pdf and draft flag in `menuForm`,
 * which feeds the menu. Forwarding from the menu moves the id on to `forwardedId`, which feeds the
 * dialog, and copying reloads the list. The two states are separate, so closing the menu does not
 * drop the form that is being forwarded.
 */
import { useState } from 'react';
import { FilledFormCard } from '@/components/consentForms/FilledFormCard';
import { FilledFormMenu, type MenuForm } from '@/components/consentForms/FilledFormMenu';
import { ForwardFormDialog } from '@/components/consentForms/ForwardFormDialog';
import { CARD_LIST, PagedList, Screen } from '@/components/ui';
import { type Id, isOn, joined, USER_TYPE } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import type { ResponseEnvelope } from '@/services/envelope';
import { Actions, usePagedList, usePickList, useUser } from '@/store';
import { hasRole } from '@/store/accounts/user';
import type { ClientConsentFormEntry, ClientDetails } from '@/store/clients/types';
import type { LoadCreator } from '@/store/creators';
import { connectedPrescriberSource } from '@/store/prescribers/pickSources';

/** All of a client's forms come at once: the request takes no page. */
const askForAll: LoadCreator<{ elementId: Id }, ResponseEnvelope<ClientDetails>> = ({ elementId }, resolve, reject) =>
  Actions.clientDirectoryDetailsWatcher({ elementId, 'request-from': 'consent_form' }, resolve, reject);

/** The consent forms that were filled for one client, drafts included. */
export function CDConsentForms() {
  const { elementId } = useParams(Routes.CD_CONSENT_FORMS);
  const isPractitioner = hasRole(useUser(), USER_TYPE.NON_PRESCRIBER);
  const prescribers = usePickList(connectedPrescriberSource);
  const [menuForm, setMenuForm] = useState<MenuForm>();
  const [forwardedId, setForwardedId] = useState<Id>();
  const list = usePagedList({
    request: askForAll,
    query: { elementId },
    // The total is the number of forms received, so 7 forms give 7 elements and a total of 7. A
    // reply without forms gives an empty page, and its total is then undefined, not 0.
    pageOf: ({ data }) => ({ elements: data?.consent_data ?? [], total: data?.consent_data?.length }),
    idOf: (form) => form.consent_id,
  });

  function forward(formId: Id) {
    setForwardedId(formId);
    // Prescribers are fetched at the first forward, not with the screen, and just for a user with
    // this role. While the list is still empty, a later forward asks again.
    if (isPractitioner && prescribers.items.length === 0) prescribers.load();
  }

  const renderRow = ({
    consent_id: id,
    consent_form_name,
    clinic_name,
    date,
    is_draft,
    pdf,
  }: ClientConsentFormEntry) => (
    <FilledFormCard
      left={[consent_form_name, clinic_name]}
      right={[date]}
      isDraft={isOn(is_draft)}
      onPress={() =>
        openRoute(Routes.EDIT_CONSENT_FORM_FULL, { elementId: id, duplicateElement: false, onGoBack: undefined })
      }
      action={{
        icon: 'more-vert',
        label: joined(' ', 'More for', consent_form_name),
        // The fields are copied at the press, so a reload of the list does not alter what the open
        // menu holds.
        onPress: () => setMenuForm({ id, pdf, isDraft: isOn(is_draft) }),
      }}
    />
  );

  return (
    <Screen load={list.reload} showsLoader={list.showsLoader}>
      <PagedList list={list} renderRow={renderRow} emptyText="No consent form available!" contentStyle={CARD_LIST} />
      <FilledFormMenu
        form={menuForm}
        onClose={() => setMenuForm(undefined)}
        onCopied={list.reload}
        onForward={forward}
      />
      <ForwardFormDialog formId={forwardedId} onClose={() => setForwardedId(undefined)} prescribers={prescribers} />
    </Screen>
  );
}
