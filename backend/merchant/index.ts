/*
 * Gathers the card machine, payment and referral areas into one list.
 */
import { cardMachines } from './cardMachines';
import { pay } from './pay';
import { referrals } from './referrals';

export const merchant = [cardMachines, pay, referrals];
