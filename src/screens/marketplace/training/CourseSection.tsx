import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Collapsible, Icon, Label } from '@/components/ui';
import { Color, size } from '@/constants';

type Props = { title: string; content?: string | null; customContent?: ReactNode };

export const CourseSection = ({ title, content, customContent }: Props) => (
  <Collapsible
    startsOpen
    style={styles.box}
    headerStyle={styles.band}
    header={(isOpen) => (
      <>
        <Label bolder fontSize={size(15, 24)}>
          {title}
        </Label>
        <Icon name={isOpen ? 'keyboard-arrow-up' : 'keyboard-arrow-down'} size={size(24, 36)} />
      </>
    )}
  >
    <View style={styles.body}>
      {!!content && (
        <Label color={Color.DARK_GREY} fontSize={size(15, 23)}>
          {content}
        </Label>
      )}
      {customContent}
    </View>
  </Collapsible>
);

const PADDING = size(12, 20);

const styles = StyleSheet.create({
  box: { overflow: 'hidden', borderWidth: 1, borderColor: Color.DISABLE_COLOR, borderRadius: size(10, 14) },
  band: {
    justifyContent: 'space-between',
    paddingHorizontal: PADDING,
    paddingVertical: size(8, 12),
    backgroundColor: Color.TAB_BAR,
  },
  body: { gap: PADDING, padding: PADDING },
});
