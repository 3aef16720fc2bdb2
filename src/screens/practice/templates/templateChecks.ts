import type { Check } from '@/components/ui';
import type { TemplateValues } from './templateValues';

/** Blanks count as text, and a question may be empty. */
export const templateChecks: Check<TemplateValues>[] = [
  { field: 'formName', when: ({ formName }) => !formName, message: 'Please enter form name.' },
  { field: 'disclaimerText', when: ({ disclaimerText }) => !disclaimerText, message: 'Please enter disclaimer text.' },
  { field: 'questions', when: ({ questions }) => questions.length === 0, message: 'Please add question.' },
];
