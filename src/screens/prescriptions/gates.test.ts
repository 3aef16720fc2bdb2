import type { UserRecord } from '@/store/accounts/types';
import { requestGateOf, writingGateOf } from './gates';

test.each([
  [{ usr_verification_code: null, prescriber_address_added: false }, undefined, /verification code/],
  [{ prescriber_address_added: false, prescriber_valid_occupation: false }, undefined, /address/],
  [{ prescriber_valid_occupation: false, allow_prescription_creation: false }, undefined, /occupation/],
  [{ allow_prescription_creation: false }, {}, /Ryft/],
  [{}, { blocked: 'yes' }, /PIN expiry/],
  [{}, { pin_expire_date: '2030-01-01', blocked: 'yes' }, /blocked/],
  [{}, { pin_expire_date: '2030-01-01', blocked: 'na' }, /^open$/],
  [{}, undefined, /^open$/],
])('the gate for %j and %j is %s', (flags, own, text) => {
  const user = {
    usr_verification_code: '1234',
    prescriber_address_added: true,
    prescriber_valid_occupation: true,
    allow_prescription_creation: true,
    ...flags,
  };
  expect(writingGateOf(user as UserRecord, own)?.text ?? 'open').toMatch(text);
});

test.each([
  [{ occupation: 'beautician', blocked: 'na' }, /^open$/],
  [{ occupation: 4, blocked: 'yes' }, /PIN expiry/],
  [{ occupation: 4, pin_expire_date: '2030-01-01', blocked: 'yes' }, /blocked/],
])('the profile %j meets the gate %s', (profile, gate) => {
  expect(requestGateOf(profile)?.text ?? 'open').toMatch(gate);
});
