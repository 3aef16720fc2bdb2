// Loaded with this file, behind the splash, and not while Home is first drawn.
import '@/services/RestClient';
import '@/services/SocketClient';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Screen } from '@/components/ui';
import { isOn } from '@/constants';
import { useUser } from '@/store';
import { DashboardPanel } from './hub/DashboardPanel';
import { GAP } from './hub/look';
import { ProfileCard } from './hub/ProfileCard';
import { Tiles } from './hub/Tiles';
import { WeekStrip } from './hub/WeekStrip';
import { Prompts } from './prompts/Prompts';
import { useHomeData } from './useHomeData';
import { useLiveEvents } from './useLiveEvents';
import { useTappedNotification } from './useTappedNotification';

export function Home() {
  const user = useUser();
  const [hasMilestones, setHasMilestones] = useState(false);
  const [isPhoneSent, setPhoneSent] = useState(false);
  const data = useHomeData(() => setHasMilestones(true));
  useLiveEvents(user?.usr_id);
  useTappedNotification();

  const refresh = () => {
    // A number that the server did not take is asked for again.
    setPhoneSent(false);
    data.refresh();
  };

  return (
    <Screen scrolls load={data.loadMissing} onRefresh={refresh} style={styles.page}>
      <ProfileCard user={user} />
      {isOn(user?.usr_show_dashboard) && <DashboardPanel />}
      <WeekStrip user={user} />
      <Tiles user={user} />
      <Prompts
        hasMilestones={hasMilestones}
        onMilestonesSeen={() => setHasMilestones(false)}
        isPhoneSent={isPhoneSent}
        onPhoneSent={() => setPhoneSent(true)}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { gap: GAP, padding: GAP } });
