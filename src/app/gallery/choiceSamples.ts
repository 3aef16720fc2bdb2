import { Color } from '@/constants';
import { LONG_TEXT } from './Example';

export type Sample = { id: number | string; title: string };

const titled = (titles: string[]) => titles.map((title, index): Sample => ({ id: index + 1, title }));

export const CLINICS = titled(['Harley Street', 'Leeds City Centre', 'Manchester Deansgate', LONG_TEXT]);
export const FORMS = titled(['Attach medical form', 'Dermal Filler', 'Skin Booster', 'Chemical Peel']);
export const PRACTITIONERS = titled(Array.from({ length: 45 }, (_, index) => `Practitioner ${index + 1}`));

export const COLOURS = [
  { id: Color.ORANGE, title: 'Orange' },
  { id: Color.VIKING, title: 'Sea blue' },
  { id: Color.OLIVINE, title: 'Olive' },
];

export const SHIPPING = [
  { id: 1, name: 'Standard', amount: '3.95' },
  { id: 2, name: LONG_TEXT, amount: '112.50' },
];

export const FILLED_FORMS = [
  { id: 1, title: 'Dermal Filler', clinic_name: 'Harley Street', date: '05-03-2024' },
  { id: 2, title: LONG_TEXT, clinic_name: LONG_TEXT, date: '28-11-2024' },
];
