/*
 * Decides which of Home's four prompts are up: phone number, account verification, milestones and
 * app update. Each has a flag that says whether it is visible and a second that says whether it
 * has ever opened, and only the second mounts it. The phone and milestone flags depend on the
 * parent, the update flag on the store, and the verification flag is local.
 */
import { useState } from 'react';
import { MilestoneNotificationsModal } from '@/components/accounts/MilestoneNotificationsModal';
import { useHasOpened } from '@/components/ui';
import { openRoute } from '@/navigation/openRoute';
import { Actions, dispatch, useStore, useUser } from '@/store';
import { PhonePrompt } from './PhonePrompt';
import { useTimedPrompts } from './useTimedPrompts';
import { AppUpdateModal } from './AppUpdateModal';
import { VerifyAccountModal } from './VerifyAccountModal';

type Props = { hasMilestones: boolean; onMilestonesSeen: () => void; isPhoneSent: boolean; onPhoneSent: () => void };

/** What Home raises over its content. A prompt's code is not even loaded until it first opens. */
export function Prompts({ hasMilestones, onMilestonesSeen, isPhoneSent, onPhoneSent }: Props) {
  const user = useUser();
  const isOutdated = useStore((state) => state.generalReducer.showUpdateWarning);
  // Either half missing is enough to ask. `isPhoneSent` hides the prompt even while the record
  // still lacks the number.
  const asksForPhone = !!user && !(user.usr_phone_country && user.usr_phone_no) && !isPhoneSent;
  const [asksToVerify, setAsksToVerify] = useState(false);
  // The phone number goes first: if it is being asked for, the verification prompt is not raised
  // over it.
  useTimedPrompts(() => setAsksToVerify(!asksForPhone));

  // Hooks must run in the same order on every render, so they are called here and not within the
  // conditions below.
  const hasOpened = {
    phone: useHasOpened(asksForPhone),
    verification: useHasOpened(asksToVerify),
    milestones: useHasOpened(hasMilestones),
    update: useHasOpened(isOutdated),
  };

  const closeMilestones = () => {
    onMilestonesSeen();
    dispatch(Actions.clearMilestoneNotificationsSuccess({}));
  };

  return (
    <>
      {hasOpened.phone && user && <PhonePrompt user={user} visible={asksForPhone} onSent={onPhoneSent} />}
      {hasOpened.verification && (
        <VerifyAccountModal
          visible={asksToVerify}
          onLater={() => setAsksToVerify(false)}
          onComplete={(route) => {
            // The sheet is told to close before the route opens, so that it does not stay up over
            // the new screen.
            setAsksToVerify(false);
            openRoute(route);
          }}
        />
      )}
      {hasOpened.milestones && <MilestoneNotificationsModal visible={hasMilestones} onClose={closeMilestones} />}
      {hasOpened.update && (
        <AppUpdateModal
          title="App Update Available"
          visible={isOutdated}
          onClose={() => dispatch(Actions.updateVersionWarningClosed({}))}
        />
      )}
    </>
  );
}
