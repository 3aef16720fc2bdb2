/*
 * A placeholder screen that shows a centred "Coming soon..." and loads nothing.
 */
import { Label, Screen } from '@/components/ui';
import { Color, CommonStyle, size } from '@/constants';

export const Finance = () => (
  <Screen showsLoader={false} style={CommonStyle.contentCenter}>
    <Label bolder color={Color.BLACK} fontSize={size(22, 32)}>
      Coming soon...
    </Label>
  </Screen>
);
