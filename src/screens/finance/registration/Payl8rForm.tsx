import { FormPage, Label, NoteBox, Screen, useForm } from '@/components/ui';
import { size } from '@/constants';
import { goBack, openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, answerTo, useSave, useUser } from '@/store';
import { useFreshProfile } from '@/store/accounts/useFreshProfile';
import { loanChecks } from './loanChecks';
import { LoanFields } from './LoanFields';
import { EMPTY_LOAN, submissionOf, withStored } from './loanValues';

export function Payl8rForm() {
  const form = useForm(EMPTY_LOAN);
  // The bank details are never kept on the device, so only a fresh profile has them.
  const { load, isLoaded, saveOnceLoaded } = useFreshProfile((user) => form.set(withStored(form.read(), user)));
  const save = useSave(Actions.lsSubmitWatcher);

  function submit() {
    if (!form.passes(loanChecks, { banner: 'Validation' })) return;
    // The screen beneath depends on the new status. Without an answer, it asks again by itself.
    save(submissionOf(form.read()), () => answerTo(Actions.getProfileWatcher, {}).then(goBack));
  }

  return (
    <Screen scrolls load={load} isFresh={isLoaded}>
      <FormPage top={<Introduction />} action="SAVE" onSubmit={() => saveOnceLoaded(submit)}>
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
