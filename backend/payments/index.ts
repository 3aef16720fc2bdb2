/*
 * Gathers the deposit, subscription and discount code areas into one array.
 */
import { deposits } from './deposits';
import { discountCodes } from './discountCodes';
import { subscriptions } from './subscriptions';

export const payments = [deposits, subscriptions, discountCodes];
