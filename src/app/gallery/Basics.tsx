import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ApiLoader, Hr, InputText, Label, RoundButton, Sheet, SheetHeading, SquareButton } from '@/components/ui';
import { Color, CommonStyle, Fonts, showMessage } from '@/constants';
import { askYesOrNo } from '@/services/alerts';
import { Example, LONG_TEXT } from './Example';

export function Basics() {
  return (
    <>
      <Example title="Labels">
        <Label>Plain</Label>
        <Label bolder>Bolder</Label>
        <Label secondary uppercase>
          Secondary, in capitals
        </Label>
        <Label fontFamily={Fonts.Medium} fontSize={20} align="center">
          Medium, 20, centred
        </Label>
        <Label singleLine>{LONG_TEXT + LONG_TEXT}</Label>
        <Hr text="or" />
      </Example>
      <Example title="Buttons">
        <RoundButton click={() => showMessage('success', 'SUCCESS', 'Saved.')}>Show a banner</RoundButton>
        <RoundButton border_radius={5} height={56} click={() => askYesOrNo('Delete', LONG_TEXT, () => {})}>
          Show an alert
        </RoundButton>
        <RoundButton btn_sm backgroundColor={Color.WHITE} textColor={Color.PRIMARY}>
          Small
        </RoundButton>
        <RoundButton center>Half</RoundButton>
        <SquareButton>{LONG_TEXT}</SquareButton>
      </Example>
      <Example title="Loading">
        <View style={styles.loading}>
          <ApiLoader />
        </View>
      </Example>
      <Sheets />
    </>
  );
}

function Sheets() {
  const [depth, setDepth] = useState(0);
  const [events, setEvents] = useState<string[]>([]);
  const close = () => {
    setDepth(0);
    setEvents([...events, 'closed']);
  };

  return (
    <Example title="Sheets" reported={events.join(', ')}>
      <RoundButton click={() => setDepth(1)}>Open a sheet</RoundButton>
      <Sheet
        label="Outer"
        visible={depth > 0}
        onClose={close}
        onHidden={() => setEvents([...events, 'hidden'])}
        heading={<SheetHeading title="Outer" onPress={close} />}
      >
        <View style={[CommonStyle.padder, styles.content]}>
          <InputText label="Note" />
          <RoundButton click={() => showMessage('error', 'ERROR', 'Above the sheet')}>Show a banner</RoundButton>
          <RoundButton click={() => setDepth(2)}>Open another</RoundButton>
        </View>
      </Sheet>
      <Sheet
        label="Inner"
        placement="center"
        visible={depth > 1}
        onClose={() => setDepth(1)}
        style={CommonStyle.padder}
      >
        <Label>{LONG_TEXT}</Label>
      </Sheet>
    </Example>
  );
}

const styles = StyleSheet.create({ loading: { height: 100, backgroundColor: Color.WHITE_GREY }, content: { gap: 12 } });
