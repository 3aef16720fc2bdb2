import { FormPage, Label, NoteBox, Screen, useForm, useStored } from '@/components/ui';
import { size } from '@/constants';
import { goBack, openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, answerTo, useSave, useUser } from '@/store';
import { loanChecks } from './loanChecks';
import { LoanFields } from './LoanFields';
import { EMPTY_LOAN, LOAN_RULES, loanValuesOf, submissionOf } from './loanValues';

export function Payl8rForm() {
  const form = useForm(EMPTY_LOAN);
  const save = useSave(Actions.lsSubmitWatcher);
  // The bank details are never kept on the device, so only a fresh profile has them.
  const stored = useStored(form, {
    request: Actions.getProfileWatcher,
    payload: {},
    valuesOf: ({ data }) => loanValuesOf(data.user),
    rules: LOAN_RULES,
    passes: () => form.passes(loanChecks, { banner: 'Validation' }),
  });

  const submit = () =>
    stored.saveCurrent(() =>
      // The screen beneath depends on the new status. Without an answer, it asks again by itself.
      save(submissionOf(form.read()), () => answerTo(Actions.getProfileWatcher, {}).then(goBack)),
    );

  return (
    <Screen scrolls load={stored.load} hasFailed={stored.hasFailed}>
      <FormPage top={<Introduction />} action="SAVE" onSubmit={submit}>
        <LoanFields form={form} />
      </FormPage>
    </Screen>
  );
}

function Introduction() {
  const isAwaiting = Number(useUser()?.usr_ridi8ru_status) === 1;
  return (
    <NoteBox>
      You are now registering to open a free account with pay8lr our Buy Now, Pay Later provider, once registered your
      account will be processed within 48 hours.
      {isAwaiting && (
        <>
          {'\n\nAccount currently awaiting approval. '}
          <Label bolder fontSize={size(14, 22)} onPress={() => openRoute(Routes.CONTACT_INQUIRY)}>
            Contact us
          </Label>
          , if been over 48 hours.
        </>
      )}
    </NoteBox>
  );
}
