/*
 * Gathers the account areas, from sessions to onboarding, into one list, so that a new area is
 * added in a single place.
 */
import { documents } from './documents';
import { emailSettings } from './emailSettings';
import { onboarding } from './onboarding';
import { passwords } from './passwords';
import { profile } from './profile';
import { registration } from './registration';
import { sessions } from './sessions';
import { settings } from './settings';

export const accounts = [sessions, registration, passwords, profile, documents, settings, emailSettings, onboarding];
