import { useState } from 'react';
import { wasAbandoned } from '@/services/envelope';
import { dispatch, store } from '../store';
import { type FieldsData, fieldsDataOf } from './fieldsData';
import { getCustomizeConsentFormWatcher } from './templates';

const NONE: FieldsData = {};

/** The customisation as one screen has loaded it. Until then every field that it governs is off. */
export function useFieldsData() {
  const [loaded, setLoaded] = useState<FieldsData>();
  const [hasFailed, setFailed] = useState(false);
  const take = () => setLoaded(fieldsDataOf(store.getState().consentFormReducer.customizeConsentFormData));
  return {
    fieldsData: loaded ?? NONE,
    isLoaded: !!loaded,
    hasFailed: hasFailed && !loaded,
    load: () =>
      dispatch(getCustomizeConsentFormWatcher({}, take, (failure) => wasAbandoned(failure) || setFailed(true))),
  };
}
