import dayjs from 'dayjs';
import { StorageKey } from '@/constants';
import { rateApp } from '@/platform/rating';
import { storage } from '@/platform/storage';
import { showAlert } from '@/services/alerts';
import { logProblem } from '@/services/log';
import type { UserRecord } from '@/store/accounts/types';

const { APP_REVIEW_WARNING, APP_REVIEW_PROCESSED } = StorageKey;
const Answer = { NONE: '0', RATED: '1', DECLINED: '2' };
const PAUSE_IN_DAYS = 5;

const keep = (answer: string) =>
  storage.setItem(APP_REVIEW_PROCESSED, answer).catch((error) => logProblem('The answer could not be kept', error));

function ask() {
  showAlert(
    'Review Nuvela',
    "If you enjoy using Nuvela, would you mind taking a moment to review it? It won't take more than a minute. Thanks for your support!",
    [
      { text: 'No thanks', onPress: () => keep(Answer.DECLINED) },
      { text: 'Remind me later' },
      { text: 'Review Now', onPress: async () => (await rateApp()) && keep(Answer.RATED) },
    ],
  );
}

/** Asks for a store review every five days, from five days after the first visit, until it is given or declined. */
export async function askForReviewWhenDue(user: UserRecord | null) {
  const [[, dueAt], [, answer]] = await storage.multiGet([APP_REVIEW_WARNING, APP_REVIEW_PROCESSED]);
  if (dueAt && !dayjs().isAfter(dueAt, 'minute')) return;
  await storage.setItem(APP_REVIEW_WARNING, dayjs().add(PAUSE_IN_DAYS, 'day').format());
  if (!dueAt) await keep(Answer.NONE);
  else if (answer === Answer.NONE && user?.usr_id) ask();
}
