import { useEffect, useState } from 'react';
import { FloatingAdd, PagedList, Screen, SearchField } from '@/components/ui';
import { normalize, sameId } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import type { ElementOf } from '@/services/envelope';
import { holdScreen } from '@/services/hold';
import { Actions, answerTo, dispatch, usePagedList, useSave } from '@/store';
import type { ConsentFormTemplateRecord } from '@/store/practice/templateTypes';
import { ConsentFormListItem } from './ConsentFormListItem';

export function ConsentFormList() {
  const [search, setSearch] = useState('');
  const switchOnServer = useSave(Actions.consentFormStatusWatcher);
  const list = usePagedList({
    request: Actions.getConsentFormListWatcher,
    query: { search },
    pageOf: (reply) => reply.data,
    idOf: (template) => template.con_frm_id,
  });
  // For the editor, which reads them from the store.
  useEffect(() => void dispatch(Actions.getConsentFormCategoriesWatcher({ limit: -1 })), []);

  /** The request only names the template, so it would turn one on that another device has turned off already. */
  async function changeStatus({ con_frm_id: elementId, con_frm_status }: ConsentFormTemplateRecord) {
    const show = ({ data }: { data: ElementOf<ConsentFormTemplateRecord> }) =>
      list.patch((row) =>
        sameId(row.con_frm_id, elementId) || sameId(row.con_frm_prnt_id, elementId) ? data.element : row,
      );
    const latest = await answerTo(Actions.getConsentFormQuestionDetailsWatcher, { elementId });
    if (!latest) return;
    const isSwitched = (latest.data.element.con_frm_status === 'active') !== (con_frm_status === 'active');
    if (isSwitched) show(latest);
    else switchOnServer({ elementId }, show);
  }

  return (
    <Screen load={list.reload} isFresh={list.isFresh} showsLoader={list.showsLoader}>
      <SearchField label="Search Consent Form" onSearch={setSearch} />
      <PagedList
        list={list}
        renderRow={(template) => (
          <ConsentFormListItem
            consentForm={template}
            onEditClick={() => openRoute(Routes.EDIT_CONSENT_FORM_QUESTIONS, { elementId: template.con_frm_id })}
            onRearrangeClick={() =>
              openRoute(Routes.REARRANGE_CONSENT_FORM_QUESTIONS, { elementId: template.con_frm_id })
            }
            onStatusChange={() => void holdScreen(changeStatus(template))}
          />
        )}
        emptyText="No consent form available!"
        endSpace={normalize(80)}
      />
      <FloatingAdd label="Add consent form" onAddClick={() => openRoute(Routes.ADD_CONSENT_FORM_QUESTION)} />
    </Screen>
  );
}
