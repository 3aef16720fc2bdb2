import type { Failure } from '@/services/envelope';
import { slice } from '../slice';
import { aftercareTemplateListingError, aftercareTemplateListingSuccess } from './aftercare';
import type { AftercareTemplateRecord } from './templateTypes';

/** `data` is the last list that arrived, whichever page or picker asked for it. */
type State = { aftercareList: null; aftercareObj: null; data?: AftercareTemplateRecord[]; error: Failure | null };

export const aftercareReducer = slice<State>({
  initial: { aftercareList: null, aftercareObj: null, error: null },
  changes: (on) => [
    on(aftercareTemplateListingSuccess, (data) => ({ data })),
    on(aftercareTemplateListingError, (error) => ({ error })),
  ],
});
