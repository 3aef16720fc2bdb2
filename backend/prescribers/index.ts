/*
 * Gathers the areas of the prescriber network into one list.
 */
import { connections } from './connections';
import { dashboard } from './dashboard';
import { pharmacies } from './pharmacies';
import { profiles } from './profiles';
import { reviews } from './reviews';

export const prescribers = [profiles, reviews, connections, pharmacies, dashboard];
