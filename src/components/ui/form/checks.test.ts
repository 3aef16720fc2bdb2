/*
 * Checks that failures keep the order of the checks, both for the first message of all and within
 * each field.
 */
import { type Check, rule, runChecks } from './checks';

test('each field gets its first message, and the first of all is named', () => {
  const checks: Check<{ name: string; email: string }>[] = [
    rule('email', 'email'),
    rule('name', 'fname'),
    rule('name', 'validName'),
    { when: ({ name }) => name === '', message: 'Without a field' },
  ];
  expect(runChecks(checks, { name: '', email: 'x' })).toEqual({
    first: 'Email is invalid',
    errors: { email: 'Email is invalid', name: 'First Name is required' },
  });
  // `first` is there but undefined, which `toEqual` treats as absent.
  expect(runChecks(checks, { name: 'Ann', email: 'a@b.de' })).toEqual({ errors: {} });
});
