import { StyleSheet, View } from 'react-native';
import { Color, size } from '@/constants';
import { Label } from '../basics/Label';
import { Ripple } from '../buttons/Ripple';

type Props<TabId> = {
  tabs: readonly { id: TabId; title: string }[];
  chosen: TabId;
  /** Also for a tap on the chosen one. */
  onChoose: (id: TabId) => void;
};

/** A switch between the parts of a list. */
export function Tabs<TabId extends string>({ tabs, chosen, onChoose }: Props<TabId>) {
  return (
    <View role="tablist" style={styles.frame}>
      {tabs.map(({ id, title }) => (
        <Ripple
          key={id}
          role="tab"
          aria-selected={id === chosen}
          onPress={() => onChoose(id)}
          style={[styles.tab, id === chosen && styles.chosen]}
        >
          <Label bolder align="center" color={id === chosen ? Color.WHITE : Color.PRIMARY} fontSize={size(15, 24)}>
            {title}
          </Label>
        </Ripple>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    overflow: 'hidden',
    margin: size(12, 20),
    marginBottom: size(6, 10),
    borderWidth: 1,
    borderColor: Color.PRIMARY,
    borderRadius: size(8, 12),
  },
  tab: { flex: 1, minHeight: size(44, 60), justifyContent: 'center' },
  chosen: { backgroundColor: Color.PRIMARY },
});
