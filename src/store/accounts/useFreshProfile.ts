import { useState } from 'react';
import { wasAbandoned } from '@/services/envelope';
import { holdScreen } from '@/services/hold';
import { answerTo } from '../answerTo';
import { getProfileWatcher } from './operations';
import type { UserRecord } from './types';

/** For a form that is filled from the server's profile, and must know before it saves whether that has come. */
export function useFreshProfile(fill: (user: UserRecord) => void) {
  const [isLoaded, setLoaded] = useState(false);
  const [hasFailed, setFailed] = useState(false);

  async function load() {
    const reply = await answerTo(getProfileWatcher, {}, (failure) => setFailed(!wasAbandoned(failure)));
    if (!reply) return false;
    fill(reply.data.user);
    setLoaded(true);
    setFailed(false);
    return true;
  }

  return {
    load,
    isLoaded,
    hasFailed: hasFailed && !isLoaded,
    /** Saves at once, or as soon as a profile that is still missing has come. */
    saveOnceLoaded: (save: () => void) =>
      isLoaded ? save() : void holdScreen(load().then((isThere) => isThere && save())),
  };
}
