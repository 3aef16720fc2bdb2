// The red and green lines under a view's heading.
import { useEffect, useRef, useState } from 'react';
import { Label } from '@/components/ui';
import { BannerColor, size } from '@/constants';
import type { Failure } from '@/services/envelope';

const MESSAGE_TIME = 3000;

/** A text and how to show one: for three seconds, or until the next. */
export function useBriefText() {
  const [text, setText] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function show(next = '') {
    clearTimeout(timer.current);
    setText(next);
    timer.current = setTimeout(() => setText(''), MESSAGE_TIME);
  }
  return [text, show] as const;
}

/** The server's own words, when it said no. */
export const refusalOf = (failure: Failure) => (failure.kind === 'refused' && failure.message) || '';

/** The green line, and the callback that puts a reply's message into it. */
export function useSuccessLine() {
  const [text, show] = useBriefText();
  const line = !!text && (
    <Label role="status" aria-live="polite" align="center" color={BannerColor.success} fontSize={size(14, 22)}>
      {text}
    </Label>
  );
  return [line, show] as const;
}
