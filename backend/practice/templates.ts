import type { Area } from '../area';

export const templates: Area = { endpoints: [] };
