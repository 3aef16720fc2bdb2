import { sameId } from '@/constants/values';
import type { RootState } from '../store';

/** The user's own prescriber record. Every profile that is opened passes through the same field, and is not it. */
export function ownPrescriberRecord({ prescriberReducer, profileReducer }: RootState) {
  const record = prescriberReducer.prescriberObj?.element;
  return record && sameId(record.user_id, profileReducer.data?.usr_id) ? record : undefined;
}
