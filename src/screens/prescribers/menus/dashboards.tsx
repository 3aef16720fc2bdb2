import { useState } from 'react';
import { CountryGate } from '@/components/accounts/CountryGate';
import { Screen, TileMenu, useRenewal } from '@/components/ui';
import { USER_TYPE } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, dispatch, unseen, useCurrency, useStore, useUser } from '@/store';
import type { UserRecord } from '@/store/accounts/types';
import { hasRole } from '@/store/accounts/user';
import { ownPrescriberRecord } from '@/store/prescribers/ownRecord';
import { applicantMenu, type Counts, type Entry, practitionerMenu, prescriberMenu } from './menus';

export const PrescriberDashboard = () => <RoleDashboard menu={prescriberMenu(useCurrency())} />;

export const NonPrescriberDashboard = () => <RoleDashboard menu={practitionerMenu(useUser())} />;

function RoleDashboard({ menu }: { menu: Entry[] }) {
  const waiting = useStore((state) => state.prescriberReducer.prescriberNotificationData);
  const [unreadMessageCount, setUnreadMessageCount] = useState(0);
  const counts: Counts = { ...waiting, unreadMessageCount };
  const badges = Actions.prescriptionDashboardDataWatcher({});
  const unread = Actions.getChatUnreadCountWatcher({}, ({ data }) => setUnreadMessageCount(data?.totalCount ?? 0));
  useRenewal(() => {
    dispatch(unseen(badges));
    dispatch(unseen(unread));
  });

  function load() {
    dispatch(badges);
    dispatch(unread);
  }

  return (
    <Screen scrolls load={load} showsLoader={false}>
      <CountryGate feature="prescriber">
        <TileMenu tiles={menu.map((entry) => ({ ...entry, badge: entry.count && (counts[entry.count] || 0) }))} />
      </CountryGate>
    </Screen>
  );
}

/** The server grants the role while the applicant waits. The move is made wherever the user has gone meanwhile. */
function moveOnIfApproved(user: UserRecord) {
  if (hasRole(user, USER_TYPE.PRESCRIBER)) openRoute(Routes.PRESCRIBER_DASHBOARD);
  else if (hasRole(user, USER_TYPE.NON_PRESCRIBER)) openRoute(Routes.NON_PRESCRIBER_DASHBOARD);
}

export function NonRegisteredPrescriberDashboard() {
  const isApplicant = hasRole(useUser(), USER_TYPE.NON_REGISTERED_PRESCRIBER);
  const occupation = useStore(ownPrescriberRecord)?.occupation;
  const occupationLists = useStore((state) => state.prescriberReducer);

  function load() {
    dispatch(Actions.getPrescriberOccupationsWatcher({}));
    dispatch(Actions.prescriberFetchWatcher({}));
    if (isApplicant) dispatch(Actions.getProfileWatcher({}, ({ data }) => moveOnIfApproved(data?.user)));
  }

  return (
    <Screen scrolls load={load}>
      <CountryGate feature="prescriber">
        <TileMenu tiles={applicantMenu(occupation, occupationLists)} />
      </CountryGate>
    </Screen>
  );
}
