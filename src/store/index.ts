export * as Actions from './actions';
export { sendChange, sendInBackground } from './changes';
export { quietly } from './creators';
export { useCurrency, useIsHeld, useIsLoading, useSave, useStore, useUser } from './hooks';
export { dispatch, type RootState, store } from './store';
export { useDetail } from './useDetail';
export { useMoney } from './useMoney';
export { usePagedList } from './usePagedList';
export { type Choice, type PickList, pickListOf, usePickList } from './usePickList';
