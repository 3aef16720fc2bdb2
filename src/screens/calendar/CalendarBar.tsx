import { useState } from 'react';
import { Keyboard, StyleSheet, TextInput, View } from 'react-native';
import { IconButton } from '@/components/ui';
import { Color, size } from '@/constants';
import { goBack as leave } from '@/navigation/openRoute';

type Props = { onType: (text: string) => void; onSearch: () => void; onLink: () => void };

/** Stands in for the header. Typing searches nothing until it is submitted, or the field is emptied. */
export function CalendarBar({ onType, onSearch, onLink }: Props) {
  const [text, setText] = useState('');

  function type(typed: string) {
    setText(typed);
    onType(typed);
    if (text && !typed) onSearch();
  }

  const submit = () => text && onSearch();

  function goBack() {
    if (!text) return leave();
    Keyboard.dismiss();
    type('');
  }

  return (
    <View style={styles.bar}>
      <IconButton name="arrow-back-ios-new" label="Back" size={size(22, 36)} onPress={goBack} />
      <View style={styles.pill}>
        <TextInput
          aria-label="Search"
          placeholder="Search"
          placeholderTextColor={Color.GREY}
          returnKeyType="search"
          autoCorrect={false}
          value={text}
          onChangeText={type}
          onSubmitEditing={submit}
          style={styles.input}
        />
        <IconButton name="search" label="Start search" size={size(24, 34)} onPress={submit} />
      </View>
      <IconButton name="link" label="Calendar link" size={size(28, 42)} onPress={onLink} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: size(4, 16), padding: size(6, 16) },
  pill: {
    flex: 1,
    flexDirection: 'row',
    height: size(46, 60),
    paddingRight: size(4, 12),
    borderRadius: 40,
    backgroundColor: Color.INPUT_BG,
  },
  input: {
    flex: 1,
    minWidth: 0,
    paddingLeft: size(18, 26),
    color: Color.DARK_GREY,
    fontFamily: 'ProductSans-Regular',
    fontSize: size(16, 24),
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
});
