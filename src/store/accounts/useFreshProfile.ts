import { useState } from 'react';
import { dispatch } from '../store';
import { getProfileWatcher } from './operations';
import type { UserRecord } from './types';

/** For a form that is filled from the server's profile, and must know before it saves whether that has come. */
export function useFreshProfile(fill: (user: UserRecord) => void) {
  const [isLoaded, setLoaded] = useState(false);
  const load = (onLoaded?: () => void) =>
    dispatch(
      getProfileWatcher({}, ({ data }) => {
        fill(data.user);
        setLoaded(true);
        onLoaded?.();
      }),
    );
  return { load, isLoaded };
}
