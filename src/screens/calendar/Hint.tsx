import { type ComponentProps, type ReactNode, type RefObject, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton, TourContainer, type TourHandle, TourStep } from '@/components/ui';
import { Color, size } from '@/constants';

type Props = Pick<ComponentProps<typeof TourContainer>, 'runsOnceAs'> & {
  /** Names the info icon. */
  label: string;
  stepName?: string;
  text: ReactNode;
  /** For an owner that starts the tour too. */
  tourRef?: RefObject<TourHandle | null>;
  /** The content takes the row's whole width. */
  fills?: boolean;
  children: ReactNode;
};

export const InfoButton = (props: { label: string; onPress: () => void }) => (
  <IconButton name="info-outline" color={Color.GREY} size={size(20, 30)} {...props} />
);

/** A tour of one step around its content, with the info icon that replays it. */
export function Hint({ label, stepName = 'hello', text, runsOnceAs, tourRef, fills, children }: Props) {
  const ownRef = useRef<TourHandle>(null);
  const tour = tourRef ?? ownRef;
  return (
    <TourContainer ref={tour} runsOnceAs={runsOnceAs}>
      <View style={styles.row}>
        <TourStep name={stepName} order={1} text={text} style={fills && styles.fill}>
          {children}
        </TourStep>
        <InfoButton label={label} onPress={() => tour.current?.start()} />
      </View>
    </TourContainer>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' }, fill: { flex: 1 } });
