/*
 * Gathers the areas for saving, listing and showing filled forms into one list.
 */
import { lists } from './lists';
import { pages } from './pages';
import { saving } from './saving';

export const consentForms = [saving, lists, pages];
