import { runChecks } from '@/components/ui';
import { WRONG_ORDER } from '../editor/timeRange';
import { openingChecks } from './openingValues';

test('opening times that end before they start are refused, once their clinics are chosen', () => {
  const row = { clinicId: 1, color: '#2ecc87', start: '2027-05-04 09:00:00', end: '2027-05-04 18:00:00' };
  const late = { ...row, start: '2027-05-04 19:00:00' };
  const firstOf = (...openings: (typeof row | (Omit<typeof row, 'clinicId'> & { clinicId: null }))[]) => {
    const values = { elementId: 0, openings };
    return runChecks(openingChecks(values), values).first;
  };
  expect([firstOf(row), firstOf(row, late), firstOf(late, { ...row, clinicId: null })]).toEqual([
    undefined,
    WRONG_ORDER,
    'Please select a clinic!',
  ]);
});
