/*
 * Gathers the four marketplace areas into one list for registration.
 */
import { enquiries } from './enquiries';
import { logos } from './logos';
import { providers } from './providers';
import { training } from './training';

export const marketplace = [providers, training, enquiries, logos];
