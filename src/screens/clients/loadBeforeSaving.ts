import { showMessage } from '@/constants';

/** In place of a save that would overwrite what has never arrived. */
export function loadBeforeSaving(load: () => void) {
  showMessage('warn', '', 'Not saved: the stored details had not loaded. Please check them, then save again.');
  load();
}
