import { reopenRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import type { TreatmentListItem } from '@/store/practice/types';

/** Without a treatment, those of a new one. */
export const editorParamsOf = (treatment?: TreatmentListItem) => ({
  elementId: treatment?.id ?? 0,
  name: treatment?.name ?? '',
  price: treatment?.price ?? '0',
  description: treatment?.description ?? '',
  clinicId: treatment?.clinicId ?? 0,
  clinicName: treatment?.clinicName ?? '',
  additionalData: treatment?.additional_data ?? null,
  time: treatment?.time ?? null,
});

/** Afresh, as an open editor would keep what was typed. */
export const openTreatmentEditor = (treatment?: TreatmentListItem) =>
  reopenRoute(Routes.SAVE_TREATMENT, editorParamsOf(treatment));
