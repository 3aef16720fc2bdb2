// The fields that several editors show.
import { useRef } from 'react';
import { type Form, FormInput, Label, partOf, PickOne, Toggle, type TourHandle, useField } from '@/components/ui';
import { Color, type Id, size } from '@/constants';
import { URL } from '@/constants/config';
import { openOutside } from '@/services/links';
import { Actions, dispatch, type PickList } from '@/store';
import { offered } from '@/store/usePickList';
import { Hint } from '../Hint';
import type { ReminderValues } from './entryValues';

type Props<Values extends object> = { form: Form<Values>; list: PickList };

const TOP_UP = (
  <>
    You need to top up your text credits to use this service. To purchase credits,{' '}
    <Label fontSize={size(15, 22)} onPress={() => openOutside(URL)}>
      click here.
    </Label>
  </>
);

export function ReminderFields<Values extends ReminderValues>({ form, list }: Props<Values>) {
  const own: Form<ReminderValues> = partOf(form);
  const [reminderDays] = useField(own, 'reminderDays');
  const [smsReminder, setSmsReminder] = useField(own, 'smsReminder');
  const creditTour = useRef<TourHandle>(null);

  function checkAvailableSms() {
    if (smsReminder) return setSmsReminder(false);
    dispatch(
      Actions.checkAvailableSmsWatcher({}, ({ data }) =>
        data?.error ? creditTour.current?.start() : setSmsReminder(true),
      ),
    );
  }

  return (
    <>
      <PickOne
        form={own}
        name="reminderDays"
        list={list}
        label="Send client reminder before appointment"
        infomessage="We will send a reminder via email and text"
        infoColor={Color.RED}
      />
      <Hint fills label="About text credits" stepName="booking_sms" text={TOP_UP} tourRef={creditTour}>
        <Toggle
          label="Remind through text message"
          value={smsReminder}
          disabled={!offered(list, reminderDays)}
          onValueChange={checkAvailableSms}
        />
      </Hint>
    </>
  );
}

export function ColorField<Values extends { color: Id | null }>({ form, list }: Props<Values>) {
  return (
    <PickOne
      colorSelection
      form={partOf<{ color: Id | null }, Values>(form)}
      name="color"
      list={list}
      label="Select Colour"
    />
  );
}

export function NotesField<Values extends { notes: string }>({ form }: { form: Form<Values> }) {
  return <FormInput multiline noReturnKey form={partOf<{ notes: string }, Values>(form)} name="notes" label="Notes" />;
}

type SwitchProps<Name extends string, Values extends object> = {
  form: Form<Values>;
  name: Name;
  label: string;
  disabled?: boolean;
};

export function SwitchField<Name extends string, Values extends Record<Name, boolean>>({
  form,
  name,
  ...toggle
}: SwitchProps<Name, Values>) {
  const [value, setValue] = useField(partOf<Record<Name, boolean>, Values>(form), name);
  return <Toggle {...toggle} value={value} onValueChange={setValue} />;
}
