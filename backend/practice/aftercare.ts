import type { Area } from '../area';

export const aftercare: Area = { endpoints: [] };
