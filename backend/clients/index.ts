import { lists } from './lists';

export const clients = [lists];
