import type { Id } from '@/constants/values';

/** Whether an occupation has a professional registration, with a PIN that expires. */
export const needsPin = (occupation: Id | null | undefined) =>
  !['other', 'beautician', 'healthcare'].includes(String(occupation));
