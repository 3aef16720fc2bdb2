import { basket } from './basket';
import { cards } from './cards';

export const checkout = [basket, cards];
