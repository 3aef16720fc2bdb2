import { getClientListSuccess } from '../clients/operations';
import type { ClientRecord } from '../clients/types';
import { getConsentFormCategoriesSuccess, getCustomizeConsentFormSuccess } from '../practice/templates';
import type { ConsentFormCategory, FormSetting } from '../practice/templateTypes';
import { slice } from '../slice';

/** These only repeat whether the two photograph counts are above 0. */
const DERIVED_SETTINGS = ['before_image_file', 'after_image_file'];
const FIXED_SETTINGS = ['batch_no_files', 'postcode'];

export const consentFormReducer = slice({
  initial: {
    clients: [] as ClientRecord[],
    categories: [] as ConsentFormCategory[],
    customizeConsentFormData: [] as (FormSetting & { editable: boolean })[],
  },
  changes: (on) => [
    on(getClientListSuccess, (clients) => ({ clients })),
    on(getConsentFormCategoriesSuccess, (categories) => ({ categories })),
    on(getCustomizeConsentFormSuccess, (settings) => ({
      customizeConsentFormData: settings
        .filter(({ name }) => !DERIVED_SETTINGS.includes(name))
        .map((setting) => ({ ...setting, editable: !FIXED_SETTINGS.includes(setting.name) })),
    })),
  ],
});
