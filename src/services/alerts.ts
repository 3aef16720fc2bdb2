import { currentRouteKey, isRouteOpen } from '@/navigation/openRoute';
import { observable } from './observable';

export type AlertButton = { text: string; onPress?: () => void };
export type Alert = { title: string; message: string; buttons: AlertButton[]; routeKey?: string };

/** The alerts that wait for an answer. The first is shown. */
export const alerts = observable<Alert[]>([]);

/** Those whose screen is covered for now. */
let setAside: Alert[] = [];

/** It has buttons that do something. */
export const isQuestion = ({ buttons }: Pick<Alert, 'buttons'>) => buttons.some((button) => button.onPress);

/** An alert whose buttons do something belongs to the screen on top. A mere notice shows over any screen. */
export function showAlert(title: string, message: string, buttons: AlertButton[] = [{ text: 'OK' }]) {
  // A double tap must not ask twice.
  if (alerts.get().some((alert) => alert.title === title && alert.message === message)) return;
  const routeKey = isQuestion({ buttons }) ? currentRouteKey() : undefined;
  alerts.set([...alerts.get(), { title, message, buttons, routeKey }]);
}

export const askYesOrNo = (title: string, message: string, onYes: () => void) =>
  showAlert(title, message, [{ text: 'NO' }, { text: 'YES', onPress: onYes }]);

export function answerAlert(alert: Alert, button: AlertButton) {
  if (!alerts.get().includes(alert)) return;
  alerts.set(alerts.get().filter((other) => other !== alert));
  button.onPress?.();
}

/** The back key presses the button that does nothing. Where each does something, the alert has to be answered. */
export function passAlert(alert: Alert) {
  const passive = alert.buttons.find(({ onPress }) => !onPress);
  if (passive) answerAlert(alert, passive);
}

/** After each navigation: a screen's alerts wait while it is covered, and end with it. */
export function followScreens() {
  const all = [...setAside, ...alerts.get()].filter(({ routeKey }) => !routeKey || isRouteOpen(routeKey));
  setAside = all.filter(({ routeKey }) => routeKey && routeKey !== currentRouteKey());
  alerts.set(all.filter((alert) => !setAside.includes(alert)));
}

export function dropAlerts() {
  setAside = [];
  alerts.set([]);
}
