/*
 * Lists the client groups and creates or edits one in a sheet. `edit` fills the draft and opens
 * the sheet, the sheet replaces the draft with each change, and `save` closes it and sends the
 * request. A row's switch skips the sheet and saves a request built from the row. Both ways patch
 * the matching row after success and then reload.
 */
import { useState } from 'react';
import { CARD_LIST, FloatingAdd, PagedList, Screen } from '@/components/ui';
import { normalize, sameId } from '@/constants';
import { Actions, usePagedList, useSave } from '@/store';
import type { ClientGroupRecord, ClientGroupSaveRequest } from '@/store/clients/types';
import { GroupRow } from './GroupRow';
import { GroupSheet } from './GroupSheet';

/**
 * It has no `elementId`, which is what makes the sheet treat it as a new group.
 */
const NEW_GROUP: ClientGroupSaveRequest = { name: '', status: 1 };

/**
 * The record holds its status as a word and the request as a number: "active" becomes 1 and
 * anything else 0.
 */
const requestOf = (group: ClientGroupRecord): ClientGroupSaveRequest => ({
  name: group.cl_grp_name ?? '',
  status: group.cl_grp_status === 'active' ? 1 : 0,
  elementId: group.cl_grp_id,
});

/**
 * Goes the other way for the two editable fields; the rest of the row, such as its participant
 * count, is kept.
 */
const withSaved = (row: ClientGroupRecord, { name, status }: ClientGroupSaveRequest): ClientGroupRecord => ({
  ...row,
  cl_grp_name: name,
  cl_grp_status: status ? 'active' : 'inactive',
});

export function ClientGroup() {
  const [draft, setDraft] = useState(NEW_GROUP);
  const [isEditing, setEditing] = useState(false);
  const saveGroup = useSave(Actions.createClientGroupWatcher);
  const list = usePagedList({
    request: Actions.clientGroupListingWatcher,
    query: { 'fetch-participants': 1 },
    pageOf: (reply) => reply.data,
    idOf: (group) => group.cl_grp_id,
  });

  function edit(group: ClientGroupSaveRequest) {
    setDraft(group);
    setEditing(true);
  }

  function save(group: ClientGroupSaveRequest) {
    setEditing(false);
    saveGroup(group, () => {
      // The row is saved again with what it holds, and the reload may be slow or fail.
      list.patch((row) => (sameId(row.cl_grp_id, group.elementId) ? withSaved(row, group) : row));
      list.reload();
    });
  }

  return (
    <Screen load={list.reload} showsLoader={list.showsLoader && !isEditing}>
      <PagedList
        list={list}
        renderRow={(group) => (
          <GroupRow
            group={group}
            onOpen={() => edit(requestOf(group))}
            onSwitch={(isOn) => save({ ...requestOf(group), status: isOn ? 1 : 0 })}
          />
        )}
        emptyText="No group available!"
        contentStyle={CARD_LIST}
        endSpace={normalize(80)}
      />
      <FloatingAdd label="Add group" onAddClick={() => edit(NEW_GROUP)} />
      <GroupSheet
        visible={isEditing}
        group={draft}
        onChange={setDraft}
        onSave={() => save(draft)}
        onClose={() => setEditing(false)}
      />
    </Screen>
  );
}
