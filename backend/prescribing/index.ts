/*
 * Joins the settings and registration areas into one list, settings first.
 */
import { registration } from './registration';
import { settings } from './settings';

export const prescribing = [settings, registration];
