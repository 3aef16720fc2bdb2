/*
 * Joins the four prescription areas into one list.
 */
import { documents } from './documents';
import { fees } from './fees';
import { lists } from './lists';
import { writing } from './writing';

export const prescriptions = [writing, lists, fees, documents];
