import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrescriberConnectRequestsCount } from '@/components/prescribers/PrescriberConnectRequestsCount';
import {
  Accordion,
  Blink,
  BottomSheet,
  FloatingAdd,
  Label,
  ProgressRing,
  RoundInputText,
  Toggle,
} from '@/components/ui';
import { Color } from '@/constants';
import { Example, LONG_TEXT } from './Example';

export function Pieces() {
  const [value, setValue] = useState(true);
  const toggle = { value, onValueChange: setValue };

  return (
    <>
      <Example title="Switches">
        <Toggle {...toggle} label="Reminders" />
        <Toggle label={LONG_TEXT} value={!value} onValueChange={(isOn) => setValue(!isOn)} />
        <Toggle {...toggle} label="Locked" disabled />
        <Toggle {...toggle} label="Alone" hidesLabel />
      </Example>
      <Example title="Accordions">
        <Accordion title="Terms" content={LONG_TEXT} />
        <Accordion title={`Fixed. ${LONG_TEXT}`} content="Never shown" disableToggle />
      </Example>
      <Example title="Progress rings">
        <View style={styles.row}>
          <ProgressRing label="Under way" current="3500" goal={10000} text="£3.5K / £10K" />
          <ProgressRing label="Passed" current={12} goal={10} text="12 / 10" />
          <ProgressRing label="No goal" current={5} goal={0} />
        </View>
      </Example>
      <Menu />
      <Example title="Blinking">
        <Blink duration={1000}>
          <Label bolder color={Color.GREEN}>
            New
          </Label>
        </Blink>
      </Example>
      <Example title="Round fields">
        <RoundInputText placeholder="Search" showIcon iconName="search" />
        <RoundInputText placeholder="Town" error="Town is required" />
      </Example>
      <Example title="On a dark ground">
        <View style={[styles.row, styles.dark]}>
          <PrescriberConnectRequestsCount requestsCount={3} />
          <PrescriberConnectRequestsCount requestsCount="120" countLabelColor={Color.RED} />
        </View>
      </Example>
    </>
  );
}

function Menu() {
  const [isOpen, setOpen] = useState(false);
  const [chosen, setChosen] = useState('');
  const option = (title: string, color?: string) => ({ title, color, onPress: () => setChosen(title) });

  return (
    <Example title="Add buttons and a menu" reported={chosen}>
      <View style={styles.list}>
        <FloatingAdd onAddClick={() => setOpen(true)} />
        <FloatingAdd align="center" label="Add, centred" onAddClick={() => setOpen(true)} />
      </View>
      <BottomSheet
        visible={isOpen}
        onDismiss={() => setOpen(false)}
        options={[option('Copy'), option(LONG_TEXT), option('Delete', Color.RED)]}
      />
    </Example>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around' },
  dark: { padding: 10, backgroundColor: Color.PRIMARY_LIGHT },
  list: { height: 110, backgroundColor: Color.WHITE_GREY },
});
