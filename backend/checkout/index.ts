/*
 * Joins the five checkout areas into one list for export.
 */
import { addresses } from './addresses';
import { basket } from './basket';
import { cards } from './cards';
import { orders } from './orders';
import { paying } from './paying';

export const checkout = [basket, addresses, cards, paying, orders];
