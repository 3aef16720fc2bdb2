import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormButton, Icon, type IconName, Screen, TopBar } from '@/components/ui';
import { Color, CommonStyle, size } from '@/constants';

type Props = {
  /** For a signed-out screen, which has no header. */
  title?: string;
  picture: IconName;
  action?: string;
  onSubmit: () => void;
  cancels?: boolean;
  children: ReactNode;
};

/** A screen that asks for one thing: a picture, the fields, and a button at the foot. */
export function StepScreen({ title, picture, action = 'SUBMIT', onSubmit, cancels = false, children }: Props) {
  return (
    <Screen scrolls cancels={cancels}>
      {!!title && <TopBar title={title} />}
      <View style={styles.column}>
        <View style={[CommonStyle.contentCenter, styles.halo]}>
          <View style={[CommonStyle.contentCenter, styles.disc]}>
            <Icon name={picture} color={Color.WHITE} size={size(48, 80)} />
          </View>
        </View>
        <View style={styles.fields}>{children}</View>
        <FormButton click={onSubmit}>{action}</FormButton>
      </View>
    </Screen>
  );
}

const circle = (diameter: number) => ({ width: diameter, height: diameter, borderRadius: diameter / 2 });

const styles = StyleSheet.create({
  column: {
    flexGrow: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: size(440, 640),
    gap: size(32, 56),
    padding: size(24, 48),
    paddingTop: size(28, 60),
  },
  halo: { ...circle(size(120, 200)), alignSelf: 'center', backgroundColor: Color.LIGHT_COLOR },
  disc: { ...circle(size(92, 152)), backgroundColor: Color.PRIMARY },
  fields: { flexGrow: 1, gap: size(16, 28) },
});
