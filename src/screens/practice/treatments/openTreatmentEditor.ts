import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import type { TreatmentListItem } from '@/store/practice/types';

/** Without a treatment, for a new one. Every parameter is passed, as an open editor would keep its old ones. */
export const openTreatmentEditor = (treatment?: TreatmentListItem) =>
  openRoute(Routes.SAVE_TREATMENT, {
    elementId: treatment?.id ?? 0,
    name: treatment?.name ?? '',
    price: treatment?.price ?? '0',
    description: treatment?.description ?? '',
    clinicId: treatment?.clinicId ?? 0,
    additionalData: treatment?.additional_data ?? null,
    time: treatment?.time ?? null,
  });
