import { slice } from '../slice';
import { financeLenderFetchSuccess, financeLenderListingSuccess } from './lenders';
import type { FinanceLenderAnswer, FinanceLenderRecord } from './types';

export const financeLenderReducer = slice({
  initial: {
    /** The page that came last. */
    financeLenderList: null as FinanceLenderRecord[] | null,
    financeLenderObj: null as FinanceLenderAnswer | null,
  },
  changes: (on) => [
    on(financeLenderListingSuccess, (financeLenderList) => ({ financeLenderList })),
    on(financeLenderFetchSuccess, (financeLenderObj) => ({ financeLenderObj })),
  ],
});
