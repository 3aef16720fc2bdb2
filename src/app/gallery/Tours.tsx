import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  IconButton,
  InputText,
  Label,
  RoundButton,
  Sheet,
  TourContainer,
  type TourHandle,
  TourStep,
} from '@/components/ui';
import { CommonStyle } from '@/constants';
import { Example, LONG_TEXT } from './Example';

export function Tours() {
  const tour = useRef<TourHandle>(null);
  const [isOpen, setOpen] = useState(false);

  return (
    <Example title="Guided tours">
      <TourContainer ref={tour} style={styles.steps}>
        <TourStep name="info" order={3} text="This shows the tour again." style={styles.corner}>
          <IconButton name="info" label="Show the tour" onPress={() => tour.current?.start()} />
        </TourStep>
        <TourStep name="name" order={1} text="Type the name here.">
          <InputText label="Subscription Name" />
        </TourStep>
        <TourStep name="sheet" order={2} text={LONG_TEXT}>
          <RoundButton click={() => setOpen(true)}>Open a sheet with a tour</RoundButton>
        </TourStep>
      </TourContainer>
      <Sheet label="Link" visible={isOpen} onClose={() => setOpen(false)}>
        <TourContainer runsOnceAs="ShareLink" style={CommonStyle.padder}>
          <TourStep name="link" order={1} text="This tour runs once on a device.">
            <Label fontSize={20}>Your booking link</Label>
          </TourStep>
        </TourContainer>
      </Sheet>
    </Example>
  );
}

// The steps lie far apart, so that the tour has to scroll.
const styles = StyleSheet.create({ steps: { gap: 12 }, corner: { alignSelf: 'flex-end', marginBottom: 800 } });
