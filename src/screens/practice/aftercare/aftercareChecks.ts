import type { Check } from '@/components/ui';
import type { AftercareDraft } from './aftercareDraft';

export const aftercareChecks: Check<AftercareDraft>[] = [
  { marks: 'name', when: ({ name }) => !name, message: 'Please enter the aftercare name!' },
  { marks: 'picked', when: ({ id, picked }) => !id && !picked, message: 'Please attach a file to the aftercare!' },
];
