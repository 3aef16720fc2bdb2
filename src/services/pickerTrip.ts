import { StorageKey } from '@/constants/Constants';
import { storage } from '@/platform/storage';

/** Runs the camera or a picker. Android may end the app meanwhile, and the open form with it, so the trip is noted. */
export async function onPickerTrip<Result>(pick: () => Promise<Result>) {
  await storage.setItem(StorageKey.PICKER_TRIP, '1').catch(() => {});
  try {
    return await pick();
  } finally {
    storage.removeItem(StorageKey.PICKER_TRIP).catch(() => {});
  }
}

/** Whether the app was ended on such a trip. Says so once. */
export async function endedOnPickerTrip() {
  const wasAway = await storage.getItem(StorageKey.PICKER_TRIP).catch(() => null);
  if (wasAway) await storage.removeItem(StorageKey.PICKER_TRIP).catch(() => {});
  return !!wasAway;
}
