/*
 * Lists the practitioner's own filled forms and is the place where they are searched, filtered,
 * edited, copied, forwarded and deleted. The hook supplies the list and the filter sheet, while
 * this component holds which form has its menu or forward dialog open. Changes made through the
 * menu or the editor end in a reload or a lookup of the row, so the list follows the server.
 * Loading also asks for unread milestone notifications, which open a congratulation window.
 */
import { useState } from 'react';
import { FilledFormMenu, type MenuForm } from '@/components/consentForms/FilledFormMenu';
import { ForwardFormDialog } from '@/components/consentForms/ForwardFormDialog';
import { MilestoneNotificationsModal } from '@/components/accounts/MilestoneNotificationsModal';
import { CARD_LIST, PagedList, Screen, SearchField } from '@/components/ui';
import type { Id } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { askYesOrNo } from '@/services/alerts';
import { listOf } from '@/services/envelope';
import { Actions, dispatch, useSave } from '@/store';
import { ConsentFormFilterModal } from './ConsentFormFilterModal';
import { ConsentFormItem } from './ConsentFormItem';
import { useOwnForms } from './useOwnForms';

/** All filled forms of the practitioner. */
export function ConsentForms() {
  const { list, load, setSearch, filterSheet } = useOwnForms();
  // The form whose menu is open; undefined closes the menu. The forward dialog below works the
  // same way with an id.
  const [menuForm, setMenuForm] = useState<MenuForm>();
  const [forwardedId, setForwardedId] = useState<Id>();
  const [hasMilestones, setHasMilestones] = useState(false);
  const deleteForm = useSave(Actions.deleteFilledConsentFormsWatcher);

  // The list may skip its reload when its rows are fresh, but the notifications are requested on
  // every call.
  function loadWithMilestones() {
    load();
    // Only whether there is at least one unread notification matters here; the elements themselves
    // are not kept in this component.
    dispatch(
      Actions.listNotificationsWatcher(
        { limit: -1, type: 'filled-consent-forms-treatment-sales', onlyUnread: 1 },
        ({ data }) => setHasMilestones(listOf(data).elements.length > 0),
      ),
    );
  }

  // The local flag hides the window, and the dispatch clears the notifications held in the store.
  function closeMilestones() {
    setHasMilestones(false);
    dispatch(Actions.clearMilestoneNotificationsSuccess({}));
  }

  // After a save the single row is looked up first, and the whole list is reloaded only if that
  // lookup gives null or undefined.
  const edit = (elementId: Id) =>
    openRoute(Routes.EDIT_CONSENT_FORM_FULL, {
      elementId,
      duplicateElement: false,
      // Another date may have moved it, and another name may have taken it out of the search.
      onGoBack: () => void list.findRow(elementId).then((row) => row ?? list.reload()),
    });

  // Deletion starts only from the callback of the question, and the list's reload is handed on as
  // the follow-up to the delete request.
  const askToDelete = (elementId: Id) =>
    askYesOrNo('Warning', 'Are you sure you want to delete this consent form?', () =>
      deleteForm({ elementId }, list.reload),
    );

  return (
    <Screen load={loadWithMilestones} showsLoader={list.showsLoader}>
      <SearchField label="Search Consent Form" onSearch={setSearch} waits={false} />
      <PagedList
        list={list}
        renderRow={(form) => (
          <ConsentFormItem consentForm={form} onEditClick={() => edit(form.id)} onClickMore={() => setMenuForm(form)} />
        )}
        emptyText="No consent forms available!"
        contentStyle={CARD_LIST}
      />
      <ConsentFormFilterModal {...filterSheet} />
      <FilledFormMenu
        form={menuForm}
        onClose={() => setMenuForm(undefined)}
        onCopied={list.reload}
        onForward={setForwardedId}
        onDelete={askToDelete}
      />
      <ForwardFormDialog formId={forwardedId} onClose={() => setForwardedId(undefined)} />
      <MilestoneNotificationsModal title="Congratulations" visible={hasMilestones} onClose={closeMilestones} />
    </Screen>
  );
}
