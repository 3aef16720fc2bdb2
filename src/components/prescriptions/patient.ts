// All that belongs to the patient of a request or a prescription, and the one rule by which a form turns to another.
import { CLIENT_ADDRESS, nameOf } from '@/components/clients/clientValues';
import { withLines } from '@/components/clients/askIfMeantFor';
import { isNamedAlike, plainName } from '@/components/clients/sameClient';
import { isSigned, merge } from '@/components/ui';
import { type Id, isOn, sameId, someId } from '@/constants';
import type { PickedFile } from '@/platform/PickedFile';
import type { PrescriptionRequestRecord } from '@/store/prescriptions/types';
import { CLIENT_FIELDS, clientOfRequest, newClient, type RequestClient } from './client';
import type { PrescriptionLineItem } from './products';
import { NO_EVIDENCE } from './request/evidence';

/** A consent form that was picked here, or one that the server holds with the request. */
export type Upload = PickedFile | { mcf_id: Id; prescription_media: string };
type Texts = Record<string, string>;

const NO_ENTRIES = {
  ...NO_EVIDENCE,
  notes: '',
  /** For the products, by id. */
  directions: {} as Texts,
  /** To the questions of the pharmacy, by their wording. */
  answers: {} as Texts,
  uploads: [] as Upload[],
  /** The form answers or edits a request for this patient. */
  isRequested: false,
};

type Entries = RequestClient & typeof NO_ENTRIES;

/** `known` is the patient as picked, or as the request tells of them. What differs was entered by hand. */
export type Patient = Entries & { known?: Entries };

export type Patients = {
  patient: Patient;
  /** Those whom the form has turned away from, as they were left. */
  earlier: Patient[];
  /** The only products whose directions are in sight, and the only questions whose answers are. */
  selectedProductsList?: PrescriptionLineItem[];
  pharmacyQuestions?: string[];
};

const patientOf = (client: RequestClient): Patient => ({ ...client, ...NO_ENTRIES, known: undefined });

export const newPatients = (): Patients => ({ patient: patientOf(newClient()), earlier: [] });

export function patientOfRequest(request: PrescriptionRequestRecord, more?: Partial<RequestClient>): Patient {
  const known = {
    ...clientOfRequest(request),
    ...more,
    ...NO_ENTRIES,
    consentFormId: someId(request.consent_form_id),
    linksMedicalForm: isOn(request.is_medical_form_enabled),
    notes: request.prescription_notes ?? '',
    directions: Object.fromEntries((request.products_data ?? []).map((it) => [it.id, it.direction ?? ''])),
    answers: Object.fromEntries((request.questions ?? []).map((it) => [it.prpa_question, it.prpa_answer ?? ''])),
    uploads: request.uploaded_consent_forms ?? [],
    isRequested: true,
  };
  return { ...known, known };
}

const plainNameOf = (client: RequestClient) => plainName(nameOf(client));

/** A known patient's fields can be corrected, and so another may be typed over them: then this is false. */
export const isAsKnown = ({ known, ...typed }: Patient) =>
  !known || (plainNameOf(typed) === plainNameOf(known) && [typed.clientDob, ''].includes(known.clientDob));

/** The same record; or the same person in another directory, or typed by hand. */
const isSamePerson = (one: RequestClient, other: RequestClient) =>
  (isOn(one.clientId) && sameId(one.clientId, other.clientId)) ||
  (!!one.clientDob && one.clientDob === other.clientDob && plainNameOf(one) === plainNameOf(other));

const withTexts = (own: Texts, texts: Texts, known: Texts) => ({
  ...own,
  ...Object.fromEntries(Object.keys(texts).map((key) => [key, withLines(own[key], texts[key], known[key])])),
});

const only = (texts: Texts, keys: Id[] = Object.keys(texts)) =>
  Object.fromEntries(Object.entries(texts).filter(([key]) => keys.some((it) => sameId(it, key))));

/** Nobody can tell whose a text is that they do not see, such as the direction for a product that was removed. */
const inSight = ({ patient, selectedProductsList: lines, pharmacyQuestions }: Patients): Patient => ({
  ...patient,
  directions: only(
    patient.directions,
    lines?.map(({ product }) => product.id),
  ),
  answers: only(patient.answers, pharmacyQuestions),
});

const isStored = (upload: Upload) => 'mcf_id' in upload;

/** Adds what was entered by hand for `other`. The forms that the practice has on file of the other stay theirs. */
const withEntered = (patient: Patient, { known = patientOf(newClient()), ...other }: Patient): Patient => ({
  ...patient,
  notes: withLines(patient.notes, other.notes, known.notes),
  directions: withTexts(patient.directions, other.directions, known.directions),
  answers: withTexts(patient.answers, other.answers, known.answers),
  forwardedIds: [...new Set([...patient.forwardedIds, ...other.forwardedIds])],
  signature: isSigned(patient.signature) ? patient.signature : other.signature,
  uploads: [...new Set([...patient.uploads, ...other.uploads.filter((upload) => !isStored(upload))])],
});

