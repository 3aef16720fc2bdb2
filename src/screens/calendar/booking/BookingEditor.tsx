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
  useField,
} from '@/components/ui';
import { type Amount, isOn, shortAmount } from '@/constants';
import { useUser } from '@/store';
import { titled } from '@/store/usePickList';
import type { EditorProps } from '../editor/entryValues';
import { ColorField, NotesField, ReminderFields } from '../editor/fields';
import { TimeFields } from '../editor/TimeFields';
import { useEditorForm } from '../editor/useEditorForm';
import { Hint } from '../Hint';
import { ModalPage } from '../ModalPage';
import { AmountFields } from './AmountFields';
import { confirmChecks } from './bookingChecks';
import { bookingRules, bookingValuesOf, choosesPrescriber } from './bookingValues';
import { beforeTurnOf } from './otherClient';
import { PdfButtons } from './PdfButtons';
import { useBookingSave } from './useBookingSave';

const TOUR =
  'Here you can add client booking to fill your diary. Make sure you have linked your Stripe account to your Nuvela account so clients can pay you their deposit. Click here to add or create your Stripe account.';

export function BookingEditor(props: EditorProps) {
  const { day, stored, lists, onBack, onSaved } = props;
  const user = useUser();
  const record = stored?.consentFormRecord;
  const { form, saveCurrent } = useEditorForm(
    props,
    (booking) => bookingValuesOf(day, lists, user, booking),
    bookingRules((id): Amount | null | undefined => choice.treatments.find(id)?.cln_treat_price),
  );
  const choice = useClinicTreatments(form, {
    stored: record?.treatments,
    storedPrice: record?.total_amount,
    priceText: shortAmount,
    onClinicChosen: () => form.set({ storedTreatmentIds: [] }),
  });
  const offersTour = !stored || !lists.clinics.find(record?.clinic_id);
  const beforeTurn = beforeTurnOf(form, () => bookingValuesOf(day, lists, user));
  const { forgetRefusal, warnOfTakenSlot, saveCalendarRecord } = useBookingSave(form, {
    beforeTurn,
    saveCurrent,
    onSaved,
  });
  const [elementId] = useField(form, 'elementId');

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
        onChosen={(clinic) => {
          choice.chooseClinic(clinic);
          forgetRefusal();
        }}
      />
      <TreatmentsField emptyTextInline of={choice} stored={record?.treatments} />
      <TimeFields form={form} kind="booking" onChanged={warnOfTakenSlot} />

      <ExistingClient form={form} beforeTurn={beforeTurn} />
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

      <AmountFields form={form} canCollectDeposit={isOn(user?.linked_stripe_account) && !elementId} />

      <ReminderFields form={form} list={lists.reminders} />
      <PickOne form={form} name="expireDays" list={lists.reminders} label="Hold Appointment for" />
      <ColorField form={form} list={lists.colors} />
      <NotesField form={form} />
      <InlineSignatureField form={form} name="signature" label="Practitioner signature(optional)" />
      {stored && !!elementId && <PdfButtons booking={stored} />}
      <FormButton click={() => saveCalendarRecord(confirmChecks)}>Confirm Booking</FormButton>
    </ModalPage>
  );
}
