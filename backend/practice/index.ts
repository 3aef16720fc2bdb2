/*
 * Gathers the areas of the practice into one list for whoever registers them.
 */
import { aftercare } from './aftercare';
import { clinics } from './clinics';
import { customisation } from './customisation';
import { templates } from './templates';
import { treatments } from './treatments';

export const practice = [clinics, treatments, templates, customisation, aftercare];
