/*
 * Shows a full sheet that tells the user of a newer version, with a picture, two lines of text and
 * two buttons. The picture and "App Update" both open the store address kept in the app's state,
 * while "Close" and the sheet itself report to `onClose`. The component holds no state of its own:
 * opening the store leaves the sheet up until the parent changes `visible`. Inside
 * `UpdatePicture`, `size` is the prop and hides the imported helper of that name.
 */
import { Pressable, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { Label, RoundButton, Sheet } from '@/components/ui';
import { Color, size } from '@/constants';
import { openOutside } from '@/services/links';
import { useStore } from '@/store';

/**
 * `title` is both the heading and the sheet's label for screen readers. `style` goes to the sheet,
 * not to the page within it.
 */
type Props = { title: string; visible: boolean; onClose: () => void; style?: StyleProp<ViewStyle> };

/** Sends the user to the store for a newer version. */
export function AppUpdateModal({ title, visible, onClose, style }: Props) {
  const appStoreUrl = useStore((state) => state.generalReducer.appStoreUrl);
  // `void` drops the result of `openOutside`, so the press handlers return nothing.
  const openStore = () => void openOutside(appStoreUrl);

  return (
    <Sheet placement="full" label={title} visible={visible} onClose={onClose} style={style}>
      <ScrollView contentContainerStyle={styles.page}>
        <Label role="heading" align="center" fontFamily="ProductSans-Bold" fontSize={size(19, 30)}>
          {title}
        </Label>
        <Pressable role="link" aria-label="Open the store" onPress={openStore}>
          <UpdatePicture size={size(230, 380)} />
        </Pressable>
        <View style={styles.texts}>
          <Label align="center" color={Color.DARK_GREY} fontSize={size(17, 26)}>
            We have rolled out some cool features on the app and fixed some bugs!
          </Label>
          <Label align="center" color={Color.GREY_TEXT} fontSize={size(15, 22)}>
            Update your nuvela app to have the latest version.
          </Label>
        </View>
        <View style={styles.buttons}>
          <RoundButton click={openStore} style={styles.button} labelStyle={styles.buttonText}>
            App Update
          </RoundButton>
          <RoundButton
            click={onClose}
            backgroundColor={Color.WHITE}
            textColor={Color.PRIMARY}
            style={styles.button}
            labelStyle={styles.buttonText}
          >
            Close
          </RoundButton>
        </View>
      </ScrollView>
    </Sheet>
  );
}

/** A phone that takes a download. */
const UpdatePicture = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 200 200" fill="none" strokeLinecap="round" strokeLinejoin="round">
    <Circle cx={100} cy={100} r={96} fill={Color.LIGHT_COLOR} />
    <Rect x={62} y={34} width={76} height={132} rx={14} fill={Color.WHITE} stroke={Color.PRIMARY} strokeWidth={5} />
    <Path d="M90 47h20M88 153h24" stroke={Color.PRIMARY} strokeWidth={4} />
    <Circle cx={100} cy={100} r={25} fill={Color.PRIMARY} />
    <Path d="M100 87v25m-10-10 10 10 10-10" stroke={Color.WHITE} strokeWidth={5} />
    <Path d="M160 62v16m-8-8h16M38 118v12m-6-6h12" stroke={Color.PRIMARY_LIGHT} strokeWidth={4} />
  </Svg>
);

/**
 * With `flexGrow` the page fills the scroll view and centres when it is short, yet can still grow
 * past it and scroll. Texts and buttons share one `maxWidth` so that their edges line up, and
 * `flex: 1` gives both buttons the same width.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: size(28, 44), padding: 24 },
  texts: { maxWidth: size(340, 560), gap: size(10, 16) },
  buttons: { flexDirection: 'row', width: '100%', maxWidth: size(340, 560), gap: size(12, 20) },
  button: { flex: 1 },
  buttonText: { fontSize: size(16, 24) },
});
