import { StyleSheet, View } from 'react-native';
import { Icon, type IconName, InputText, Label, NoteBox, Ripple } from '@/components/ui';
import { Color, isOn, size } from '@/constants';
import { showAlert } from '@/services/alerts';
import { copyLink } from '@/services/copyLink';
import { useUser } from '@/store';
import { Hint, InfoButton } from '../Hint';
import { ModalPage } from '../ModalPage';

type Props = { link: string; onEmail: () => void; onText: () => void; onClose: () => void };

const TIP =
  'Tip: Make sure you have added your clinic availability and opening times before sharing your calendar with clients.';
const TOUR =
  'Your clients can make booking from this link, however it will not work unless you have linked your stripe with Nuvela!';

export function LinkView({ link, onEmail, onText, onClose }: Props) {
  const user = useUser();
  return (
    <ModalPage title="Calendar link" onClose={onClose}>
      {!isOn(user?.linked_stripe_account) && (
        <Label bolder color={Color.RED} fontSize={size(14, 22)}>
          You have not connected your stripe so your clients will not be able to create bookings!
        </Label>
      )}
      <NoteBox isWarning>{TIP}</NoteBox>
      <Hint fills label="About the link" text={TOUR} runsOnceAs="ShareLink">
        <InputText multiline selectTextOnFocus label="Link" value={link} editable={false} fontSize={size(14, 24)} />
      </Hint>
      <View style={styles.ways}>
        <Way icon="content-copy" caption="Copy link" info="Copy the link above." onPress={() => copyLink(link)} />
        <Way icon="email" caption="Email link" info="Share link to clients via email." onPress={onEmail} />
        <Way icon="sms" caption="Text link" info="Share link to clients via text." onPress={onText} />
      </View>
    </ModalPage>
  );
}

type WayProps = { icon: IconName; caption: string; info: string; onPress: () => void };

const Way = ({ icon, caption, info, onPress }: WayProps) => (
  <View style={styles.way}>
    <Ripple onPress={onPress} style={styles.button}>
      <Icon name={icon} size={size(28, 42)} />
      <Label bolder fontSize={size(14, 22)}>
        {caption}
      </Label>
    </Ripple>
    <InfoButton label={`About ${caption}`} onPress={() => showAlert('Info', info)} />
  </View>
);

const styles = StyleSheet.create({
  ways: { flexDirection: 'row', gap: size(10, 20) },
  way: { flex: 1 },
  button: {
    alignItems: 'center',
    gap: size(6, 10),
    paddingVertical: size(16, 26),
    borderRadius: 12,
    backgroundColor: Color.MODAL_BACK_COLOR,
  },
});
