import { createForm } from '@/components/ui/form/form';
import { pickListOf } from '@/store';
import type { CalendarRecordDetails } from '@/store/calendar/types';
import { alerts, answerAlert } from '@/services/alerts';
import { bookingValuesOf } from './bookingValues';
import { beforeTurnOf } from './otherClient';

const none = pickListOf([]);
const lists = { clinics: none, templates: none, aftercares: none, prescribers: none, reminders: none, colors: none };
const newBooking = () => bookingValuesOf('2027-05-04', lists, null);
const ofAva: CalendarRecordDetails = {
  cld_rc_id: 9,
  cld_rc_type: 'booking',
  cld_rc_title: '',
  cld_rc_start: '2027-05-04 09:00:00',
  consentFormRecord: {
    elementId: 4,
    pdf: '',
    form_types: [],
    client_id: 2,
    client_name: 'Ava',
    notes: 'Allergic to lidocaine',
    deposit_amount: '40.00',
    deposit_status: 'paid',
    user_signature_image: 'https://example.com/signature.png',
  },
};

function open(stored?: CalendarRecordDetails) {
  const form = createForm(newBooking());
  if (stored) form.fill(bookingValuesOf('', lists, null, stored));
  const beforeTurn = beforeTurnOf(form, newBooking);
  function pick(id: number, name: string, answer?: 'Yes' | 'No') {
    beforeTurn(() => form.set({ clientId: id, clientName: name }), { cl_dt_id: id, cl_dt_name: name });
    const [question] = alerts.get();
    expect(!!question).toBe(!!answer);
    if (answer)
      answerAlert(
        question,
        question.buttons.find(({ text }) => text === answer)!,
      );
    return form.read();
  }
  return { form, pick };
}

test('what is stored of a client comes back with them, and goes to nobody else', () => {
  const { form, pick } = open(ofAva);
  const own = { elementId: 9, notes: 'Allergic to lidocaine', deposit: '40.00', carried: { deposit_status: 'paid' } };
  const nothing = { elementId: 0, notes: '', deposit: '0', carried: { deposit_status: '' } };
  expect(pick(3, 'Grace')).toMatchObject(nothing);
  expect(form.read().signature.stored).toBeUndefined();
  expect(pick(2, 'Ava')).toMatchObject(own);
  pick(0, '');
  expect(pick(2, 'Ava')).toMatchObject(own);
  form.set({ notes: 'Allergic to lidocaine\nBack door' });
  expect(pick(3, 'Grace', 'No')).toMatchObject(nothing);
  form.set({ notes: 'Back door', signature: { drawn: 'iVBOR' } });
  expect(pick(2, 'Ava', 'Yes')).toMatchObject({ ...own, notes: 'Allergic to lidocaine\nBack door' });
});

test('what was entered before there was a client is for the first, also for one without a name', () => {
  const { form, pick } = open();
  form.set({ notes: 'Back door', deposit: '20', signature: { drawn: 'iVBOR' } });
  expect(pick(2, '')).toMatchObject({ notes: 'Back door', deposit: '20', signature: { drawn: 'iVBOR' } });
  expect(pick(3, 'Grace', 'No')).toMatchObject({ notes: '', deposit: '0' });
  expect(form.read().signature.drawn).toBeUndefined();
});

test('who is typed by name, and then found in the directory, is the same client', () => {
  const { form, pick } = open();
  form.set({ clientName: 'ava', notes: 'Back door' });
  expect(pick(2, 'Ava')).toMatchObject({ notes: 'Back door' });
});

test('a booked client who is found in the directory keeps notes and deposit, and a namesake gets neither', () => {
  const typed = {
    ...ofAva,
    consentFormRecord: { ...ofAva.consentFormRecord!, client_id: null, client_email: 'ava@x.uk' },
  };
  const { form } = open(typed);
  const take = (cl_dt_email: string) =>
    beforeTurnOf(form, newBooking)(() => {}, { cl_dt_id: 2, cl_dt_name: 'Ava ', cl_dt_email });
  take('Ava@x.uk');
  expect(form.read()).toMatchObject({ elementId: 9, notes: 'Allergic to lidocaine', deposit: '40.00' });
  take('other@x.uk');
  expect(form.read()).toMatchObject({ elementId: 0, notes: '', deposit: '0' });
});
