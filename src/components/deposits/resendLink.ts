// Sending a client the link of a deposit or a consent form again.
import type { Id } from '@/constants';
import { askYesOrNo } from '@/services/alerts';
import { Actions, sendChange } from '@/store';

const ask = (onYes: () => void) => askYesOrNo('Resend Link', 'Are you sure you want to resend link to client?', onYes);

type FormSettings = { from?: 'calendar'; onSent?: (message: string) => void };

export const askToResendFormLink = (elementId: Id, { from, onSent }: FormSettings = {}) =>
  ask(() =>
    sendChange(
      Actions.resendConsentFormDepositLinkWatcher,
      { elementId, type: 'consent_form', 'request-from': from },
      (reply) => onSent?.(reply.message ?? ''),
    ),
  );

/** A deposit that was asked for inside a consent form is paid through that form's link. */
export function askToResendDepositLink(id: Id, entityType: string | null | undefined) {
  if (entityType === 'consent-form-records') askToResendFormLink(id);
  else ask(() => sendChange(Actions.resendDirectDepositLinkWatcher, { dir_dep_id: id, type: 'direct_deposit' }));
}
