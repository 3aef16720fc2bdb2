/*
 * Asks for a yes before the medical form is forwarded.
 */
import { askYesOrNo } from '@/services/alerts';

export const askToForwardMedicalForm = (onYes: () => void) =>
  askYesOrNo('Warning', 'Are you sure you want to Forward Medical Form to client?', onYes);
