/*
 * Gathers the client areas in one array, so that they can be imported together.
 */
import { directory } from './directory';
import { groups } from './groups';
import { lists } from './lists';
import { messages } from './messages';
import { questionnaire } from './questionnaire';
import { saving } from './saving';

export const clients = [lists, directory, saving, groups, questionnaire, messages];
