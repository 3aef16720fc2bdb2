/*
 * The pay-later start screen: a menu of tiles plus two sheets, one that explains the service and
 * one that sends a finance link to a client. One state value says which sheet is open, so they
 * can't both show. On focus it fetches the lender id and refreshes the user's status, which may
 * open the explainer. Sending uses the stored lender id, or fetches it first if it isn't there
 * yet.
 */
import { useState } from 'react';
import { FinanceRequestSheet } from '@/components/finance/FinanceRequestSheet';
import { HowPayl8rWorksModal } from '@/components/finance/HowPayl8rWorksModal';
import { onceApproved, payLaterStatusOf, refreshPayLaterStatus } from '@/components/finance/payLaterStatus';
import { Screen, TileMenu } from '@/components/ui';
import { type Id, showMessage } from '@/constants';
import { useWhileOnTop } from '@/navigation/hooks';
import { goBack } from '@/navigation/openRoute';
import { SERVER_ERROR } from '@/services/envelope';
import { holdScreen } from '@/services/hold';
import { Actions, answerTo, store, useSave, useUser } from '@/store';
import type { FinanceRequest } from '@/store/finance/types';
import { tilesFor } from './tiles';

export function Payl8rDashboard() {
  const user = useUser();
  const mustRegister = payLaterStatusOf(user) === 'notSetUp';
  const { all, waiting, completed, refunds, registration } = tilesFor(user);
  const [lenderId, setLenderId] = useState<Id>();
  const [sheet, setSheet] = useState<'explainer' | 'link'>();
  const sendLink = useSave(Actions.financeLenderSendToClientWatcher);
  const whileOnTop = useWhileOnTop();
  const close = () => setSheet(undefined);

  // The reply is returned as well as stored, so that send can use it at once. If it holds no
  // lender, the id stays undefined and the next focus tries again.
  async function loadLender() {
    const reply = await answerTo(Actions.financeLenderFetchWatcher, { elementId: 0 });
    setLenderId(reply?.data?.element?.fl_id);
    return reply;
  }

  function onFocus() {
    if (lenderId === undefined) void loadLender();
    // The status may arrive after the user has moved on, so the callback is wrapped to act while
    // this screen is on top.
    refreshPayLaterStatus(
      whileOnTop(() => {
        // The user is read from the store because the one in this closure dates from the render
        // before the refresh.
        if (payLaterStatusOf(store.getState().profileReducer.data) === 'notSetUp') setSheet('explainer');
      }),
    );
  }

  async function send(request: FinanceRequest, client: { name: string; email: string }) {
    // The sheet is not closed here; close goes along as the callback of the save.
    const sendFor = (financeLender: Id) => sendLink({ financeLender, ...request, ...client }, close);
    if (lenderId !== undefined) return sendFor(lenderId);
    const reply = await loadLender();
    // The id comes from the reply, since lenderId in this closure is still the old undefined after
    // the state was set. An answer without a lender shows an error, and no answer at all ends
    // quietly here.
    const id = reply?.data?.element?.fl_id;
    if (id !== undefined) sendFor(id);
    else if (reply) showMessage('error', 'ERROR', SERVER_ERROR);
  }

  // Someone who still has to register is taken on to the registration form, matching the button
  // text "Register". Anyone else just closes the sheet.
  function finishExplainer() {
    close();
    if (mustRegister) registration.onPress();
  }

  // Backing out of the explainer leaves the dashboard too; allowBack is set only for a user who
  // must register.
  function leave() {
    close();
    goBack();
  }

  return (
    <Screen scrolls load={onFocus}>
      <TileMenu
        tiles={[
          {
            label: 'Forward Link To Client',
            icon: 'forward-to-inbox',
            endsRow: true,
            onPress: onceApproved(user, () => setSheet('link')),
          },
          all,
          waiting,
          completed,
          refunds,
          registration,
          { label: 'How It Works', icon: 'help-outline', onPress: () => setSheet('explainer') },
        ]}
      />
      <FinanceRequestSheet
        kind="link"
        visible={sheet === 'link'}
        onClose={close}
        onSend={(...request) => void holdScreen(send(...request))}
      />
      <HowPayl8rWorksModal
        visible={sheet === 'explainer'}
        buttonText={mustRegister ? 'Register' : 'OK'}
        allowBack={mustRegister}
        onClose={finishExplainer}
        onBack={leave}
      />
    </Screen>
  );
}
