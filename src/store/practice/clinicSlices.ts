// These hold the latest answers. The screens keep their own lists, and the full clinic list is in `generalReducer`.
import { slice } from '../slice';
import { clinicDetailSuccess, clinicListingSuccess } from './clinics';
import {
  defaultTreatmentSuccess,
  listTreatmentsSuccess,
  treatmentListSuccess,
  treatmentSelectionSuccess,
  treatmentUpdateSuccess,
} from './treatments';
import type { ClinicForm, ClinicRecord, DefaultTreatment } from './types';

/**
 * The casts widen each initial `null`; without them the inferred state would accept nothing but
 * `null` in these fields.
 */
export const clinicReducer = slice({
  initial: {
    clinics: null as ClinicRecord[] | null,
    currentClinicIndex: -1,
    currentClinicObj: null as ClinicForm | null,
    defaultTreatments: null as DefaultTreatment[] | null,
    clinicTreatments: null as object | null,
    currentTreatmentIndex: -1,
    currentTreatmentObj: null as object | null,
  },
  // `clinicTreatments` has two sources: the treatment list gives `{ treatments, total }`, while
  // the default treatments arrive through the same action as a bare array. Check the shape before
  // reading it. A selection sets `currentTreatmentObj` and a successful update clears it, so a
  // saved treatment does not stay selected.
  changes: (on) => [
    on(clinicListingSuccess, (clinics) => ({ clinics })),
    on(clinicDetailSuccess, (currentClinicObj) => ({ currentClinicObj })),
    on(defaultTreatmentSuccess, (defaultTreatments) => ({ defaultTreatments })),
    on(treatmentListSuccess, (clinicTreatments) => ({ clinicTreatments })),
    on(treatmentSelectionSuccess, (currentTreatmentObj) => ({ currentTreatmentObj })),
    on(treatmentUpdateSuccess, () => ({ currentTreatmentObj: null })),
  ],
});

/**
 * Kept apart from `clinicReducer.clinicTreatments`: both requests use the same path, but their
 * success actions differ, so a pick list does not overwrite the treatment list.
 */
export const treatmentsReducer = slice({
  initial: { data: null as object | null, current: null, selected: [] },
  changes: (on) => [on(listTreatmentsSuccess, (data) => ({ data }))],
});
