/*
 * Gathers the shop's endpoints and its picture route into one list of areas.
 */
import { browsing } from './browsing';
import { pharmacies } from './pharmacies';
import { pictures } from './pictures';
import { products } from './products';

export const shop = [browsing, products, pharmacies, pictures];
