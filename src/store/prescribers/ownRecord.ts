import { sameId, someId } from '@/constants/values';
import type { RootState } from '../store';

/**
 * The user's own prescriber record, which may come without its `user_id`. Every profile that is opened passes through
 * the same field, and is not it.
 */
export function ownPrescriberRecord({ prescriberReducer, profileReducer }: RootState) {
  const record = prescriberReducer.prescriberObj?.element;
  const userId = someId(record?.user_id);
  return record && (userId === null || sameId(userId, profileReducer.data?.usr_id)) ? record : undefined;
}
