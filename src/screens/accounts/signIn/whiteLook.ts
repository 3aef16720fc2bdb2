// How the kit's controls look on the brand blue.
import { Color, size } from '@/constants';

export const WHITE_TEXT = { color: Color.WHITE, fontSize: size(15, 24) };
export const WHITE_BOX = { checkBoxColor: Color.WHITE, imageStyle: { width: size(24, 36) } };
export const WHITE_FIELD = {
  textColor: Color.WHITE,
  tintColor: Color.WHITE,
  labelColor: Color.WHITE,
  baseColor: Color.WHITE,
  iconColor: Color.WHITE,
  errorColor: Color.ERROR_ON_PRIMARY,
};
