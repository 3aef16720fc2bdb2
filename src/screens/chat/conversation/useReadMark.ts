import { useRef } from 'react';
import type { Id } from '@/constants';
import { useWhileOnTop } from '@/navigation/hooks';
import { isInForeground } from '@/platform/foreground';
import { Actions, sendInBackground } from '@/store';

/** How far from the newest message, in points, it is still in sight. */
const NEAR = 100;

/** Marks the partner's messages as read, once the newest are on the screen. */
export function useReadMark(partnerId: Id) {
  const whileOnTop = useWhileOnTop();
  const place = useRef({ hasNews: false, offset: 0 });

  function mark() {
    const { hasNews, offset } = place.current;
    if (!hasNews || offset > NEAR || !isInForeground()) return;
    whileOnTop(() => {
      place.current.hasNews = false;
      sendInBackground(Actions.markChatMessageReadWatcher, { to_usr_id: partnerId });
    })();
  }

  return {
    /** The newest messages have been loaded. */
    note() {
      place.current.hasNews = true;
      mark();
    },
    onScroll(offset: number) {
      place.current.offset = offset;
      mark();
    },
  };
}
