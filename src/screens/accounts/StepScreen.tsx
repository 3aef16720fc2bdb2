import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormPage, Icon, type IconName, Screen, TopBar } from '@/components/ui';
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
      <FormPage top={<Emblem picture={picture} />} action={action} onSubmit={onSubmit}>
        {children}
      </FormPage>
    </Screen>
  );
}

const Emblem = ({ picture }: { picture: IconName }) => (
  <View style={[CommonStyle.contentCenter, styles.halo]}>
    <View style={[CommonStyle.contentCenter, styles.disc]}>
      <Icon name={picture} color={Color.WHITE} size={size(48, 80)} />
    </View>
  </View>
);

const circle = (diameter: number) => ({ width: diameter, height: diameter, borderRadius: diameter / 2 });

const styles = StyleSheet.create({
  halo: { ...circle(size(120, 200)), alignSelf: 'center', backgroundColor: Color.LIGHT_COLOR },
  disc: { ...circle(size(92, 152)), backgroundColor: Color.PRIMARY },
});
