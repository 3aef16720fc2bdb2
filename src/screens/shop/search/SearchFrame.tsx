import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, TextInput, View } from 'react-native';
import { covered, Icon, IconButton, useBack } from '@/components/ui';
import { useIsOnTop } from '@/navigation/hooks';
import { Color, size } from '@/constants';
import { goBack } from '@/navigation/openRoute';
import type { ShopSearchSuggestion } from '@/store/shop/types';
import { openResults, openSuggestion } from '../destinations';
import { Suggestions } from './Suggestions';
import type { SearchBox } from './useSearchBox';

type Props = {
  search: SearchBox;
  placeholder?: string;
  /** Stands before the field while nobody searches; a back arrow unless said otherwise. */
  button?: ReactNode;
  /** For a screen that shows some kinds of suggestion in its own place. */
  onPick?: (suggestion: ShopSearchSuggestion) => void;
  children: ReactNode;
};

const Arrow = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <IconButton
    name="arrow-back-ios-new"
    label={label}
    color={Color.PRIMARY_SHOP}
    size={size(24, 38)}
    onPress={onPress}
    style={styles.arrow}
  />
);

/** The search bar above a screen's content, and the suggestions that cover the content while it is used. */
export function SearchFrame({ search, placeholder = 'Search', button, onPick = openSuggestion, children }: Props) {
  const isOnTop = useIsOnTop();
  useBack(search.isOpen && isOnTop, search.close);

  return (
    <>
      <View style={styles.bar}>
        {/* Two buttons, not one: a press that takes the focus from the field must not go on to leave the screen. */}
        {search.isOpen && <Arrow label="Close search" onPress={search.close} />}
        {!search.isOpen && (button ?? <Arrow label="Back" onPress={goBack} />)}
        <View style={styles.field}>
          <Icon name="search" color={Color.GREY} size={size(22, 32)} />
          <TextInput
            aria-label={placeholder}
            placeholder={placeholder}
            placeholderTextColor={Color.GREY}
            returnKeyType="search"
            autoCorrect={false}
            value={search.text}
            onFocus={search.open}
            onChangeText={search.type}
            onSubmitEditing={() => openResults({ searchValue: search.text })}
            onBlur={() => search.suggestions.length === 0 && search.close()}
            style={styles.input}
          />
        </View>
      </View>
      <View style={styles.fill}>
        <View {...covered(search.isOpen)} style={styles.fill}>
          {children}
        </View>
        {search.isOpen && (
          <Suggestions
            search={search}
            onPick={(suggestion) => {
              Keyboard.dismiss();
              onPick(suggestion);
            }}
          />
        )}
      </View>
    </>
  );
}

const HEIGHT = size(44, 62);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(4, 10),
    padding: size(8, 16),
    paddingRight: size(14, 28),
  },
  arrow: { width: HEIGHT, height: HEIGHT },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(6, 10),
    paddingHorizontal: size(12, 20),
    borderRadius: HEIGHT / 2,
    backgroundColor: Color.INPUT_BG,
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: HEIGHT,
    padding: 0,
    color: Color.DARK_GREY,
    fontFamily: 'ProductSans-Regular',
    fontSize: size(15, 24),
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
});
