import { FloatingAdd, PagedList, Screen } from '@/components/ui';
import { type Id, normalize, size } from '@/constants';
import { openRoute, tellRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { askYesOrNo } from '@/services/alerts';
import { Actions, usePagedList, useSave, useUser } from '@/store';
import { isPartner } from '@/store/accounts/user';
import { CLINIC_PICTURE, ListPanel } from '../ListPanel';
import { ClinicTile } from './ClinicTile';

const openEditor = (elementId: Id) => openRoute(Routes.SAVE_CLINICS, { elementId });

export function Clinics() {
  const canEdit = !isPartner(useUser());
  const deleteClinic = useSave(Actions.clinicDeleteWatcher);
  const list = usePagedList({
    request: Actions.clinicListingWatcher,
    query: { 'request-from': 'app' },
    pageOf: (reply) => reply.data,
    idOf: (clinic) => clinic.cln_id,
  });

  const remove = (elementId: Id) =>
    deleteClinic({ elementId }, () => {
      list.remove((clinic) => clinic.cln_id === elementId);
      // The clinic's treatments go with it.
      tellRoute(Routes.LIST_TREATMENTS, { refreshList: true });
    });

  const askToDelete = (elementId: Id) =>
    askYesOrNo('Delete Clinic', 'Are you sure you want to delete this clinic?', () => remove(elementId));

  return (
    <Screen load={list.reload} isFresh={list.isFresh} showsLoader={list.showsLoader}>
      <ListPanel picture={CLINIC_PICTURE}>
        <PagedList
          list={list}
          columns={2}
          renderRow={(clinic) => (
            <ClinicTile
              clinic={clinic}
              onOpen={canEdit ? () => openEditor(clinic.cln_id) : undefined}
              onDelete={() => askToDelete(clinic.cln_id)}
            />
          )}
          emptyText="No clinics available!"
          contentStyle={{ padding: size(8, 16) }}
          endSpace={normalize(80)}
        />
      </ListPanel>
      {canEdit && <FloatingAdd align="center" label="Add clinic" onAddClick={() => openEditor(0)} />}
    </Screen>
  );
}
