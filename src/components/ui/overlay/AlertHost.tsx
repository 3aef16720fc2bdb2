import { Fragment, useEffect, useRef, useSyncExternalStore } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { Color, CommonStyle, joined, Shadow, size, Tint, TOUCH_TARGET } from '@/constants';
import { takeFocus } from '@/platform/focus';
import { type Alert, alerts, answerAlert, isQuestion } from '@/services/alerts';
import { Label } from '../basics/Label';
import { Ripple } from '../buttons/Ripple';
import { Layer, Overlay } from './Overlay';
import { ArrivalGuard } from './TapGuard';
import { useBack } from './useBack';

/** Draws what `showAlert` asks, one alert at a time. */
export function AlertHost() {
  const alert = useSyncExternalStore(alerts.subscribe, alerts.get).at(0);
  useBack(!!alert);
  useEffect(() => alert && Keyboard.dismiss(), [alert]);
  if (!alert) return null;

  return (
    <Overlay layer={isQuestion(alert) ? Layer.question : Layer.notice}>
      <View style={[CommonStyle.contentCenter, styles.backdrop]}>
        <Fragment key={alert.title + alert.message}>
          <AlertCard alert={alert} />
          <ArrivalGuard slides={false} />
        </Fragment>
      </View>
    </Overlay>
  );
}

function AlertCard({ alert }: { alert: Alert }) {
  const card = useRef<View>(null);
  useEffect(() => takeFocus(card.current), []);

  return (
    <View
      ref={card}
      role="alertdialog"
      aria-modal
      aria-live="assertive"
      aria-label={joined('. ', alert.title, alert.message)}
      style={styles.card}
    >
      <ScrollView contentContainerStyle={styles.texts}>
        {!!alert.title && (
          <Label role="heading" bolder color={Color.DARK_GREY} fontSize={size(19, 28)}>
            {alert.title}
          </Label>
        )}
        {!!alert.message && (
          <Label color={Color.GREY_TEXT} fontSize={size(16, 23)}>
            {alert.message}
          </Label>
        )}
      </ScrollView>
      <View style={styles.buttons}>
        {alert.buttons.map((button) => (
          <Ripple
            key={button.text}
            style={[CommonStyle.contentCenter, styles.button]}
            onPress={() => answerAlert(alert, button)}
          >
            <Label bolder fontSize={size(15, 22)}>
              {button.text}
            </Label>
          </Ripple>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, padding: 24, backgroundColor: Tint.BACKDROP },
  card: {
    width: '100%',
    maxWidth: size(400, 560),
    maxHeight: '90%',
    borderRadius: 16,
    backgroundColor: Color.WHITE,
    boxShadow: Shadow.RAISED,
    // The focus on the whole card needs no ring.
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  texts: { gap: 10, padding: size(22, 32), paddingBottom: 8 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', padding: size(10, 16) },
  button: { minWidth: size(60, 90), minHeight: TOUCH_TARGET, paddingHorizontal: size(10, 16), borderRadius: 8 },
});