/** What was entered before the request came is meant for its patient, unless it names somebody. */
export const withRequest = (held: Patient, requested: Patient) =>
  nameOf(held) ? requested : withEntered(requested, held);

function withoutEntered(patient: Patient): Patient {
  const { notes, directions, answers, forwardedIds, signature } = patient.known ?? NO_ENTRIES;
  const uploads = patient.uploads.filter(isStored);
  return { ...patient, notes, directions, answers, forwardedIds, signature, uploads };
}

const clientIn = (patient: Entries) =>
  Object.fromEntries(
    Object.keys(newClient()).map((name) => [name, patient[name as keyof RequestClient]]),
  ) as RequestClient;

const TOGETHER = [
  ['clientMobile', 'clientCountry'],
  Object.values(CLIENT_ADDRESS).flat(),
] satisfies (keyof RequestClient)[][];

/** Takes the fields of a client who was picked, but for those that were corrected by hand since they were first. */
function picked(patient: Patient, client: RequestClient): Patient {
  const known = { ...(patient.known ?? patientOf(client)), ...client };
  if (!patient.known || !isAsKnown(patient)) return { ...patient, ...client, known };
  const fields = merge(
    { known: [clientIn(patient.known)], held: clientIn(patient), stored: client },
    { together: TOGETHER },
    () => {},
  );
  return { ...patient, ...fields, known };
}

/** Someone who was here may have been typed anew. All that is theirs is back then, under their details as typed. */
export function recognised(patients: Patients): Patients {
  const { patient: held, earlier } = patients;
  const back = held.known ? undefined : earlier.find((it) => isSamePerson(it.known ?? it, held));
  if (!back) return patients;
  const { clientId, isExisting } = back;
  const patient = { ...withEntered(back, held), ...clientIn(held), clientId, isExisting };
  return { ...patients, patient, earlier: earlier.filter((it) => it !== back) };
}

/**
 * Turns a form to another client, or to a new one. What came with a patient goes with them, and is back when they are.
 * What was entered by hand stays only when it is meant for the next one too. A client without an id was typed.
 */
export function turnedTo(form: Patients, client: RequestClient | undefined, isMeantToo: boolean): Patients {
  const { patient: held } = form;
  const isNext = (it: Patient) => !!client && isSamePerson(it.known ?? it, client);
  if (client && isNext(held) && isAsKnown(held)) {
    const { patient, earlier } = recognised(form);
    return { patient: picked(patient, client), earlier };
  }

  // What was entered before there was anybody is the first patient's. Who was typed may be picked afterwards.
  const keeps = isMeantToo || (!held.known && (!nameOf(held) || (!!client && isNamedAlike(held, client))));
  // Entered under the name of somebody who was typed over the known patient, and so not the known one's.
  const isOthers = !isAsKnown(held) && (!client || plainNameOf(client) !== plainNameOf(held));
  const overtyped = isOthers && !keeps ? [withEntered(patientOf(typedOver(held)), held)] : [];
  const left = {
    ...(keeps || isOthers ? withoutEntered(held) : held),
    ...(held.known && !isAsKnown(held) && clientIn(held.known)),
  };
  const { patient: last, earlier } = recognised({ patient: left, earlier: form.earlier });
  const back = isNext(held) ? withoutEntered(held) : earlier.find(isNext);
  const typed = keeps && !held.known ? clientIn(held) : newClient();
  const next = back ?? patientOf(client ?? typed);
  const patient = client && isOn(client.clientId) ? picked(next, client) : next;
  return {
    patient: keeps ? withEntered(patient, inSight(form)) : patient,
    earlier: [...overtyped, last, ...earlier].filter((it) => !!nameOf(it) && !isNext(it)),
  };
}

/** The patient of a request that the form has turned away from. They need not be in the directory. */
export function requestedIn({ earlier }: Patients) {
  const left = earlier.find((it) => it.isRequested);
  return left && clientIn(left);
}

/** The fields are the known patient's from here on, as corrected. */
export const corrected = (patient: Patient): Patient => ({
  ...patient,
  known: patient.known && { ...patient.known, ...clientIn(patient) },
});

/** Who was typed over a known patient: a new client with what differs, as all the rest is the known one's. */
export function typedOver({ known, ...typed }: Patient): RequestClient {
  const { clientFirstName, clientSurname, clientCountry } = typed;
  const changed = CLIENT_FIELDS.filter((name) => typed[name] !== known?.[name]).map((name) => [name, typed[name]]);
  return { ...newClient(), clientFirstName, clientSurname, clientCountry, ...Object.fromEntries(changed) };
}
