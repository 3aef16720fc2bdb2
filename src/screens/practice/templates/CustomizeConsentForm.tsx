import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormButton, InputText, Label, Screen, Toggle, useForm, useStored } from '@/components/ui';
import { Color, isOn, size } from '@/constants';
import { Actions, useSave, useStore } from '@/store';
import { isCount, toggleOf } from '@/store/practice/fieldsData';
import type { FormSetting } from '@/store/practice/templateTypes';
import { editableFieldsOf, type Fields, MOVING_TOGETHER, saveBodyOf, withSwitched } from './formSettings';

export function CustomizeConsentForm() {
  const settings = useStore((state) => state.consentFormReducer.customizeConsentFormData);
  const form = useForm<Fields>({});
  const held = useSyncExternalStore(form.values.subscribe, form.values.get);
  // None until this visit's load has succeeded. Till then nothing can be switched or saved.
  const fieldsData = Object.keys(held).length > 0 ? held : undefined;
  const saveOnServer = useSave(Actions.saveCustomizeConsentFormWatcher);
  const stored = useStored(form, {
    request: Actions.getCustomizeConsentFormWatcher,
    payload: {},
    valuesOf: ({ data }) => editableFieldsOf(data.elements),
    rules: { together: MOVING_TOGETHER },
  });

  const save = () =>
    stored.saveCurrent(() =>
      saveOnServer(saveBodyOf(form.read()), () => {
        form.noteSaved();
        stored.load();
      }),
    );

  return (
    <Screen scrolls load={stored.load} hasFailed={stored.hasFailed}>
      <Label color={Color.GREY} fontSize={size(14, 22)} style={styles.about}>
        Customise consent forms by using the toggle to turn on / off the fields wanted on the consent forms. Once turned
        off, the fields will be removed from the consent forms when sending and completing for clients.
      </Label>
      {settings.length > 0 && (
        <View style={styles.panel}>
          {settings.map((setting) => (
            <Row key={setting.name} setting={setting} fields={fieldsData} onChange={form.set} />
          ))}
          {fieldsData && (
            <FormButton click={save} mt={size(20, 32)}>
              SAVE
            </FormButton>
          )}
        </View>
      )}
    </Screen>
  );
}

type RowProps = { setting: FormSetting; fields?: Fields; onChange: (fields: Fields) => void };

function Row({ setting: { name, label }, fields, onChange }: RowProps) {
  const isShown = isOn(fields?.[isCount(name) ? toggleOf(name) : name]);
  const toggle = {
    label,
    value: isShown,
    disabled: !fields,
    onValueChange: (position: boolean) => fields && onChange(withSwitched(fields, name, position)),
  };
  if (!isCount(name)) return <Toggle {...toggle} style={styles.row} />;

  return (
    <View style={styles.row}>
      <Label aria-hidden color={Color.DARK_GREY} fontSize={size(15, 24)} style={styles.label}>
        {label}
      </Label>
      <InputText
        aria-label={`Number of ${label}`}
        keyboardType="number-pad"
        fontSize={size(14, 24)}
        textColor={isShown ? Color.PRIMARY : Color.LIGHT_GREY}
        editable={isShown}
        value={String(fields?.[name] ?? '')}
        onChangeText={(text) => onChange({ ...fields, [name]: text })}
        inputStyle={styles.count}
      />
      <Toggle {...toggle} hidesLabel />
    </View>
  );
}

const styles = StyleSheet.create({
  about: { padding: size(16, 40), lineHeight: size(20, 32) },
  panel: {
    flexGrow: 1,
    padding: size(16, 40),
    paddingTop: size(8, 20),
    borderTopLeftRadius: size(24, 36),
    borderTopRightRadius: size(24, 36),
    backgroundColor: Color.MODAL_BACK_COLOR,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(12, 24),
    minHeight: size(54, 80),
    borderBottomWidth: 1,
    borderColor: Color.DISABLE_COLOR,
  },
  label: { flex: 1 },
  count: { width: size(56, 84), paddingVertical: size(8, 12) },
});
