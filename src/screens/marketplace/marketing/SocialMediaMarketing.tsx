import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Rect } from 'react-native-svg';
import { FormButton, Icon, Label, Photo, Ripple, Screen } from '@/components/ui';
import { Color, CommonStyle, size, TOUCH_TARGET } from '@/constants';
import { MarketingPartner } from '@/constants/config';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { openOutside } from '@/services/links';
import { INTRODUCTION, PACKAGES, SERVICES, STRAPLINE } from './copy';

export const SocialMediaMarketing = () => (
  <Screen scrolls style={styles.page}>
    <View style={styles.row}>
      <View style={styles.column}>
        <Label role="heading" bolder color={Color.BLACK} fontSize={size(28, 46)}>
          {MarketingPartner.NAME}
        </Label>
        <Label color={Color.GREY} fontSize={size(12, 20)} mb={size(8, 14)}>
          {STRAPLINE}
        </Label>
        <Pill title="About us" />
      </View>
      <Portrait />
    </View>
    <Label {...TEXT}>{INTRODUCTION}</Label>

    <Label role="heading" bolder fontSize={size(18, 28)}>
      What we offer
    </Label>
    <View style={styles.row}>
      {SERVICES.map((column) => (
        <View key={column[0]} style={styles.column}>
          {column.map((service) => (
            <Label key={service} {...TEXT} fontSize={size(13, 22)}>{`- ${service}`}</Label>
          ))}
        </View>
      ))}
    </View>

    <Pill title="Our packages" />
    {Object.entries(PACKAGES).map(([title, text]) => (
      <View key={title}>
        <Label bolder color={Color.BLACK} fontSize={TEXT.fontSize} mb={4}>
          {title}
        </Label>
        <Label {...TEXT}>{text}</Label>
      </View>
    ))}

    <View style={styles.book}>
      <FormButton click={() => openRoute(Routes.SOCIAL_MEDIA_CONTACT)}>BOOK A FREE CALL</FormButton>
      <View style={[CommonStyle.contentCenter, styles.phone]}>
        <Icon name="call" size={size(20, 30)} />
      </View>
    </View>
    <Ripple role="link" onPress={() => void openOutside(MarketingPartner.PAGE)} style={styles.link}>
      <Svg
        width={size(24, 36)}
        height={size(24, 36)}
        viewBox="0 0 24 24"
        fill="none"
        stroke={Color.PRIMARY}
        strokeWidth={2}
      >
        <Rect x={2} y={2} width={20} height={20} rx={6} />
        <Circle cx={12} cy={12} r={4.5} />
        <Circle cx={17.5} cy={6.5} r={0.5} />
      </Svg>
      <Label bolder fontSize={TEXT.fontSize}>
        {MarketingPartner.HANDLE}
      </Label>
    </Ripple>
  </Screen>
);

const Pill = ({ title }: { title: string }) => (
  <Label role="heading" bolder color={Color.WHITE} fontSize={size(14, 22)} style={styles.pill}>
    {title}
  </Label>
);

const Portrait = () => (
  <View style={[CommonStyle.contentCenter, styles.portrait]}>
    {MarketingPartner.PORTRAIT ? (
      <Photo source={{ uri: MarketingPartner.PORTRAIT }} style={StyleSheet.absoluteFill} />
    ) : (
      <Icon name="support-agent" size={size(84, 140)} />
    )}
  </View>
);

const TEXT = { color: Color.DARK_GREY, fontSize: size(15, 24) };
const PORTRAIT_WIDTH = size(130, 220);
const PHONE = size(36, 54);

const styles = StyleSheet.create({
  page: { gap: size(16, 28), padding: size(22, 48) },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: size(10, 24) },
  column: { flex: 1, gap: size(6, 10) },
  pill: {
    alignSelf: 'flex-start',
    paddingVertical: size(7, 12),
    paddingHorizontal: size(18, 30),
    borderRadius: size(18, 30),
    backgroundColor: Color.PRIMARY,
  },
  portrait: {
    width: PORTRAIT_WIDTH,
    height: size(160, 260),
    overflow: 'hidden',
    borderTopLeftRadius: PORTRAIT_WIDTH / 2,
    borderTopRightRadius: PORTRAIT_WIDTH / 2,
    backgroundColor: Color.LIGHT_COLOR,
  },
  book: { marginTop: size(12, 20) },
  phone: {
    position: 'absolute',
    top: -PHONE / 2,
    right: -PHONE / 4,
    width: PHONE,
    height: PHONE,
    borderRadius: PHONE / 2,
    borderWidth: 2,
    borderColor: Color.PRIMARY,
    backgroundColor: Color.WHITE,
    pointerEvents: 'none',
  },
  link: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, minHeight: TOUCH_TARGET },
});
