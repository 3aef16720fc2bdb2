import { useState } from 'react';
import { FloatingAdd, PagedList, Screen } from '@/components/ui';
import { type Id, normalize, size } from '@/constants';
import { useHeaderAction, useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import { askYesOrNo } from '@/services/alerts';
import { Actions, usePagedList, usePickList, useSave, useUser } from '@/store';
import { isPartner } from '@/store/accounts/user';
import { clinicSource } from '@/store/practice/pickSources';
import { ListPanel, TREATMENT_PICTURE } from '../ListPanel';
import { ClinicFilter } from './ClinicFilter';
import { openTreatmentEditor } from '@/components/treatments/openTreatmentEditor';
import { TreatmentRow } from './TreatmentRow';

const ALL_CLINICS = 0;

export function ListTreatments() {
  const { refreshList } = useParams(Routes.LIST_TREATMENTS);
  const canEdit = !isPartner(useUser());
  const [isFiltering, setFiltering] = useState(false);
  // The chosen clinic becomes the listed one at the next reload, so that two lists never mix.
  const [chosenClinic, setChosenClinic] = useState<Id>(ALL_CLINICS);
  const [listedClinic, setListedClinic] = useState<Id>(ALL_CLINICS);
  const clinics = usePickList(clinicSource);
  const deleteTreatment = useSave(Actions.treatmentDeleteWatcher);
  const list = usePagedList({
    request: Actions.treatmentListWatcher,
    query: { 'request-from': 'app', cln_id: listedClinic, sortBy: 'cln_treat_name', sortOrder: 'ASC' },
    pageOf: ({ treatments, total }) => ({ elements: treatments, total }),
  });
  useHeaderAction('showFiltersModal', () => setFiltering(true));

  const reload = (clinic = chosenClinic) => (clinic === listedClinic ? list.reload() : setListedClinic(clinic));

  const load = () => {
    reload();
    clinics.load();
  };

  const applyFilter = (clinic: Id) => {
    setFiltering(false);
    setChosenClinic(clinic);
    if (chosenClinic !== ALL_CLINICS) reload(clinic);
  };

  const askToDelete = (elementId: Id) =>
    askYesOrNo('Delete Treatment', 'Are you sure you want to delete this treatment?', () =>
      deleteTreatment({ elementId }, () => list.remove((treatment) => treatment.id === elementId)),
    );

  return (
    <Screen load={load} isFresh={list.isFresh && !refreshList} showsLoader={list.showsLoader}>
      <ListPanel picture={TREATMENT_PICTURE}>
        <PagedList
          list={{ ...list, reload: () => reload() }}
          renderRow={(treatment) => (
            <TreatmentRow
              treatment={treatment}
              onOpen={canEdit ? () => openTreatmentEditor(treatment) : undefined}
              onDelete={() => askToDelete(treatment.id)}
            />
          )}
          emptyText="No treatments available!"
          contentStyle={{ padding: size(8, 16) }}
          endSpace={normalize(80)}
        />
      </ListPanel>
      {canEdit && <FloatingAdd align="center" label="Add treatment" onAddClick={() => openTreatmentEditor()} />}
      <ClinicFilter
        visible={isFiltering}
        clinics={clinics}
        chosen={chosenClinic}
        onChoose={setChosenClinic}
        onClose={() => setFiltering(false)}
        onReset={() => applyFilter(ALL_CLINICS)}
        onSave={() => applyFilter(chosenClinic)}
      />
    </Screen>
  );
}
