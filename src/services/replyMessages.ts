import { showAlert } from './alerts';
import { showMessage } from './banner';
import { type ResponseEnvelope, textIn } from './envelope';

type MessageHints = { noMessage?: boolean; genericAlertMessage?: boolean; 'message-type'?: string };

export const showProblemAlert = (status: number) =>
  showAlert('', `Oppss, there was a problem, please try again ${status}`);

/** The server may have stored a change whose answer was lost. Whoever sends it again blindly makes it twice. */
export const showNoAnswerAlert = (
  foundIn = 'whether it did',
  advice = `Please check ${foundIn} before you try again.`,
) => showAlert('', `No answer has come, but your request may have gone through. ${advice}`);

/** Shows the server's message. The first case that applies decides, so the order matters. */
export function showReplyMessage(status: number, { success, message, data }: ResponseEnvelope) {
  const hints = (data ?? {}) as MessageHints;
  if (!message) return status === 200 ? undefined : showProblemAlert(status);
  if (hints.noMessage) return;
  const text = textIn(message);
  if (!text) return success ? undefined : showProblemAlert(status);
  if (hints.genericAlertMessage) return showAlert('Warning', text, [{ text: 'Ok' }]);
  if (success) return showMessage('success', 'SUCCESS', text);
  if (hints['message-type'] === 'info') return showMessage('warn', 'INFO', text);
  if (!hints['message-type']) showMessage('error', 'ERROR', text);
}
