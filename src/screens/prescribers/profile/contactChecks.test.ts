import { type Enquiry, prefilledEnquiry } from '@/components/enquiry';
import { runChecks } from '@/components/ui';
import { contactChecks } from './contactChecks';

const EMAIL = 'Please enter valid email address.';
const PHONE = 'Please enter valid phone no.';

test.each<[string, Partial<Enquiry>, string?]>([
  ['a name of blanks, and neither e-mail nor phone', { name: ' ' }, undefined],
  ['nothing', { name: '', email: 'x', message: '' }, 'Please enter your name.'],
  ['dots and dashes', { email: 'a.b-c_d@my-clinic.co.uk' }, undefined],
  ['a long last part and a plus sign', { email: 'a+b@skin.clinic' }, undefined],
  ['no last part', { email: 'a@clinic', phone: '1' }, EMAIL],
  ['a very long non-address, in good time', { email: `${'a'.repeat(50_000)}@${'b.cd'.repeat(20_000)}!` }, EMAIL],
  ['7 characters', { phone: '1234567', message: '' }, PHONE],
  ['8 characters with a blank', { phone: '1234 567' }, undefined],
  ['15 characters', { phone: '1'.repeat(15) }, undefined],
  ['16 characters', { phone: '1'.repeat(16) }, PHONE],
  ['no message', { message: '' }, 'Please enter the message.'],
])('%s', (_, values, message) => {
  const enquiry = { ...prefilledEnquiry(), name: 'Ann', message: 'Hello', ...values };
  expect(runChecks(contactChecks, enquiry).first).toBe(message);
});
