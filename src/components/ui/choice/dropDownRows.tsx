import { StyleSheet, View } from 'react-native';
import { Color, Fonts, size } from '@/constants';
import { Label } from '../basics/Label';
import { PlainRow, type RowText } from './ChoiceRow';
import type { Entry } from './entries';

/** Which of the row layouts a `DropDownSelect` has. The first that is asked for wins. */
export type RowLayout = {
  /** Entries carry `title`, `clinic_name` and `date`. */
  showConsentDetail?: boolean;
  /** Each entry's `id` is a colour. */
  colorSelection?: boolean;
  /** Entries carry an `amount`, shown after `defaultCurrency`. */
  dropdownType?: 'shippingOptions';
  defaultCurrency?: string;
};

type Details = Partial<Record<'title' | 'clinic_name' | 'date' | 'amount', string | number | null>>;
type Props = { layout: RowLayout; item: Entry & Details; text: string; look: RowText };

export function RowContent({ layout, item, text, look }: Props) {
  if (layout.showConsentDetail) {
    const column = { ...look, fontSize: COLUMN_FONT, style: styles.fill };
    return (
      <>
        <Label {...column}>{item.title}</Label>
        <Label {...column} singleLine>
          {item.clinic_name}
        </Label>
        <Label {...column}>{item.date}</Label>
      </>
    );
  }
  const hasPrice = !layout.colorSelection && layout.dropdownType === 'shippingOptions';
  return (
    <>
      {layout.colorSelection && <Swatch color={String(item.id)} />}
      <Label {...look} style={styles.fill}>
        {text}
      </Label>
      {hasPrice && <Label {...look}>{`${layout.defaultCurrency ?? ''} ${item.amount ?? ''}`}</Label>}
    </>
  );
}

export const ConsentColumns = () => (
  <PlainRow>
    {['Form', 'Clinic', 'Date Completed'].map((name) => (
      <Label key={name} color={Color.DARK_GREY} fontFamily={Fonts.SemiBold} fontSize={COLUMN_FONT} style={styles.fill}>
        {name}
      </Label>
    ))}
  </PlainRow>
);

export const Swatch = ({ color }: { color: string }) => (
  <View testID="swatch" style={[styles.swatch, { backgroundColor: color }]} />
);

const COLUMN_FONT = size(12, 22);
const SWATCH = size(18, 28);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  swatch: { width: SWATCH, height: SWATCH, borderRadius: SWATCH / 2 },
});
