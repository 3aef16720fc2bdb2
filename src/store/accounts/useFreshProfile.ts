import { useState } from 'react';
import { wasAbandoned } from '@/services/envelope';
import { dispatch } from '../store';
import { getProfileWatcher } from './operations';
import type { UserRecord } from './types';

/** For a form that is filled from the server's profile, and must know before it saves whether that has come. */
export function useFreshProfile(fill: (user: UserRecord) => void) {
  const [isLoaded, setLoaded] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const load = (onLoaded?: () => void) =>
    dispatch(
      getProfileWatcher(
        {},
        ({ data }) => {
          fill(data.user);
          setLoaded(true);
          setFailed(false);
          onLoaded?.();
        },
        (failure) => setFailed(!wasAbandoned(failure)),
      ),
    );
  return { load, isLoaded, hasFailed: hasFailed && !isLoaded };
}
