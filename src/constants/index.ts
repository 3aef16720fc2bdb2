export { BannerColor, Color, Shadow, Tint } from './Color';
export { CommonStyle } from './CommonStyle';
export { getDeepLink } from './config';
export { Constants, currencySymbol, GENERAL_CONSTANTS, StorageKey, USER_TYPE } from './Constants';
export { DateFormat } from './DateFormat';
export { clientDobAgeValidation, dobValidation, isOldDate, isValidDate, reverseDate, storedDay } from './dates';
export { BACK_GESTURE, byWidth, Dimension, IsDevice, normalize, size, TOUCH_TARGET } from './Dimension';
export { type FontFamily, Fonts } from './Fonts';
export { type Amount, pennies, penniesOf, plainAmount, shortAmount, twoDecimals } from './money';
export {
  type FieldValue,
  isValidUrl,
  PasswordValidate,
  type RuleName,
  validate,
  withoutSeparators,
} from './validation';
export { ValidationMessage } from './ValidationMessage';
export { bit, type Flag, type Id, isOn, joined, known, sameId, sameStored, someId, textOf } from './values';

// Passed on for screens and components. The layers below them import each file by itself, to avoid a cycle.
export { isNetworkConnected } from '@/platform/network';
export { showMessage } from '@/services/banner';
export { API } from '@/services/session';
