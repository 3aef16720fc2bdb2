import { observable } from './observable';

export type AlertButton = { text: string; onPress?: () => void };
export type Alert = { title: string; message: string; buttons: AlertButton[] };

/** The alerts that wait for an answer. The first is shown. */
export const alerts = observable<Alert[]>([]);

export function showAlert(title: string, message: string, buttons: AlertButton[] = [{ text: 'OK' }]) {
  // A double tap must not ask twice.
  if (alerts.get().some((alert) => alert.title === title && alert.message === message)) return;
  alerts.set([...alerts.get(), { title, message, buttons }]);
}

export const askYesOrNo = (title: string, message: string, onYes: () => void) =>
  showAlert(title, message, [{ text: 'NO' }, { text: 'YES', onPress: onYes }]);

export function answerAlert(alert: Alert, button?: AlertButton) {
  if (!alerts.get().includes(alert)) return;
  alerts.set(alerts.get().filter((other) => other !== alert));
  button?.onPress?.();
}
