import { useEffect, useState } from 'react';
import { FloatingAdd, PagedList, Screen, SearchField } from '@/components/ui';
import { normalize, sameId } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, dispatch, usePagedList, useSave } from '@/store';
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

  const changeStatus = (elementId: number) =>
    switchOnServer({ elementId }, ({ data }) =>
      list.patch((row) =>
        sameId(row.con_frm_id, elementId) || sameId(row.con_frm_prnt_id, elementId) ? data.element : row,
      ),
    );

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
            onStatusChange={() => changeStatus(template.con_frm_id)}
          />
        )}
        emptyText="No consent form available!"
        endSpace={normalize(80)}
      />
      <FloatingAdd label="Add consent form" onAddClick={() => openRoute(Routes.ADD_CONSENT_FORM_QUESTION)} />
    </Screen>
  );
}
