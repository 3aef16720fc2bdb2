/*
 * Gathers the three finance areas into one list for registration.
 */
import { lenders } from './lenders';
import { orders } from './orders';
import { registration } from './registration';

export const finance = [lenders, orders, registration];
