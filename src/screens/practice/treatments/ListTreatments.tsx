import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { FloatingAdd, PagedList, Screen } from '@/components/ui';
import { type Id, normalize, pennies, sameId, size, twoDecimals } from '@/constants';
import { useHeaderAction, useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import { askYesOrNo } from '@/services/alerts';
import { Actions, usePagedList, usePickList, useSave, useUser } from '@/store';
import { isPartner } from '@/store/accounts/user';
import { clinicSource } from '@/store/practice/pickSources';
import type { TreatmentListItem, TreatmentSaveRequest } from '@/store/practice/types';
import { ListPanel, TREATMENT_PICTURE } from '../ListPanel';
import { ClinicFilter } from './ClinicFilter';
import { openTreatmentEditor } from '@/components/treatments/openTreatmentEditor';
import { TreatmentRow } from './TreatmentRow';

const ALL_CLINICS = 0;

function withSaved(row: TreatmentListItem, saved: TreatmentSaveRequest): TreatmentListItem {
  const { name, description, price, cln_id, time_required, consent_forms, aftercare_docs, deposit } = saved;
  return {
    ...row,
    name,
    description,
    price: twoDecimals(pennies(price)),
    clinicId: Number(cln_id),
    time: time_required,
    additional_data: { consent_forms, aftercare_docs, deposit },
  };
}

export function ListTreatments() {
  const { saved } = useParams(Routes.LIST_TREATMENTS);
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

  // At once, as the reload may be slow or fail, and the editor opens with what its row holds.
  const takeSaved = useEffectEvent(() => {
    if (saved) list.patch((row) => (sameId(row.id, saved.elementId) ? withSaved(row, saved) : row));
  });
  useLayoutEffect(() => takeSaved(), [saved]);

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
    <Screen load={load} isFresh={list.isFresh} showsLoader={list.showsLoader}>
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
