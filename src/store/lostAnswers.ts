import { observable } from '@/services/observable';

/** How many changes have ended without an answer. What was loaded before the last may lack what it has made. */
export const lostAnswers = observable(0);
