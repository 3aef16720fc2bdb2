// The chosen templates, and what they bring: questions and disclaimers.
import { StyleSheet } from 'react-native';
import { QuestionBox, YesNoQuestion } from '@/components/questions/YesNoQuestion';
import { Collapsible, type Form, Icon, Label, PickMany, useField, useRows } from '@/components/ui';
import { Color, Fonts, joined, sameId, size } from '@/constants';
import { listOf } from '@/services/envelope';
import { Actions, type Choice, dispatch } from '@/store';
import type { ConsentFormAnswer } from '@/store/consentForms/types';
import type { ConsentForm, ConsentValues } from '../consentValues';
import { questionnaireOf } from '../questionnaire';
import type { Consent } from '../useConsentForm';

const NO_TEMPLATES = 'Please activate consent forms from Consent Form Templates';

export function FormsField({ of: { form, templates, kind } }: { of: Consent }) {
  const [storedForms] = useField(form, 'storedForms');

  function onSelectForms() {
    const { formIds, wordings } = form.read();
    if (!formIds.length) return form.set(questionnaireOf([], [], form.read()));
    // The record does not tell which of its forms has asked what. Their templates do.
    const storedIds = storedForms.map(({ id }) => id).filter((id) => !formIds.some((chosen) => sameId(chosen, id)));
    const whileChosen = (change: Partial<ConsentValues>) => form.read().formIds === formIds && form.set(change);
    dispatch(
      Actions.getConsentFormsWatcher(
        { limit: -1, sortBy: 'con_frm_name', sortOrder: 'ASC', form_ids: [...formIds, ...storedIds] },
        ({ data }) => whileChosen(questionnaireOf(formIds, listOf(data).elements, form.read())),
        // Else the record would name one form, and hold the questions of another.
        () => whileChosen({ formIds: wordings.map(({ id }) => id) }),
      ),
    );
  }

  return (
    <PickMany<ConsentValues, Choice>
      form={form}
      name="formIds"
      list={{ ...templates, emptyText: kind === 'edit' ? undefined : NO_TEMPLATES }}
      stored={storedForms.map(({ id, name }) => ({ id, title: name }))}
      label="Select Form"
      title="Consent Forms"
      selectText="forms"
      loadsOnOpening
      onChosen={onSelectForms}
    />
  );
}

export function Questions({ form }: { form: ConsentForm }) {
  const { rows } = useRows(form, 'qas');
  return rows.map((row, index) => <ConsentFormQuestion key={index} row={row} />);
}

function ConsentFormQuestion({ row }: { row: Form<ConsentFormAnswer> }) {
  const [question] = useField(row, 'question');
  const [answer, setAnswer] = useField(row, 'answer');
  const [comment, setComment] = useField(row, 'comment');
  return (
    <QuestionBox>
      <YesNoQuestion
        text={question}
        answer={answer}
        comment={comment}
        commentLabel="Other/Please explain further..."
        onAnswer={setAnswer}
        onComment={setComment}
      />
    </QuestionBox>
  );
}

export function Disclaimers({ of: { form, kind } }: { of: Consent }) {
  const [wordings] = useField(form, 'wordings');
  return wordings.map(({ id, name, content }) => (
    <ConsentFormQuestionContent
      key={id}
      title={kind === 'steps' ? name : joined(' ', name, 'Disclaimer')}
      content={content}
    />
  ));
}

function ConsentFormQuestionContent({ title, content }: { title: string; content?: string | null }) {
  const header = (isOpen: boolean) => (
    <>
      <Label bolder color={Color.WHITE} fontSize={size(15, 24)} style={styles.title}>
        {title}
      </Label>
      <Icon name={isOpen ? 'expand-less' : 'expand-more'} color={Color.WHITE} size={size(24, 38)} />
    </>
  );
  return (
    <Collapsible header={header} style={styles.panel} headerStyle={styles.header}>
      <Label color={Color.DARK_GREY} fontFamily={Fonts.Italic} fontSize={size(14, 24)} style={styles.content}>
        {content}
      </Label>
    </Collapsible>
  );
}

const PADDING = size(12, 20);

const styles = StyleSheet.create({
  panel: { overflow: 'hidden', borderWidth: 1, borderColor: Color.PRIMARY, borderRadius: size(10, 16) },
  header: { gap: 10, padding: PADDING, backgroundColor: Color.PRIMARY },
  title: { flex: 1 },
  content: { padding: PADDING },
});
