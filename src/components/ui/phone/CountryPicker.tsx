import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { Color, Fonts, size, TOUCH_TARGET } from '@/constants';
import { Label } from '../basics/Label';
import type { RowText } from '../choice/ChoiceRow';
import { ChoiceSheet } from '../choice/ChoiceSheet';
import { SheetHeading } from '../overlay/SheetHeading';
import { COUNTRIES, type Country, INITIALS } from './countries';
import { Flag } from './Flag';

type Props = { visible: boolean; countryCode: string; onPick: (country: Country) => void; onClose: () => void };

const TITLE = 'Select Country';

const textOf = ({ name, callingCode }: Country) => `${name} ${callingCode}`;

export function CountryPicker({ visible, countryCode, onPick, onClose }: Props) {
  const isCurrent = (country: Country) => country.countryCode === countryCode;
  return (
    <ChoiceSheet
      isTall
      title={TITLE}
      heading={<SheetHeading title={TITLE} icon="close" iconLabel="Close" onPress={onClose} />}
      visible={visible}
      onClose={onClose}
      items={COUNTRIES}
      textOf={textOf}
      renderRow={drawCountry}
      search={{ noMatchText: 'No results found!' }}
      startIndex={Math.max(0, COUNTRIES.findIndex(isCurrent) - 2)}
      SideIndex={Initials}
      isMarked={isCurrent}
      onPick={onPick}
    />
  );
}

const drawCountry = ({ name, callingCode, countryCode }: Country, text: RowText) => (
  <>
    <Flag countryCode={countryCode} />
    <Label {...text} style={styles.name}>
      {name}
    </Label>
    <Label {...text}>{callingCode}</Label>
  </>
);

// The column scrolls: letters squeezed into one height would be too small to hit.
const Initials = ({ jumpTo }: { jumpTo: (index: number) => void }) => (
  <ScrollView style={styles.initials} showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled">
    {INITIALS.map((initial) => (
      <Pressable
        key={initial}
        role="button"
        onPress={() => jumpTo(COUNTRIES.findIndex(({ name }) => name.startsWith(initial)))}
        style={styles.initial}
      >
        <Label fontFamily={Fonts.SemiBold} fontSize={size(14, 22)}>
          {initial}
        </Label>
      </Pressable>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  name: { flex: 1 },
  initials: { flexGrow: 0, backgroundColor: Color.BACKGROUND_GREY },
  initial: {
    width: Math.max(TOUCH_TARGET, size(44, 64)),
    height: TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
