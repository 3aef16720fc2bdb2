// The questions that only the user can answer when a form turns from one client to another.
import { sameStored, showMessage } from '@/constants';
import { showAlert } from '@/services/alerts';

type Turn<Values> = {
  /** Nothing for a new client. */
  name?: string | null;
  /** What the form would hold after "Yes", and after "No". */
  kept: Partial<Values>;
  emptied: Partial<Values>;
  /** The user's names for what is asked about. */
  words: { [Field in keyof Values]?: string };
  /** A sentence on what has nothing to do with the client. */
  stays: string;
};

/**
 * What was entered for one client may have been meant for the next, as a wrong pick gets corrected. Only the user
 * knows. Ask it where there is something, and empty that when it was not meant for them.
 */
export function askIfMeantFor<Values extends object>(
  { name, kept, emptied, words, stays }: Turn<Values>,
  onAnswer: (isMeant: boolean) => void,
) {
  const fields = (Object.keys(emptied) as (keyof Values)[]).filter((it) => !sameStored(kept[it], emptied[it]));
  const entered = [...new Set(fields.map((field) => words[field] ?? 'details'))];
  const [are, they] = entered.length > 1 || entered[0]?.endsWith('s') ? ['Are', 'they'] : ['Is', 'it'];
  const list = entered.join(', ').replace(/, ([^,]*)$/, ' and $1');
  showAlert(
    'Warning',
    `${are} the ${list} meant for ${name?.trim() || 'the new client'} too? If not, ${they} will be removed. ${stays}`,
    [
      // For whoever tapped the wrong row in a list of clients.
      { text: 'Cancel' },
      { text: 'No', onPress: () => onAnswer(false) },
      { text: 'Yes', onPress: () => onAnswer(true) },
    ],
  );
}

/** The fields of a known client can be corrected, and so another may be typed over them. */
export const askIfStill = (name: string, answers: { yes: () => void; no: () => void }) =>
  showAlert('Warning', `The name or date of birth is not that of ${name}. Is this still the same patient?`, [
    { text: 'No', onPress: answers.no },
    { text: 'Yes', onPress: answers.yes },
  ]);

/** Follows a "No" that has emptied fields. */
export const tellOfRemoved = (name: string) =>
  showMessage('warn', '', `What belonged to ${name} has been removed. Please check the form, and send it again.`);

/** The lines of a text that are not in another. */
function linesBeyond(other: string, text: string) {
  const lines = other.split('\n').map((line) => line.trim());
  const isNew = (line: string) => !lines.includes(line.trim());
  return other ? text.split('\n').filter(isNew).join('\n') : text;
}

/** A client's `own` text, and under it what was entered in `text` since it was as `known`. */
export const withLines = (own = '', text = '', known = '') =>
  [own, linesBeyond(own, linesBeyond(known, text))].filter(Boolean).join('\n');
