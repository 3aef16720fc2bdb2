/*
 * Lets a prescriber enter a holiday: a start day, an end day that is asked for once there is a
 * start, and a message. The days live in the form, and each pick is compared with the other day
 * before it is stored. A refused pick raises a warning and leaves the form as it was.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { FormField, FormInput, Heading, InputText, TimePicker, useField } from '@/components/ui';
import { DateFormat, size } from '@/constants';
import { showAlert } from '@/services/alerts';
import { dayFirst, type ProfileForm } from '../profile/values';

export function HolidayFields({ form }: { form: ProfileForm }) {
  const [start, setStart] = useField(form, 'prescriberHolidayStartDate');
  const [end, setEnd] = useField(form, 'prescriberHolidayEndDate');

  // Compares the days as text, which works because they are written year first: '2030-01-09' sorts
  // before '2030-01-10'. Equal days pass, so a holiday may last one day.
  const pickStart = (day: string) =>
    end && end < day
      ? showAlert('Warning', 'Please select correct start date! Start date can not be higher than end date!')
      : setStart(day);
  const pickEnd = (day: string) =>
    start && start > day
      ? showAlert('Warning', 'Please select correct end date! End date can not be lower than start date!')
      : setEnd(day);

  return (
    <>
      <Heading>Holiday Setting</Heading>
      <Day label="Select holiday start date" day={start} onPick={pickStart} />
      {!!start && (
        <FormField form={form} name="prescriberHolidayEndDate">
          <Day
            label="Select holiday end date"
            day={end}
            suggested={dayjs(start).add(1, 'day').format(DateFormat.YYYY_MM_DD)}
            onPick={pickEnd}
          />
        </FormField>
      )}
      <FormInput form={form} name="prescriberHolidayMessage" label="Holiday message" multiline height={size(90, 140)} />
    </>
  );
}

type DayProps = { label: string; day: string | null; suggested?: string; onPick: (day: string) => void };

/**
 * The text cannot be typed over, so a day changes through the picker alone. `suggested` is just
 * where the picker opens when there is no day yet; it is not stored unless picked.
 */
function Day({ label, day, suggested, onPick }: DayProps) {
  const [isPicking, setPicking] = useState(false);
  return (
    <>
      <InputText
        label={label}
        value={dayFirst(day)}
        editable={false}
        onPress={() => setPicking(true)}
        iconName="event"
        fontSize={size(14, 24)}
        iconSize={size(25, 40)}
      />
      <TimePicker
        mode="date"
        title={label}
        visible={isPicking}
        value={day || suggested}
        onClose={() => setPicking(false)}
        onPick={onPick}
      />
    </>
  );
}
