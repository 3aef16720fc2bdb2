import { copyText } from '@/platform/clipboard';
import { shareText } from '@/platform/share';
import { showAlert } from './alerts';
import { showMessage } from './banner';

/** Puts a link on the clipboard, and says whether that worked. */
export async function copyLink(link: string | null | undefined) {
  if (link && (await copyText(link))) showAlert('Success', 'Link copied successfully!', [{ text: 'Ok' }]);
  else showMessage('error', 'ERROR', 'The link could not be copied.');
}

/** Offers a link to other apps. Without a share sheet it is copied. */
export async function shareLink(link: string | null | undefined) {
  if (!link || !(await shareText(link))) await copyLink(link);
}
