import dayjs from 'dayjs';
import { useSyncExternalStore } from 'react';
import { DateFormat } from '@/constants/DateFormat';
import { onForeground } from '@/platform/foreground';

const today = () => dayjs().format(DateFormat.YYYY_MM_DD);

const followers = new Set<() => void>();
const tellAll = () => followers.forEach((follow) => follow());
let stop: (() => void) | undefined;

/** Timers rest while the app is away, so a return counts too. */
function start() {
  const timer = setInterval(tellAll, 60_000);
  const unwatch = onForeground(tellAll);
  return () => {
    clearInterval(timer);
    unwatch();
  };
}

function subscribe(follow: () => void) {
  followers.add(follow);
  stop ??= start();
  return () => {
    followers.delete(follow);
    if (followers.size) return;
    stop?.();
    stop = undefined;
  };
}

/** Today on the device's clock, as "YYYY-MM-DD". What shows it is drawn again when a new day begins. */
export const useToday = () => useSyncExternalStore(subscribe, today);
