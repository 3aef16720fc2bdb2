import type { ReactNode } from 'react';
import { RefreshControl as NativeControl, type StyleProp, type ViewStyle } from 'react-native';
import { Color } from '@/constants/Color';

export type RefreshProps = {
  refreshing: boolean;
  onRefresh: () => void;
  /** The scroll view that owns the control hands over these two. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export const RefreshControl = (props: RefreshProps) => <NativeControl colors={[Color.PRIMARY]} {...props} />;
