import { slice } from '../slice';
import { applicationOf, type CardReaderApplicationRecord, DEFAULT_APPLICATION } from './application';
import { getCardReaderApplicationSuccess } from './operations';

export const cardReaderApplicationReducer = slice({
  // Null once the server has said that the user has no application.
  initial: { applicationForm: DEFAULT_APPLICATION as CardReaderApplicationRecord | null },
  changes: (on) => [
    on(getCardReaderApplicationSuccess, (stored) => ({ applicationForm: stored ? applicationOf(stored) : null })),
  ],
});
