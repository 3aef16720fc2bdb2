/*
 * Warns a user who has no clinic, or no treatments for one, and offers to open the matching
 * editor. A call shows one alert at most, and "NO" has no handler, so it leads nowhere.
 */
import { isOn } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { showAlert } from '@/services/alerts';
import { listOf } from '@/services/envelope';
import type { ClinicListAnswer } from '@/store/practice/types';
import { openTreatmentEditor } from './openTreatmentEditor';

const offer = (message: string, onPress: () => void) =>
  showAlert('Warning', message, [{ text: 'NO' }, { text: 'Take Me!', onPress }]);

/** Offers to create the first clinic, or else a treatment. Ask for the clinics with `has-no-clinic-treatments`. */
export function offerSetUp(clinics: ClinicListAnswer, { needsTreatments = true } = {}) {
  // Checked first, since a new treatment needs a clinic to belong to.
  if (listOf(clinics).elements.length === 0) {
    offer('You have not created any clinics. Do you want to create it now?', () =>
      openRoute(Routes.SAVE_CLINICS, { elementId: 0 }),
    );
  } else if (needsTreatments && isOn(clinics.has_no_clinic_treatments)) {
    // The arrow passes no treatment on, so the editor opens with the values of a new one.
    offer('You have not created any treatments for this clinic. Do you want to create it now?', () =>
      openTreatmentEditor(),
    );
  }
}
