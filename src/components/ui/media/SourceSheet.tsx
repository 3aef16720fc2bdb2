import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color, size } from '@/constants';
import { currentRouteKey, globalNavigation, isRouteOpen } from '@/navigation/openRoute';
import { observable } from '@/services/observable';
import { onSignOut } from '@/services/session';
import { Icon, type IconName } from '../basics/Icon';
import { Label } from '../basics/Label';
import { Ripple } from '../buttons/Ripple';
import { Sheet } from '../overlay/Sheet';
import { SheetHeading } from '../overlay/SheetHeading';
import { SheetIsOnTop } from '@/navigation/hooks';

type Source = { text: string; icon: IconName; open: () => void };
type Question = {
  title: string;
  sources: Source[];
  isOpen: boolean;
  answer?: Source;
  /** The screen that asks. */
  routeKey?: string;
};

const NO_QUESTION: Question = { title: '', sources: [], isOpen: false };
const asked = observable(NO_QUESTION);
// It stands above all screens, so it would outlast the one that asked.
onSignOut(() => asked.set(NO_QUESTION));

/** Asks where a picture or a file is to come from. The chosen source opens once the sheet has gone. */
export const askSource = (title: string, sources: Source[]) =>
  asked.set({ title, sources, isOpen: true, routeKey: currentRouteKey() });

const onNavigation = (listener: () => void) => globalNavigation.addListener('state', listener);

/** Draws what `askSource` asks. It stands once, at the root, yet waits and ends with the screen that asks. */
export function SourceSheet() {
  const question = useSyncExternalStore(asked.subscribe, asked.get);
  const shownRoute = useSyncExternalStore(onNavigation, currentRouteKey);
  const { title, sources, isOpen, answer, routeKey } = question;
  const close = () => asked.set({ ...question, isOpen: false });
  const finish = () => {
    asked.set(NO_QUESTION);
    if (routeKey === currentRouteKey()) answer?.open();
  };

  if (routeKey && !isRouteOpen(routeKey)) return null;
  return (
    <SheetIsOnTop value={routeKey === shownRoute}>
      {/* The key makes a question that follows at once a sheet of its own, which slides in anew. */}
      <Sheet
        key={title}
        label={title}
        visible={isOpen}
        onClose={close}
        onHidden={finish}
        heading={<SheetHeading title={title} icon="close" iconLabel="Close" onPress={close} />}
      >
        <View style={styles.rows}>
          {sources.map((source) => (
            <Ripple
              key={source.text}
              style={styles.row}
              onPress={() => asked.set({ ...question, isOpen: false, answer: source })}
            >
              <Icon name={source.icon} size={size(24, 36)} />
              <Label color={Color.DARK_GREY} fontSize={size(16, 24)}>
                {source.text}
              </Label>
            </Ripple>
          ))}
        </View>
      </Sheet>
    </SheetIsOnTop>
  );
}

const styles = StyleSheet.create({
  rows: { gap: size(10, 16), padding: size(16, 24), paddingTop: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(14, 20),
    padding: size(16, 22),
    borderRadius: 12,
    backgroundColor: Color.MODAL_BACK_COLOR,
  },
});
