import { Actions, dispatch, useStore } from '@/store';
import { pickListInStore, titled } from '@/store/usePickList';

const load = (done?: () => void) => dispatch(Actions.getConsentFormCategoriesWatcher({ limit: -1 }, done, done));

/** The categories of templates. The list of templates loads them for its editor, which asks again for what is missing. */
export function useCategories() {
  const records = useStore((state) => state.consentFormReducer.categories);
  const categories = pickListInStore(
    titled(records, 'cfc_id', 'cfc_name'),
    load,
    "The categories hasn't been fetched!",
  );
  return { categories, loadMissing: () => records.length > 0 || load() };
}
