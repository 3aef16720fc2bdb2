import { useState } from 'react';
import { type Check, EmailInput, FormButton, Label, Sheet, useForm } from '@/components/ui';
import { Color, size, validate } from '@/constants';
import { useHeaderAction } from '@/navigation/hooks';
import { Actions, useSave } from '@/store';

const CHECKS: Check<{ email: string }>[] = [
  { field: 'email', when: ({ email }) => !!validate('email', email), message: 'Please enter valid email.' },
];

/** The header's button opens it. A typed address stays until it has been sent. */
export function InviteSheet() {
  const [isOpen, setOpen] = useState(false);
  const form = useForm({ email: '' });
  const invite = useSave(Actions.prescriberInviteWatcher);
  useHeaderAction('showInviteModal', () => {
    form.clearErrors();
    setOpen(true);
  });

  const close = () => setOpen(false);

  function send() {
    if (!form.passes(CHECKS, { banner: 'Validation' })) return;
    invite(form.read(), () => {
      form.set({ email: '' });
      close();
    });
  }

  return (
    <Sheet scrolls showsLoader title="Invite Prescriber" visible={isOpen} onClose={close}>
      <Label color={Color.DARK_GREY} fontSize={size(15, 23)}>
        Can't find your prescriber? Put their email in here and we will send them a link to join nuvela and you can
        connect together and they can start prescribing for you through Nuvela.
      </Label>
      <EmailInput form={form} name="email" label="Enter prescriber's email" />
      <FormButton click={send}>Send</FormButton>
    </Sheet>
  );
}
