import { useState } from 'react';

/** True from the first opening on. A sheet placed only then costs nothing before, and can still slide out. */
export function useHasOpened(isOpen: boolean) {
  const [hasOpened, setOpened] = useState(isOpen);
  if (isOpen && !hasOpened) setOpened(true);
  return hasOpened;
}
