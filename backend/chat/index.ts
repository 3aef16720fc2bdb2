/*
 * Joins the two chat areas into one list for export.
 */
import { groups } from './groups';
import { messages } from './messages';

export const chat = [messages, groups];
