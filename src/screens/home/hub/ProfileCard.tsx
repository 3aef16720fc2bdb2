/*
 * Draws a user's card: the picture, the company name above the user name, and one icon button at
 * the end of the row. The record comes in as a prop and may be null. The card then keeps its
 * picture slot and its button, and a missing or empty name leaves out its line.
 */
import { StyleSheet, View } from 'react-native';
import { CircleImageView, IconButton, Label } from '@/components/ui';
import { Color, size } from '@/constants';
import { settingsButton } from '@/navigation/headers';
import type { UserRecord } from '@/store/accounts/types';
import { CARD_RADIUS } from './look';

export function ProfileCard({ user }: { user: UserRecord | null }) {
  // Icon, label and handler come from the navigation headers' shared object, so a change there
  // also changes this button.
  const { icon, label, onPress } = settingsButton;
  return (
    <View style={styles.card}>
      <CircleImageView size={size(50, 70)} uri={user?.usr_profile_img} />
      <View style={styles.names}>
        {!!user?.usr_company_name && (
          <Label bolder singleLine color={Color.WHITE} fontSize={size(16, 24)}>
            {user.usr_company_name}
          </Label>
        )}
        {!!user?.usr_name && (
          <Label singleLine color={Color.WHITE} fontSize={size(14, 20)}>
            {user.usr_name}
          </Label>
        )}
      </View>
      <IconButton name={icon} label={label} color={Color.WHITE} size={size(25, 40)} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(12, 18),
    padding: size(12, 18),
    paddingRight: size(6, 18),
    borderRadius: CARD_RADIUS,
    backgroundColor: Color.PRIMARY_SHOP,
  },
  names: { flex: 1, gap: 2 },
});
