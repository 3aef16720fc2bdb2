import {
  type Form,
  FormButton,
  FormField,
  FormInput,
  FormPage,
  InlineDateField,
  PictureStrip,
  Screen,
  SignatureField,
} from '@/components/ui';
import type { Id } from '@/constants';
import { useHeaderAction, useParams } from '@/navigation/hooks';
import { closeTo, coveredRoute, goBack, openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { isInDoubt } from '@/services/envelope';
import { Actions, useSave, useStore } from '@/store';
import { outdateHub } from '../directory/useClientList';
import { FIVE_PICTURES } from '../record/basics';
import { ContactFields, PersonFields } from '../record/BasicFields';
import { askToForwardMedicalForm } from './askToForward';
import { MedicalFormQuestion } from './MedicalFormQuestion';
import { medicalChecks, medicalRequestOf, type MedicalValues } from './medicalValues';
import { heldQuestions, useMedicalRecord } from './useMedicalRecord';

export function MedicalForm() {
  const { elementId = 0, returns } = useParams(Routes.MEDICAL_FORM);
  return <Editor key={elementId} elementId={elementId} returns={returns} />;
}

function Editor({ elementId, returns }: { elementId: Id; returns?: boolean }) {
  const { form, load, saveIfCurrent, noteLostSave, isLoaded, hasFailed } = useMedicalRecord(elementId);
  const saveForm = useSave(Actions.createClientWatcher);
  const forward = useSave(Actions.clientForwardMedicalWatcher);
  useHeaderAction('initForwardMedicalForm', () => askToForwardMedicalForm(() => forward({ elementId })));

  function leave() {
    outdateHub();
    if (returns && coveredRoute() !== Routes.HOME) goBack();
    else closeTo(Routes.DASHBOARD);
  }

  function doSaveMedicalForm() {
    if (!isLoaded) return;
    const checks = medicalChecks(heldQuestions());
    if (!form.passes(checks, { banner: 'Validation', fields: true, onlyFirst: true, clears: 'soon' })) return;
    saveIfCurrent(() =>
      saveForm(
        medicalRequestOf(elementId, form.read(), heldQuestions()),
        leave,
        (failure) => isInDoubt(failure) && noteLostSave(),
      ),
    );
  }

  const skip = !elementId && (
    <FormButton outlined click={() => openRoute(Routes.CLIENT_DIRECTORY)}>
      SKIP
    </FormButton>
  );

  return (
    <Screen scrolls load={load} hasFailed={hasFailed}>
      <FormPage action="SAVE" onSubmit={doSaveMedicalForm} below={skip}>
        <InlineDateField form={form} name="medical_date" label="Select Date" onlyFutureDates />
        <PersonFields form={form} hasAddress />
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
        {isLoaded && <Questionnaire form={form} />}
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

function Questionnaire({ form }: { form: Form<MedicalValues> }) {
  const questions = useStore((state) => state.clientDirectoryReducer.questions);
  return questions.map((question, index) => (
    <FormField key={index} form={form} name={`qas.${index}`}>
      <MedicalFormQuestion
        question={question}
        index={index}
        onAnswered={() => form.fields.noteEdit(form.pathOf(`qas.${index}`))}
      />
    </FormField>
  ));
}
