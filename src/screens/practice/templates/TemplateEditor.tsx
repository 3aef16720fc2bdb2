import { StyleSheet } from 'react-native';
import {
  DropDownSelect,
  type Form,
  FormButton,
  FormField,
  FormInput,
  FormPage,
  InputText,
  Screen,
  useField,
} from '@/components/ui';
import { Color, type Id, size } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { closeTo } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import type { PickList } from '@/store';
import { FormPicture } from './FormPicture';
import { type Question, type TemplateValues, withNewQuestion } from './templateValues';
import { useCategories } from './useCategories';
import { useTemplateForm } from './useTemplateForm';

const showList = () => closeTo(Routes.CONSENT_FORM_LIST, { refreshList: true });

export const AddConsentFormQuestion = () => <TemplateEditor />;

export function EditConsentFormQuestions() {
  const { elementId } = useParams(Routes.EDIT_CONSENT_FORM_QUESTIONS);
  // The route can be opened again for another template, which must inherit nothing.
  return <TemplateEditor key={elementId} elementId={elementId} />;
}

function TemplateEditor({ elementId }: { elementId?: Id }) {
  const { form, screen, deleteQuestion, saveConsentForm } = useTemplateForm(elementId);

  const { categories, loadMissing } = useCategories();

  function load() {
    screen.load();
    loadMissing();
  }

  const addQuestion = () => form.set({ questions: withNewQuestion(form.read().questions) });

  const save = () => saveConsentForm(showList, { sendsCategory: true });

  return (
    <Screen scrolls load={load} hasFailed={screen.hasFailed}>
      <FormPage top={<FormPicture />} action="Save" onSubmit={save}>
        <Category form={form} categories={categories} />
        <FormInput form={form} name="formName" label="Consent Form Name" next="disclaimerText" />
        <FormInput
          form={form}
          name="disclaimerText"
          label="Disclaimer Text"
          multiline
          noReturnKey
          height={size(130, 190)}
        />
        <Questions form={form} onDelete={deleteQuestion} />
        <FormField form={form} name="questions" style={styles.add}>
          <FormButton click={addQuestion} outlined>
            Add Question
          </FormButton>
        </FormField>
      </FormPage>
    </Screen>
  );
}

/** The form holds the id, so that a category that is not in the list survives a save. */
function Category({ form, categories }: { form: Form<TemplateValues>; categories: PickList }) {
  const [categoryId, setCategoryId] = useField(form, 'categoryId');
  return (
    <DropDownSelect
      label="Select Category"
      title="Select Category"
      items={categories.items}
      hasFailed={categories.hasFailed}
      onLoadData={categories.loadThen}
      titleKey="title"
      truncateSelectedText={false}
      selectedItem={categories.find(categoryId)}
      onDoneSelect={({ id }) => setCategoryId(id)}
      noItemsMessage={categories.emptyText}
    />
  );
}

function Questions({ form, onDelete }: { form: Form<TemplateValues>; onDelete: (question: Question) => void }) {
  const [questions, setQuestions] = useField(form, 'questions');
  const write = (key: number, text: string) =>
    setQuestions(form.read().questions.map((question) => (question.key === key ? { key, text } : question)));

  return questions.map((question, index) => (
    <InputText
      key={question.key}
      label="Type your question here"
      multiline
      noReturnKey
      height={size(80, 110)}
      fontSize={size(14, 24)}
      value={question.text}
      onChangeText={(text) => write(question.key, text)}
      iconName="delete-forever"
      iconColor={Color.RED}
      iconSize={size(25, 40)}
      iconLabel={`Delete question ${index + 1}`}
      onIconPress={() => onDelete(question)}
    />
  ));
}

const styles = StyleSheet.create({ add: { marginTop: size(8, 12) } });
