import { createForm } from '@/components/ui/form/form';
import { alerts, answerAlert } from '@/services/alerts';
import { clientValuesOf } from './clientValues';
import { onceSameClient } from './sameClient';

const AVA = clientValuesOf({
  cl_dt_id: 2,
  cl_dt_name: 'Ava Clarke',
  cl_dt_email: 'ava@a.uk',
  readable_dob: '01-02-1990',
});
const NORA = { clientName: 'Nora Quinn', clientFirstName: 'Nora', clientSurname: 'Quinn' };

test.each([
  ['a corrected spelling', { clientName: 'ava  clarke' }, undefined, { clientId: 2 }],
  [
    'a new surname',
    { clientName: 'Ava Reed' },
    'Yes',
    { clientId: 2, clientName: 'Ava Reed', clientEmail: 'ava@a.uk' },
  ],
  ['another date of birth', { clientDob: '01-02-1991' }, 'Yes', { clientId: 2 }],
  [
    'another person, typed whole',
    { ...NORA, clientEmail: 'nora@a.uk', clientDob: '' },
    'No',
    { ...NORA, clientId: 0, clientEmail: 'nora@a.uk' },
  ],
  [
    'another person, typed in parts',
    { clientFirstName: 'Nora', clientSurname: 'Quinn', clientEmail: 'nora@a.uk', clientDob: '' },
    'No',
    { ...NORA, clientId: 0, clientName: '', clientEmail: 'nora@a.uk' },
  ],
  ['a surname in its own field', { clientSurname: 'Reed' }, 'Yes', { clientId: 2, clientSurname: 'Reed' }],
  ['another name alone', NORA, 'No', { ...NORA, clientId: 0, clientEmail: '', clientDob: '' }],
])('%s', (_, typed, answer, result) => {
  const form = createForm({ ...AVA, namedClient: AVA, ...typed });
  const goOn = jest.fn();
  onceSameClient(form, goOn);
  const [question] = alerts.get();
  expect(question?.buttons.map(({ text }) => text)).toEqual(answer && ['No', 'Yes']);
  if (answer)
    answerAlert(
      question,
      question.buttons.find(({ text }) => text === answer)!,
    );
  expect(form.read()).toMatchObject(result);
  // What lost something has to be looked at first.
  expect(goOn).toHaveBeenCalledTimes(form.read().clientEmail ? 1 : 0);
  // Asked once.
  onceSameClient(form, goOn);
  expect(alerts.get()).toEqual([]);
});

test('an address whose city alone was typed anew keeps nothing of the known client, also in its one text', () => {
  const address = { clientHouseNo: '13', clientStreet: 'Deansgate', clientPostcode: 'M3 2BW' };
  const ava = { ...AVA, ...address, clientCity: 'Manchester', clientAddress: '13 Deansgate, Manchester, M3 2BW' };
  const typed = { ...NORA, clientCity: 'York', clientAddress: '13 Deansgate, York, M3 2BW' };
  const form = createForm({ ...ava, namedClient: ava, ...typed });
  onceSameClient(form, jest.fn());
  answerAlert(alerts.get()[0], alerts.get()[0].buttons[0]);
  expect(form.read()).toMatchObject({
    clientStreet: '',
    clientPostcode: '',
    clientCity: 'York',
    clientAddress: 'York',
  });
});
