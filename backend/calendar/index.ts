/*
 * Joins the diary's reading, saving and link-sharing areas into one array.
 */
import { bookingLink } from './bookingLink';
import { reading } from './reading';
import { saving } from './saving';

export const calendar = [reading, saving, bookingLink];
