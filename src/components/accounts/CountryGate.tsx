import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Label } from '@/components/ui';
import { Color, CommonStyle, size } from '@/constants';
import { useUser } from '@/store';
import { countryAllows, type CountryFeature } from '@/store/accounts/user';

/**
 * Shows "Coming soon..." in place of what the user's country does not offer.
 * Around a `Screen` it also keeps that from loading; inside one, the loads still run.
 */
export function CountryGate({ feature, children }: { feature: CountryFeature; children?: ReactNode }) {
  if (countryAllows(useUser(), feature)) return children;
  return (
    <View style={[CommonStyle.container, CommonStyle.contentCenter]}>
      <Label bolder color={Color.BLACK} fontSize={size(22, 32)}>
        Coming soon...
      </Label>
    </View>
  );
}
