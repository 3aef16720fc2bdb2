import { Dimensions } from 'react-native';

// Measured once: turning the device changes no size.
const { width, height } = Dimensions.get('window');

export const Dimension = {
  relativeWidth: (percent: number) => (width * percent) / 100,
  relativeHeight: (percent: number) => (height * percent) / 100,
};

/** True on a phone, false on a tablet. */
export const IsDevice = () => width < 513;

// Tablet values are designed large already, so each kind of device has its own reference screen.
const growth = Math.min(width, height) / (IsDevice() ? 375 : 768);

/** Adapts a size to the screen, half as steeply as in proportion. */
export const normalize = (points: number) => points * (1 + (growth - 1) / 2);

/** A size for phone and tablet at once. */
export const size = (phone: number, tablet: number) => normalize(IsDevice() ? phone : tablet);

/** The same for headers and other style tables, which switch at 600 points and do not scale. */
export const byWidth = (narrow: number, wide: number) => (width < 600 ? narrow : wide);

/** What is drawn on keeps this far from the sides: nearer, Android takes a stroke for its "back" gesture. */
export const BACK_GESTURE = 32;

/** The least width and height of anything that can be tapped. */
export const TOUCH_TARGET = 44;
