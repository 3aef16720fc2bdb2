import { slice } from '../slice';
import { getCardReaderApplicationSuccess } from './operations';
import type { CardReaderApplicationRecord } from './types';

export const cardReaderApplicationReducer = slice({
  // Null once the server has said that the user has no application.
  initial: { applicationForm: { elementId: 0, app_submitted: 0 } as CardReaderApplicationRecord | null },
  changes: (on) => [
    on(getCardReaderApplicationSuccess, (stored) => ({
      applicationForm: stored ? { elementId: stored.cra_id, app_submitted: stored.cra_app_submitted } : null,
    })),
  ],
});
