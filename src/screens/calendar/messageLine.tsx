// The red and green lines under a view's heading.
import { useState } from 'react';
import { Label } from '@/components/ui';
import { BannerColor, size } from '@/constants';
import type { Failure } from '@/services/envelope';

const MESSAGE_TIME = 3000;

/** Shows a text for three seconds. The line is then emptied, whatever it says by that time. */
export function flash(setMessage: (text: string) => void, text = '') {
  if (!text) return;
  setMessage(text);
  setTimeout(() => setMessage(''), MESSAGE_TIME);
}

/** The server's own words, when it said no. */
export const refusalOf = (failure: Failure) => (failure.kind === 'refused' && failure.message) || '';

/** The green line, and the callback that puts a reply's message into it. */
export function useSuccessLine() {
  const [text, setText] = useState('');
  const line = !!text && (
    <Label role="status" aria-live="polite" align="center" color={BannerColor.success} fontSize={size(14, 22)}>
      {text}
    </Label>
  );
  return [line, (message?: string) => flash(setText, message)] as const;
}
