import { useState } from 'react';
import { CheckBox, InputText, RoundButton } from '@/components/ui';
import { Color, size } from '@/constants';
import { Example, LONG_TEXT } from './Example';

const sized = { fontSize: size(14, 24), iconSize: size(25, 40) };

export function Fields() {
  const [name, setName] = useState('Amelia Hart');
  const [taps, setTaps] = useState(0);
  const [isChecked, setChecked] = useState(true);
  const toggle = { isChecked, checkBoxColor: Color.PRIMARY, onClick: () => setChecked(!isChecked) };

  return (
    <>
      <Example title="Kept by the screen">
        <InputText {...sized} label="Name" value={name} onChangeText={setName} title="As on the passport" />
        <RoundButton btn_sm click={() => setName('')}>
          Clear
        </RoundButton>
      </Example>
      <Example title="States">
        <InputText {...sized} label="Email" error="Email is required" />
        <InputText {...sized} label={LONG_TEXT} iconName="search" />
        <InputText {...sized} label={LONG_TEXT} value={LONG_TEXT} disabled />
        <InputText {...sized} label="Price" value={120} prefix="£" extraLabel="each" />
        <InputText {...sized} label="Notes" multiline height={size(100, 160)} />
      </Example>
      <Example title="Read-only" reported={taps ? `taps: ${taps}` : ''}>
        <InputText
          {...sized}
          label="Date"
          value="05-03-2024"
          editable={false}
          iconName="date-range"
          iconAlign="left"
          onPress={() => setTaps(taps + 1)}
        />
      </Example>
      <Example title="Check boxes">
        <CheckBox {...toggle} rightText="Remember Me" />
        <CheckBox {...toggle} leftText={LONG_TEXT} />
        <CheckBox {...toggle} isIndeterminate rightText="Some" />
        <CheckBox {...toggle} disabled rightText="Disabled" />
      </Example>
    </>
  );
}
