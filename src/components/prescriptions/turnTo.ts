// The questions that only the user can answer when a form turns from one patient to another.
import { askIfMeantFor } from '@/components/clients/askIfMeantFor';
import { nameOf } from '@/components/clients/clientValues';
import type { Form } from '@/components/ui';
import { sameStored, showMessage } from '@/constants';
import { showAlert } from '@/services/alerts';
import type { RequestClient } from './client';
import { corrected, isAsKnown, type Patient, type Patients, recognised, turnedTo, typedOver } from './patient';

/** Turns the form to another client, or to a new one. Where something was entered by hand, the user says whose it is. */
export function turnTo(form: Form<Patients>, client?: RequestClient, done?: () => void) {
  function turn(isMeantToo: boolean) {
    form.fields.clearUnder('patient.');
    form.set(turnedTo(form.read(), client, isMeantToo));
    done?.();
  }
  const [emptied, kept] = [false, true].map((isMeantToo) => turnedTo(form.read(), client, isMeantToo).patient);
  if (sameStored(emptied, kept)) turn(false);
  else askIfMeantFor(client && nameOf(client), turn);
}

const contentOf = ({ known: _, clientId: _id, isExisting: _box, ...content }: Patient) => content;

/**
 * Asked before a form is sent: the fields of a known patient can be corrected, and so another may be typed over them.
 */
export function onceSamePatient(form: Form<Patients>, goOn: () => void) {
  const { patient } = form.read();
  const whole = recognised(form.read());
  if (whole.patient !== patient) {
    form.set(whole);
    if (sameStored(contentOf(patient), contentOf(whole.patient))) return goOn();
    return showMessage(
      'warn',
      '',
      `What belongs to ${nameOf(patient)} is back. Please check the form, and send it again.`,
    );
  }
  if (!patient.known || isAsKnown(patient)) return goOn();

  const name = nameOf(patient.known);
  function correct() {
    form.set({ patient: corrected(patient) });
    goOn();
  }
  function tellOfLoss() {
    if (sameStored(contentOf(patient), contentOf(form.read().patient))) return goOn();
    showMessage('warn', '', `What belonged to ${name} has been removed. Please check the form, and send it again.`);
  }
  showAlert('Warning', `The name or date of birth is not that of ${name}. Is this still the same patient?`, [
    { text: 'No', onPress: () => turnTo(form, typedOver(patient), tellOfLoss) },
    { text: 'Yes', onPress: correct },
  ]);
}
