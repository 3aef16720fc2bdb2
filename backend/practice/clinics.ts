import type { Area } from '../area';

export const clinics: Area = { endpoints: [] };
