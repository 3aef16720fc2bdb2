import { runChecks } from '@/components/ui';
import { aftercareChecks } from './aftercareChecks';
import { NEW_DRAFT } from './aftercareDraft';

const picked = { uri: 'file:///care.pdf', name: 'care.pdf', type: 'application/pdf' };

test.each([
  [{}, 'Please enter the aftercare name!'],
  [{ name: ' ' }, 'Please attach a file to the aftercare!'],
  [{ name: ' ', picked }, undefined],
  [{ name: 'Peel', id: 4 }, undefined],
])('saving aftercare with %j', (values, message) => {
  expect(runChecks(aftercareChecks, { ...NEW_DRAFT, ...values }).first).toBe(message);
});
