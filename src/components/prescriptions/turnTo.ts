// A form turns from one patient to another, and the user says what goes along.
import { askIfMeantFor, askIfStill, tellOfRemoved } from '@/components/clients/askIfMeantFor';
import { nameOf } from '@/components/clients/clientValues';
import type { Form } from '@/components/ui';
import { sameStored, showMessage } from '@/constants';
import type { RequestClient } from './client';
import { corrected, isAsKnown, type Patient, type Patients, recognised, turnedTo, typedOver } from './patient';

const WORDS = {
  notes: 'notes',
  directions: 'directions',
  answers: 'answers',
  uploads: 'files',
  forwardedIds: 'forms',
  signature: 'signature',
};

/** Turns the form to another client, or to a new one. Where something was entered by hand, the user says whose it is. */
export function turnTo(form: Form<Patients>, client?: RequestClient, done?: () => void, stays = 'The products stay.') {
  function turn(isMeantToo: boolean) {
    form.fields.clearUnder('patient.');
    form.set(turnedTo(form.read(), client, isMeantToo));
    done?.();
  }
  const [emptied, kept] = [false, true].map((isMeantToo) => turnedTo(form.read(), client, isMeantToo).patient);
  if (sameStored(emptied, kept)) turn(false);
  else askIfMeantFor<Patient>({ name: client && nameOf(client), kept, emptied, words: WORDS, stays }, turn);
}

const contentOf = ({ known: _, clientId: _id, isExisting: _box, ...content }: Patient) => content;

/** Asked before a form is sent. */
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
    tellOfRemoved(name);
  }
  askIfStill(name, { yes: correct, no: () => turnTo(form, typedOver(patient), tellOfLoss) });
}
