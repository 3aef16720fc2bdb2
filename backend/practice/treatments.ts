import type { Area } from '../area';

export const treatments: Area = { endpoints: [] };
