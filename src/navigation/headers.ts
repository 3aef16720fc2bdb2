import type { IconName } from '@/components/ui/basics/Icon';
import { byWidth, Color } from '@/constants';
import { showAlert } from '@/services/alerts';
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
};

type PlainOptions = { backgroundColor?: string; customBack?: boolean; right?: HeaderButton };
type Options = PlainOptions & { customHome?: boolean; backScreen?: RouteName; showWarningMessage?: string };

const STANDARD_HEIGHT = 56;

const leaveTo = (target: RouteName) => (target === Routes.HOME ? resetRoot(Routes.AUTHENTICATED) : closeTo(target));

function backButton({ backScreen, showWarningMessage }: Options = {}): HeaderButton {
  const leave = backScreen ? () => leaveTo(backScreen) : goBack;
  const onPress = showWarningMessage
    ? () => showAlert('Warning', showWarningMessage, [{ text: 'Cancel' }, { text: 'OK', onPress: leave }])
    : leave;
  return { icon: 'arrow-back-ios-new', label: 'Back', onPress };
}

function leftButton(options: Options): HeaderButton | undefined {
  if (options.customHome)
    return { icon: 'home', label: 'Home', onPress: () => leaveTo(options.backScreen ?? Routes.HOME) };
  return options.customBack ? backButton(options) : undefined;
}

export function configureHeaderRedesign(title: string, options: Options = {}): HeaderSettings {
  const { backgroundColor = Color.PRIMARY_SHOP, right } = options;
  return { title, backgroundColor, height: byWidth(STANDARD_HEIGHT, 90), left: leftButton(options), right };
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
