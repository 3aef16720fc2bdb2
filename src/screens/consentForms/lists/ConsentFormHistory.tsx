/*
 * Shows the change history of one consent form as a timeline, one card per saved set of updates.
 * The outer component reads the form id from the route and hands it to an inner one that owns the
 * loading and the state. That state has three meanings which the list depends on: undefined before
 * any answer, null after a failure, and an array, possibly empty, after a success. The same load
 * function serves the screen and the retry button.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { EmptyText, Icon, Label, LoadFailed, Screen } from '@/components/ui';
import { Color, type Id, known, size } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import { wasAbandoned } from '@/services/envelope';
import { Actions, dispatch } from '@/store';
import type { ConsentFormHistoryEntry } from '@/store/consentForms/types';

export function ConsentFormHistory() {
  const { elementId } = useParams(Routes.CONSENT_FORM_HISTORY);
  // The key remounts the timeline when the id changes, so entries of the previous form can't show
  // under the next one.
  return <Timeline key={elementId} elementId={elementId} />;
}

function Timeline({ elementId }: { elementId: Id }) {
  /** Null when they could not be loaded. */
  const [entries, setEntries] = useState<ConsentFormHistoryEntry[] | null>();
  // A reply without updates becomes an empty array, which reads as "no history" and not as a
  // failure. An abandoned request leaves the state alone; any other failure sets null, even over
  // entries that were loaded before.
  const load = () =>
    dispatch(
      Actions.getConsentFormHistoryWatcher(
        { elementId },
        ({ data }) => setEntries(data?.updates ?? []),
        (failure) => wasAbandoned(failure) || setEntries(null),
      ),
    );

  // An empty array is truthy, so a form without history still counts as fresh. While entries is
  // undefined the empty component comes out as undefined too, so neither the error nor the "not
  // available" text flashes up before the first answer.
  return (
    <Screen load={load} isFresh={!!entries}>
      <FlatList
        data={entries}
        keyExtractor={(entry) => String(entry.cfru_id)}
        renderItem={({ item }) => <Entry {...item} />}
        ListEmptyComponent={
          entries === null ? (
            <LoadFailed onRetry={load} />
          ) : (
            entries && <EmptyText text="History not available for this consent form yet!" />
          )
        }
        contentContainerStyle={styles.list}
      />
    </Screen>
  );
}

/**
 * The filter drops falsy results of the tagged template, so these leave no stray bullet. Missing
 * updates are treated as an empty list.
 */
function Entry({ added_date, cfru_ip, updates }: ConsentFormHistoryEntry) {
  // Our fonts lack the larger bullet.
  const lines = (updates ?? []).map((update) => known`• ${update}`).filter(Boolean);
  // With no lines left, a single blank one is drawn, so the panel keeps the height of one line of
  // text.
  return (
    <View style={styles.entry}>
      <View style={styles.rail}>
        <Icon name="history" size={size(28, 44)} />
        <View style={styles.line} />
      </View>
      <View style={styles.card}>
        <Label bolder color={Color.WHITE} fontSize={size(15, 24)} style={styles.band}>
          {added_date}
          {!!cfru_ip && <Label color={Color.WHITE} fontSize={size(12, 19)}>{` ${cfru_ip}`}</Label>}
        </Label>
        <View style={styles.panel}>
          {(lines.length ? lines : [' ']).map((line, index) => (
            <Label key={index} color={Color.DARK_GREY} fontSize={size(14, 22)}>
              {line}
            </Label>
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { padding: size(16, 32) },
  entry: { flexDirection: 'row', gap: size(10, 18) },
  rail: { alignItems: 'center', paddingTop: 4 },
  // Android dashes only a border that goes all round.
  line: { flex: 1, marginTop: 4, borderWidth: 1, borderStyle: 'dashed', borderColor: Color.PRIMARY_LIGHT1 },
  card: { flex: 1, marginBottom: size(18, 28), overflow: 'hidden', borderRadius: size(12, 18) },
  band: { paddingHorizontal: size(14, 22), paddingVertical: size(9, 12), backgroundColor: Color.PRIMARY },
  panel: { gap: size(6, 10), padding: size(14, 22), backgroundColor: Color.MODAL_BACK_COLOR },
});
