import type { ViewProps } from 'react-native';

/** Props that let Space press a check box, a switch or a radio row. Android does that by itself. */
export const spaceKey = (_onPress?: () => void): ViewProps => ({});
