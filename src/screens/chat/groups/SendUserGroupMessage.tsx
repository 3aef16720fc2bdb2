import { useState } from 'react';
import { FormInput, FormPage, Label, NoteBox, PickOne, Screen, useForm } from '@/components/ui';
import { Color, size } from '@/constants';
import { type Failure, isInDoubt } from '@/services/envelope';
import { Actions, usePickList, useSave } from '@/store';
import { userGroupSource } from '@/store/chat/pickSources';
import { IN_BANNER, textChecks, type TextValues } from './groupChecks';

const BLANK: TextValues = { groupId: null, message: '' };

export function SendUserGroupMessage() {
  const form = useForm(BLANK);
  /** Empty while it is not known. */
  const [balance, setBalance] = useState<number | string>('');
  const groups = usePickList(userGroupSource, {
    query: { 'request-from': 'send-message' },
    onLoaded: (_, data) => setBalance(data?.promotional_balance ?? ''),
  });
  const send = useSave(Actions.sendUserGroupMessageWatcher);
  const reload = () => groups.load();

  function submit() {
    if (!form.passes(textChecks, IN_BANNER)) return;
    const { groupId, message } = form.read();
    const finish = () => {
      form.set(BLANK);
      reload();
    };
    // The balance tells whether the text has gone out, so the old one must not stay.
    const checkBalance = (failure: Failure) => {
      if (!isInDoubt(failure)) return;
      setBalance('');
      reload();
    };
    send({ 'request-from': 'app', group: groupId!, message }, finish, checkBalance);
  }

  return (
    <Screen scrolls load={() => groups.load()}>
      <FormPage action="SEND" onSubmit={submit}>
        <Label align="right" color={Color.DARK_GREY} fontSize={size(15, 24)}>
          {'Remaining Balance: '}
          <Label bolder fontSize={size(15, 24)}>
            {balance}
          </Label>
        </Label>
        <NoteBox>
          Sending text reminders and any other messages to your clients is simple. Just purchase the amount of texts you
          need, and select the clients you want to text. In case the message character length is greater than 160, the
          message will be sent in multiple parts. You can purchase messages from Website.
        </NoteBox>
        <PickOne form={form} name="groupId" list={groups} label="Select Group" />
        <FormInput form={form} name="message" label="Message" multiline noReturnKey height={size(150, 240)} />
      </FormPage>
    </Screen>
  );
}
