import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Screen } from '@/components/ui';
import { type Id, isOn, size, USER_TYPE } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { tellRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, useDetail, useUser } from '@/store';
import { hasRole } from '@/store/accounts/user';
import { outsiderOf } from '../standing';
import { usePractitionerActions } from '../usePractitionerActions';
import { LatestReviews } from './LatestReviews';
import { OutsiderButtons, PractitionerButtons } from './ProfileButtons';
import { ProfileFacts, ProfileHead } from './ProfileFacts';

export function PrescriberDetail() {
  const { elementId } = useParams(Routes.PRESCRIBER_DETAIL);
  // The route can be opened again for another person, who must not get a review that was begun for this one.
  return <Profile key={elementId} elementId={elementId} />;
}

function Profile({ elementId }: { elementId: Id }) {
  const user = useUser();
  const outsider = outsiderOf(user);
  const {
    record: profile,
    load,
    isFresh,
    patch,
  } = useDetail({
    request: Actions.prescriberFetchWatcher,
    payload: { elementId },
    recordOf: (reply) => reply.data?.element,
  });
  const { ratingSheet, rate, askToConnect } = usePractitionerActions({
    reload(changedId) {
      load();
      tellRoute(Routes.PRESCRIBER, { changedId });
    },
    patch: (_, change) => patch(change),
  });

  const prescriberName = profile?.full_name || undefined;
  useEffect(() => tellRoute(Routes.PRESCRIBER_DETAIL, { prescriberName }), [prescriberName]);

  return (
    <Screen scrolls load={load} isFresh={isFresh} style={styles.page}>
      <ProfileHead profile={profile} />
      <ProfileFacts profile={profile} />
      {outsider && <OutsiderButtons hasApplied={outsider === 'applied'} />}
      {profile && hasRole(user, USER_TYPE.NON_PRESCRIBER) && (
        <PractitionerButtons
          profile={profile}
          onRate={() => rate(profile.id)}
          onConnect={() => askToConnect(profile.id)}
        />
      )}
      {profile && isOn(profile.is_prescriber) && <LatestReviews profile={profile} />}
      {ratingSheet}
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { gap: size(20, 32), padding: size(18, 48) } });
