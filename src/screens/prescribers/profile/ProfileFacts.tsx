import { StyleSheet, View } from 'react-native';
import { Stars } from '@/components/reviews';
import { CircleImageView, DetailRow, Icon, type IconName, Label } from '@/components/ui';
import { Color, isOn, joined, size } from '@/constants';
import { openOutside } from '@/services/links';
import { useMoney } from '@/store';
import type { PrescriberProfileRecord } from '@/store/prescribers/types';

/** There is no profile until it has been loaded. */
type Props = { profile?: Partial<PrescriberProfileRecord> };

export function ProfileHead({ profile = {} }: Props) {
  const money = useMoney();
  const isPrescriber = isOn(profile.is_prescriber);
  return (
    <View style={styles.head}>
      <CircleImageView uri={profile.profile_image} size={size(110, 180)} bordered borderWidth={2} />
      <Label bolder align="center" color={Color.BLACK} fontSize={size(22, 34)} mt={4}>
        {joined(' ', profile.title_text, profile.full_name)}
      </Label>
      {isPrescriber && profile.prescription_fee != null && (
        <Label bolder fontSize={size(15, 24)}>{`Prescription Fee: ${money(profile.prescription_fee)}`}</Label>
      )}
      {!!profile.occupation_string && (
        <Label color={Color.GREY} fontSize={size(15, 24)}>
          {profile.occupation_string}
        </Label>
      )}
      {isPrescriber && <Stars rating={profile.average_review} starSize={size(22, 34)} />}
    </View>
  );
}

export function ProfileFacts({ profile = {} }: Props) {
  const { operating_address, country_code, pin_search_url, holiday_readable_date, ph_message } = profile;
  const isPrescriber = isOn(profile.is_prescriber);
  return (
    <View style={styles.facts}>
      <Label bolder role="heading" color={Color.BLACK} fontSize={size(18, 28)}>
        About
      </Label>
      <Label color={Color.DARK_GREY} style={styles.text}>
        {profile.bio}
      </Label>
      <Fact icon="work-outline" text={profile.business_name} />
      <Fact icon="person-outline" text={profile.registration_no} />
      {isPrescriber && !!operating_address && <Fact icon="place" text={operating_address} />}
      {!!country_code && <Fact icon="place" text={country_code.toUpperCase()} />}
      <View>
        {!!profile.id && !isPrescriber && <DetailRow label="Phone No:" value={profile.formatted_phone_no} />}
        {isPrescriber && !!pin_search_url && (
          <DetailRow
            label="Verify PIN:"
            value={profile.pin_search_text || pin_search_url}
            onPress={() => void openOutside(pin_search_url)}
          />
        )}
        {!!holiday_readable_date && <DetailRow label="Holiday:" value={holiday_readable_date} />}
        {!!ph_message && <DetailRow label="Holiday Message:" value={ph_message} />}
      </View>
    </View>
  );
}

const Fact = ({ icon, text }: { icon: IconName; text?: string | null }) => (
  <View style={styles.fact}>
    <Icon name={icon} size={size(20, 32)} />
    <Label color={Color.DARK_GREY} style={styles.text}>
      {text}
    </Label>
  </View>
);

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: size(5, 8) },
  facts: { gap: size(10, 16) },
  fact: { flexDirection: 'row', alignItems: 'center', gap: size(10, 16) },
  text: { flexShrink: 1, fontSize: size(15, 24), lineHeight: Math.round(size(21, 33)) },
});
