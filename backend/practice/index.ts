import { aftercare } from './aftercare';
import { clinics } from './clinics';
import { templates } from './templates';
import { treatments } from './treatments';

export const practice = [clinics, treatments, templates, aftercare];
