/*
 * Lets the user find a client by typing and passes the choice to the `onGoBack` callback that came
 * with the route. The names are read from the store, and typing filters them on the device without
 * another request. A tap on a row and a tap on the tick both end in `handingBack`, which informs
 * the opener and then leaves the screen.
 */
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { finderOf, HIDES_KEYBOARD, IconButton, InputText, Label, LoadFailed, Ripple, Screen } from '@/components/ui';
import { Color, size } from '@/constants';
import { useParams, useWhileOnTop } from '@/navigation/hooks';
import { goBack } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, dispatch, useStore } from '@/store';
import type { NamedClient } from '@/store/clients/types';

/** Hands its opener a client of the directory, or only a typed name. */
export function ClientSearch() {
  const { onGoBack } = useParams(Routes.CLIENT_SEARCH);
  const clients = useStore((state) => state.consentFormReducer.clients);
  const whileOnTop = useWhileOnTop();
  /** Nothing is listed before the first key. */
  const [typed, setTyped] = useState<string>();
  // A load that succeeds clears this again, so the failure notice goes away after a good retry.
  // Clients that are already in the store stay searchable even when a reload fails.
  const [hasFailed, setFailed] = useState(false);
  const find = finderOf(clients, (it) => it.cl_dt_name ?? '');
  // `undefined` and an empty text differ here: a field that was typed in and then cleared runs
  // `find('')`.
  const found = typed === undefined ? [] : find(typed);

  const load = () =>
    dispatch(
      Actions.getClientListWatcher(
        { limit: -1 },
        () => setFailed(false),
        () => setFailed(true),
      ),
    );

  // Called while rendering, it returns the press handler. The tick passes a null id with the typed
  // text, so "Ann" goes back as a name without a directory entry.
  const handingBack = (client: NamedClient) =>
    whileOnTop(() => {
      // The callback is optional: without one the press just goes back.
      onGoBack?.(client);
      goBack();
    });

  return (
    <Screen load={load}>
      <View style={styles.top}>
        <InputText
          label="Name"
          autoCorrect={false}
          fontSize={size(14, 24)}
          value={typed ?? ''}
          onChangeText={setTyped}
          inputStyle={styles.field}
        />
        <IconButton
          name="done"
          label="Use this name"
          color={Color.WHITE}
          size={size(26, 40)}
          onPress={handingBack({ cl_dt_id: null, cl_dt_name: typed ?? '' })}
          style={styles.tick}
        />
      </View>
      {/* Else nobody would be found, and a known client be taken for a new one. */}
      {hasFailed && clients.length === 0 && <LoadFailed onRetry={load} />}
      <FlashList
        data={found}
        keyExtractor={(client) => String(client.cl_dt_id)}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={HIDES_KEYBOARD}
        maintainVisibleContentPosition={{ disabled: true }}
        renderItem={({ item }) => (
          <Ripple onPress={handingBack(item)} style={styles.row}>
            <Label color={Color.DARK_GREY} fontSize={size(15, 24)}>
              {item.cl_dt_name}
            </Label>
          </Ripple>
        )}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'flex-end', gap: size(12, 20), padding: size(16, 28) },
  field: { flex: 1 },
  tick: { padding: size(11, 13), borderRadius: 100, backgroundColor: Color.PRIMARY },
  row: {
    marginHorizontal: size(16, 28),
    paddingVertical: size(15, 22),
    borderBottomWidth: 1,
    borderColor: Color.DISABLE_COLOR,
  },
});
