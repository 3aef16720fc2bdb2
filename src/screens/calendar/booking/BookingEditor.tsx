import { useRef } from 'react';
import { ExistingClient } from '@/components/clients/ExistingClient';
import { TreatmentsField } from '@/components/treatments/ClinicTreatmentFields';
import { useClinicTreatments } from '@/components/treatments/useClinicTreatments';
import {
  EmailInput,
  FormButton,
  FormInput,
  FormMessage,
  InlineSignatureField,
  PhoneInput,
  PickMany,
  PickOne,
} from '@/components/ui';
import { isOn, shortAmount } from '@/constants';
import type { Failure } from '@/services/envelope';
import { Actions, asChange, dispatch, useSave, useUser } from '@/store';
import { titled } from '@/store/usePickList';
import type { EditorProps } from '../editor/entryValues';
import { ColorField, NotesField, ReminderFields } from '../editor/fields';
import { TimeFields } from '../editor/TimeFields';
import { useEditorForm } from '../editor/useEditorForm';
import { Hint } from '../Hint';
import { refusalOf } from '../messageLine';
import { ModalPage } from '../ModalPage';
import { AmountFields } from './AmountFields';
import { bookingChecks, confirmChecks } from './bookingChecks';
import { BOOKING_RULES, bookingRequestOf, bookingValuesOf, choosesPrescriber, slotOf } from './bookingValues';
import { PdfButtons } from './PdfButtons';

const TOUR =
  'Here you can add client booking to fill your diary. Make sure you have linked your Stripe account to your Nuvela account so clients can pay you their deposit. Click here to add or create your Stripe account.';

export function BookingEditor(props: EditorProps) {
  const { day, stored, lists, onBack, onSaved } = props;
  const user = useUser();
  const record = stored?.consentFormRecord;
  const { form, saveCurrent } = useEditorForm(
    props,
    (booking) => bookingValuesOf(day, lists, user, booking),
    BOOKING_RULES,
  );
  const choice = useClinicTreatments(form, {
    stored: record?.treatments,
    storedPrice: record?.total_amount,
    priceText: shortAmount,
    onClinicChosen: () => form.set({ storedTreatmentIds: [] }),
  });
  const offersTour = !stored || !lists.clinics.find(record?.clinic_id);
  const checkSlot = useSave(asChange(Actions.calendarCheckAvailabilityWatcher));
  const save = useSave(Actions.calendarRecordSaveWatcher);
  const saves = useRef(0);

  function warnOfTakenSlot() {
    if (!form.read().clinicId) return;
    const savesBefore = saves.current;
    // A save has checked the slot by itself, and its answer stays.
    const warn = (failure: Failure) =>
      savesBefore === saves.current && !!refusalOf(failure) && form.setMessage(refusalOf(failure), { clears: 'soon' });
    dispatch(Actions.calendarCheckAvailabilityWatcher(slotOf(form.read()), undefined, warn));
  }

  function sendBooking() {
    const values = form.read();
    const showRefusal = (failure: Failure) => form.setMessage(refusalOf(failure));
    checkSlot(slotOf(values), () => save(bookingRequestOf(values), onSaved, showRefusal), showRefusal);
  }

  function saveCalendarRecord(checks = bookingChecks) {
    if (!form.passes(checks, { onlyFirst: true })) return;
    saves.current += 1;
    saveCurrent(sendBooking);
  }

  return (
    <ModalPage
      title={stored ? 'Edit Booking' : 'Add Booking'}
      aroundTitle={(title) => (
        <Hint label="About bookings" text={TOUR} runsOnceAs={offersTour ? 'CalendarRequestDeposit' : undefined}>
          {title}
        </Hint>
      )}
      message={<FormMessage form={form} />}
      onBack={onBack}
      onSave={() => saveCalendarRecord()}
    >
      <PickOne
        emptyTextInline
        form={form}
        name="clinicId"
        list={lists.clinics}
        stored={titled(record ? [record] : [], 'clinic_id', 'clinic_name')}
        label="Select Clinic"
        onChosen={choice.chooseClinic}
      />
      <TreatmentsField emptyTextInline of={choice} stored={record?.treatments} />
      <TimeFields form={form} kind="booking" onChanged={warnOfTakenSlot} />

      <ExistingClient form={form} />
      <FormInput form={form} name="clientName" label="Enter Name" autoCapitalize="words" next="clientEmail" />
      <EmailInput form={form} name="clientEmail" label="Enter Email" next="clientMobile" />
      <PhoneInput form={form} name="clientMobile" countryName="clientCountry" label="Enter Mobile" />

      <PickMany
        emptyTextInline
        form={form}
        name="templateIds"
        list={lists.templates}
        stored={titled(record?.form_types, 'id', 'name')}
        label="Select Form"
        title="Consent Forms"
      />
      {choosesPrescriber(user) && (
        <PickOne form={form} name="prescriberId" list={lists.prescribers} label="Select Prescriber" />
      )}
      <PickMany form={form} name="aftercareIds" list={lists.aftercares} label="Select Aftercare" />

      <AmountFields form={form} canCollectDeposit={isOn(user?.linked_stripe_account) && !stored} />

      <ReminderFields form={form} list={lists.reminders} />
      <PickOne form={form} name="expireDays" list={lists.reminders} label="Hold Appointment for" />
      <ColorField form={form} list={lists.colors} />
      <NotesField form={form} />
      <InlineSignatureField form={form} name="signature" label="Practitioner signature(optional)" />
      {stored && <PdfButtons booking={stored} />}
      <FormButton click={() => saveCalendarRecord(confirmChecks)}>Confirm Booking</FormButton>
    </ModalPage>
  );
}
