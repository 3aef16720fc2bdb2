import { ActionTypes } from '../ActionTypes';
import { creators, plain } from '../creators';

export const treatmentSelectionSuccess = plain<object>(ActionTypes.TREATMENT_SELECTION_SUCCESS);

// Names only: each becomes an `operation` when its screen is built.
export const {
  watcher: defaultTreatmentWatcher,
  success: defaultTreatmentSuccess,
  error: defaultTreatmentError,
} = creators('DEFAULT_TREATMENT');
export const {
  watcher: getTreatmentTimingsWatcher,
  success: getTreatmentTimingsSuccess,
  error: getTreatmentTimingsError,
} = creators('GET_TREATMENT_TIMINGS');
export const {
  watcher: listTreatmentsWatcher,
  success: listTreatmentsSuccess,
  error: listTreatmentsError,
} = creators('LIST_TREATMENTS');
export const {
  watcher: saveTreatmentWatcher,
  success: saveTreatmentSuccess,
  error: saveTreatmentError,
} = creators('SAVE_TREATMENT');
export const {
  watcher: treatmentDeleteWatcher,
  success: treatmentDeleteSuccess,
  error: treatmentDeleteError,
} = creators('TREATMENT_DELETE');
export const {
  watcher: treatmentListWatcher,
  success: treatmentListSuccess,
  error: treatmentListError,
} = creators('TREATMENT_LIST');
export const {
  watcher: treatmentUpdateWatcher,
  success: treatmentUpdateSuccess,
  error: treatmentUpdateError,
} = creators('TREATMENT_UPDATE');
