import type { ReactNode } from 'react';
import {
  type ImageStyle,
  type ImageURISource,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Color, size as sized, TOUCH_TARGET } from '@/constants';
import { Photo } from './Photo';

export type ImageViewProps = {
  /** Width and height, the border included. */
  size?: number;
  /** Wins over `uri`. Without either, the placeholder user shows. */
  source?: ImageURISource | number | null;
  uri?: string | null;
  /** Takes its room also when the border has no colour. */
  borderWidth?: number;
  bordered?: boolean;
  borderedShop?: boolean;
  /** What it shows, or what a tap does, for screen readers. */
  label?: string;
  /** Shows the whole picture, however its shape; else it fills the frame. */
  whole?: boolean;
  iconStyle?: StyleProp<ImageStyle>;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  /** Drawn over the picture and not clipped by it: a badge, a delete button. */
  children?: ReactNode;
};

const PLACEHOLDER: number = require('@/assets/images/user.png');

/** The address that shows a signature or a picture held as Base64 text. */
export const base64Uri = (base64: string) => `data:image/png;base64,${base64}`;

function pictureOf({ source, uri }: ImageViewProps) {
  const isGiven = typeof source === 'number' || source?.uri;
  if (source && isGiven) return source;
  return uri ? { uri } : PLACEHOLDER;
}

export function SquareImageView(props: ImageViewProps & { borderRadius?: number }) {
  const {
    size = 60,
    borderWidth = 0,
    borderRadius = sized(5, 10),
    label,
    whole,
    iconStyle,
    style,
    onPress,
    children,
  } = props;
  const borderColor = props.bordered ? Color.PRIMARY : props.borderedShop ? Color.PRIMARY_SHOP : Color.TRANSPARENT;
  const inner = size - 2 * borderWidth;
  const picture = (
    <Photo
      label={onPress ? undefined : label}
      source={pictureOf(props)}
      resizeMode={whole ? 'contain' : 'cover'}
      style={[{ width: inner, height: inner, borderRadius: Math.max(0, borderRadius - borderWidth) }, iconStyle]}
    />
  );

  return (
    <View style={[style, { width: size, height: size, borderWidth, borderRadius, borderColor }]}>
      {onPress ? (
        <Pressable
          role="button"
          aria-label={label ?? 'Picture'}
          hitSlop={Math.max(0, (TOUCH_TARGET - inner) / 2)}
          onPress={() => onPress()}
          style={({ pressed }) => pressed && styles.pressed}
        >
          {picture}
        </Pressable>
      ) : (
        picture
      )}
      {!!children && <View style={[StyleSheet.absoluteFill, styles.over]}>{children}</View>}
    </View>
  );
}

export const CircleImageView = ({ size = 60, ...rest }: ImageViewProps) => (
  <SquareImageView {...rest} size={size} borderRadius={size / 2} />
);

const styles = StyleSheet.create({ pressed: { opacity: 0.75 }, over: { pointerEvents: 'box-none' } });
