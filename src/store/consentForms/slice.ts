import { getClientListSuccess } from '../clients/operations';
import type { ClientRecord } from '../clients/types';
import { slice } from '../slice';

export const consentFormReducer = slice({
  initial: { clients: [] as ClientRecord[] },
  changes: (on) => [on(getClientListSuccess, (clients) => ({ clients }))],
});
