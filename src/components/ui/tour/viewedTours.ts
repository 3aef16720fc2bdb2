import { StorageKey } from '@/constants';
import { storage } from '@/platform/storage';
import { logProblem } from '@/services/log';

/** The tours that start by themselves, and how long each lets its view settle first, in ms. */
export const TOUR_DELAYS = {
  ConsentForms: 100,
  NewClientSubscription: 100,
  PrescriberDirectory: 100,
  AddEvent: 800,
  CalendarRequestDeposit: 800,
  ShareLink: 800,
};

export type TourName = keyof typeof TOUR_DELAYS;

/** Records a tour as shown on this device, and tells whether that is new. A list that is unreadable stays as it is. */
export async function claimFirstShowing(name: TourName) {
  try {
    const viewed: unknown = JSON.parse((await storage.getItem(StorageKey.VIEWED_TOURS)) ?? '[]');
    if (!Array.isArray(viewed) || viewed.includes(name)) return false;
    await storage.setItem(StorageKey.VIEWED_TOURS, JSON.stringify([...viewed, name]));
    return true;
  } catch (error) {
    logProblem('The viewed tours could not be recorded', error);
    return false;
  }
}
