import type { IconName } from '@/components/ui/basics/Icon';
import { byWidth, Color } from '@/constants';
import { leaveScreen } from '@/services/leaving';
import { closeTo, goBack, openRoute, resetRoot } from './openRoute';
import { Routes } from './Routes';
import type { RouteName } from './types';

export type HeaderButton = {
  icon: IconName;
  label: string;
  onPress?: () => void;
  hasDot?: boolean;
  isFilled?: boolean;
};

export type HeaderSettings = {
  title: string;
  backgroundColor: string;
  height: number;
  /** Without it, the stack's own arrow shows where there is a screen to go back to. */
  left?: HeaderButton;
  right?: HeaderButton;
  /** Asked each time before the screen is left by arrow or back key. */
  showWarningMessage?: string;
};

type PlainOptions = { backgroundColor?: string; customBack?: boolean; right?: HeaderButton };
type Options = PlainOptions & { customHome?: boolean; backScreen?: RouteName; showWarningMessage?: string };

const STANDARD_HEIGHT = 56;

const leaveTo = (target: RouteName) => (target === Routes.HOME ? resetRoot(Routes.AUTHENTICATED) : closeTo(target));

export function backButton({ backScreen }: Options = {}): HeaderButton {
  const leave = backScreen ? () => leaveTo(backScreen) : goBack;
  return { icon: 'arrow-back-ios-new', label: 'Back', onPress: () => leaveScreen(leave) };
}

function leftButton(options: Options): HeaderButton | undefined {
  if (options.customHome) {
    const leave = () => leaveTo(options.backScreen ?? Routes.HOME);
    return { icon: 'home', label: 'Home', onPress: () => leaveScreen(leave) };
  }
  return options.customBack ? backButton(options) : undefined;
}

export function configureHeaderRedesign(title: string, options: Options = {}): HeaderSettings {
  const { backgroundColor = Color.PRIMARY_SHOP, right, showWarningMessage } = options;
  const height = byWidth(STANDARD_HEIGHT, 90);
  return { title, backgroundColor, height, left: leftButton(options), right, showWarningMessage };
}

export function configureHeader(title: string, options: PlainOptions = {}): HeaderSettings {
  const { backgroundColor = Color.PRIMARY, customBack, right } = options;
  return { title, backgroundColor, height: STANDARD_HEIGHT, left: customBack ? backButton() : undefined, right };
}

/** The header of nearly every route. */
export const backHeader = (title: string, options?: Options) =>
  configureHeaderRedesign(title, { customBack: true, ...options });

export const homeHeader = (title: string, options?: Options) =>
  configureHeaderRedesign(title, { customHome: true, ...options });

export const settingsButton: HeaderButton = {
  icon: 'settings',
  label: 'Settings',
  onPress: () => openRoute(Routes.PROFILE_SETTING),
};
