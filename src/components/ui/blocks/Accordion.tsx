import { StyleSheet } from 'react-native';
import { Color, Fonts, normalize, size } from '@/constants';
import { Icon } from '../basics/Icon';
import { Label } from '../basics/Label';
import { Collapsible } from './Collapsible';

type Props = { title: string; content?: string | null; disableToggle?: boolean };

export function Accordion({ title, content, disableToggle }: Props) {
  const header = (isOpen: boolean) => (
    <>
      <Label bolder color={Color.WHITE} style={styles.title}>
        {title}
      </Label>
      {!disableToggle && <Icon name={isOpen ? 'remove' : 'add'} color={Color.WHITE} size={size(24, 40)} />}
    </>
  );

  return (
    <Collapsible header={header} disabled={disableToggle} style={styles.section} headerStyle={styles.header}>
      <Label color={Color.BLACK} fontFamily={Fonts.Italic} style={styles.content}>
        {content}
      </Label>
    </Collapsible>
  );
}

const styles = StyleSheet.create({
  section: {
    overflow: 'hidden',
    borderWidth: 0.8,
    borderStyle: 'dotted',
    borderColor: Color.SHOP_LIGHT,
    borderRadius: normalize(10),
  },
  header: { gap: 10, padding: size(12, 18), backgroundColor: Color.PRIMARY },
  title: { flex: 1, fontSize: size(16, 26) },
  content: { padding: size(12, 18), fontSize: size(15, 24) },
});
