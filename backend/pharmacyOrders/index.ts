/*
 * Gathers the basket, paying and orders areas into one array.
 */
import { basket } from './basket';
import { orders } from './orders';
import { paying } from './paying';

export const pharmacyOrders = [basket, paying, orders];
