import { creators } from '../creators';

// Names only: each becomes an `operation` when its screen is built.
export const {
  watcher: aftercareTemplateDeleteWatcher,
  success: aftercareTemplateDeleteSuccess,
  error: aftercareTemplateDeleteError,
} = creators('AFTERCARE_TEMPLATE_DELETE');
export const {
  watcher: aftercareTemplateForwardWatcher,
  success: aftercareTemplateForwardSuccess,
  error: aftercareTemplateForwardError,
} = creators('AFTERCARE_TEMPLATE_FORWARD');
export const {
  watcher: aftercareTemplateListingWatcher,
  success: aftercareTemplateListingSuccess,
  error: aftercareTemplateListingError,
} = creators('AFTERCARE_TEMPLATE_LISTING');
export const {
  watcher: aftercareTemplateSaveWatcher,
  success: aftercareTemplateSaveSuccess,
  error: aftercareTemplateSaveError,
} = creators('AFTERCARE_TEMPLATE_SAVE');
