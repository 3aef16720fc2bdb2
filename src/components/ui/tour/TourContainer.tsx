import {
  createContext,
  type ReactNode,
  type Ref,
  use,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { Keyboard, type StyleProp, View, type ViewStyle } from 'react-native';
import { Layer, Overlay } from '../overlay/Overlay';
import { useBack } from '../overlay/useBack';
import { useIsOnTop } from '@/navigation/hooks';
import { useReveal } from '../screen/ScrollArea';
import { type Step, TourOverlay } from './TourOverlay';
import { claimFirstShowing, TOUR_DELAYS, type TourName } from './viewedTours';

export type TourHandle = { start(): void };

type Props = {
  /** Its `start` shows the tour every time, as an "info" icon does. */
  ref?: Ref<TourHandle>;
  /** Starts the tour by itself, once per device. Leave it out until the steps are in view. */
  runsOnceAs?: TourName;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const Steps = createContext<Map<string, Step> | null>(null);

/** Runs a guided tour over the `TourStep`s inside it. In a sheet, it must stand inside the sheet as well. */
export function TourContainer({ ref, runsOnceAs, style, children }: Props) {
  const [steps] = useState(() => new Map<string, Step>());
  const [tour, setTour] = useState<Step[]>([]);
  const isRunning = tour.length > 0;
  const stop = () => setTour([]);
  const start = () => {
    Keyboard.dismiss();
    setTour([...steps.values()].sort((a, b) => a.order - b.order));
  };
  useImperativeHandle(ref, () => ({ start }));
  useBack(isRunning, stop);

  const isOnTop = useIsOnTop();
  if (isRunning && !isOnTop) stop();

  const startOnce = useEffectEvent(async (name: TourName) => {
    if (await claimFirstShowing(name)) start();
  });
  useEffect(() => {
    if (!runsOnceAs || !isOnTop) return;
    const timer = setTimeout(() => startOnce(runsOnceAs), TOUR_DELAYS[runsOnceAs]);
    return () => clearTimeout(timer);
  }, [runsOnceAs, isOnTop]);

  return (
    <View style={style}>
      <Steps value={steps}>{children}</Steps>
      {isRunning && (
        <Overlay layer={Layer.sheet}>
          <TourOverlay steps={tour} onEnd={stop} />
        </Overlay>
      )}
    </View>
  );
}

type StepProps = Omit<Step, 'view' | 'reveal'> & {
  /** Unique within the tour. */
  name: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Marks its content as a step of the nearest `TourContainer`. */
export function TourStep({ name, order, text, style, children }: StepProps) {
  const steps = use(Steps);
  const view = useRef<View>(null);
  const reveal = useReveal();
  useEffect(() => {
    steps?.set(name, { order, text, view, reveal: () => void reveal(view.current, false) });
    return () => void steps?.delete(name);
  }, [steps, name, order, text, reveal]);

  return (
    <View ref={view} collapsable={false} style={style}>
      {children}
    </View>
  );
}
