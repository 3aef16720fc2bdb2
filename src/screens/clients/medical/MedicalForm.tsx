/*
 * Edits and saves a client's medical form, and can forward it to the client. `MedicalForm` reads
 * the route, and `Editor` binds all fields to the one form from `useMedicalRecord`. Saving passes
 * through `saveCurrent` before the request is built, and then `leave` picks the way out. Edits to
 * the address also steer whether it is composed from its parts and what becomes of the stored
 * coordinates.
 */
import { useState } from 'react';
import { useCorrecting } from '@/components/address/correction';
import { outdateHub } from '@/components/clients/outdateHub';
import {
  type Form,
  FormButton,
  FormInput,
  FormPage,
  InlineDateField,
  PictureStrip,
  Screen,
  SignatureField,
  useRows,
} from '@/components/ui';
import type { Id } from '@/constants';
import { useHeaderAction, useParams } from '@/navigation/hooks';
import { closeTo, coveredRoute, goBack, openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, useSave } from '@/store';
import { FIVE_PICTURES } from '../record/basics';
import { ContactFields, PersonFields } from '../record/BasicFields';
import { askToForwardMedicalForm } from './askToForward';
import { MedicalFormQuestion } from './MedicalFormQuestion';
import { MEDICAL_ADDRESS, medicalRequestOf, type MedicalValues } from './medicalValues';
import { useMedicalRecord } from './useMedicalRecord';

export function MedicalForm() {
  // A missing id becomes 0, which `Editor` takes as having no client and answers with the SKIP
  // button.
  const { elementId = 0, returns } = useParams(Routes.MEDICAL_FORM);
  // The key starts the editor afresh for another client. Otherwise `hasOwnAddress` would carry
  // over from the one before.
  return <Editor key={elementId} elementId={elementId} returns={returns} />;
}

function Editor({ elementId, returns }: { elementId: Id; returns?: boolean }) {
  const { form, load, saveCurrent, hasFailed } = useMedicalRecord(elementId);
  /** Typed here; until then the address follows its parts, so that a client who has moved does not keep the old one. */
  const [hasOwnAddress, setOwnAddress] = useState(false);
  // Once the whole address has been typed by hand, `whole` is undefined and a later change to a
  // part no longer rewrites it.
  const correctAddress = useCorrecting(form, { ...MEDICAL_ADDRESS, whole: hasOwnAddress ? undefined : 'address' });
  const saveForm = useSave(Actions.createClientWatcher);
  const forward = useSave(Actions.clientForwardMedicalWatcher);
  // The request carries the client's id alone, not the values typed here.
  useHeaderAction('initForwardMedicalForm', () => askToForwardMedicalForm(() => forward({ elementId })));

  // The hub is marked as outdated before leaving. The way back is taken only if the caller asked
  // for it with `returns` and the route beneath is not the home screen, and in all other cases the
  // dashboard is opened.
  function leave() {
    outdateHub();
    if (returns && coveredRoute() !== Routes.HOME) goBack();
    else closeTo(Routes.DASHBOARD);
  }

  // The form is read inside the callback, so the request holds the values as they are when
  // `saveCurrent` lets the save go on, not those at the press of the button.
  const doSaveMedicalForm = () => saveCurrent(() => saveForm(medicalRequestOf(elementId, form.read()), leave));

  const skip = !elementId && (
    <FormButton outlined click={() => openRoute(Routes.CLIENT_DIRECTORY)}>
      SKIP
    </FormButton>
  );

  return (
    <Screen scrolls load={load} hasFailed={hasFailed}>
      <FormPage action="SAVE" onSubmit={doSaveMedicalForm} below={skip}>
        <InlineDateField form={form} name="medical_date" label="Select Date" onlyFutureDates />
        <PersonFields
          form={form}
          hasAddress
          onAddressEdited={correctAddress}
          onWholeAddressEdited={() => {
            // From here on the typed address stands by itself.
            setOwnAddress(true);
            // The stored coordinates belong to the old address. Empty strings go into the request
            // and clear them, whereas the initial undefined leaves them out.
            form.set({ latitude: '', longitude: '' });
          }}
        />
        <FormInput
          form={form}
          name="medical_home_telephone"
          label="Enter Home Telephone (optional)"
          keyboardType="phone-pad"
        />
        <FormInput
          form={form}
          name="medical_Office_Telephone"
          label="Enter Office Telephone (optional)"
          keyboardType="phone-pad"
        />
        <ContactFields form={form} who="gp" />
        <Questionnaire form={form} />
        <SignatureField form={form} name="patient" label="Patient Signature(optional):" title="Patient Signature" />
        <SignatureField
          form={form}
          name="practitioner"
          label="Practitioner Signature:"
          title="Practitioner Signature"
        />
        <SignatureField
          form={form}
          name="prescriber"
          label="Prescriber Signature(optional):"
          title="Prescriber Signature"
        />
        <PictureStrip form={form} name="pictures" {...FIVE_PICTURES} info="Upload any supporting document" />
      </FormPage>
    </Screen>
  );
}

/**
 * Split off so that `useRows` is used here, apart from the other fields. The rows have their
 * position as key, and each question gets a form of its own row.
 */
function Questionnaire({ form }: { form: Form<MedicalValues> }) {
  const questions = useRows(form, 'qas');
  return questions.rows.map((row, index) => <MedicalFormQuestion key={index} form={row} />);
}
