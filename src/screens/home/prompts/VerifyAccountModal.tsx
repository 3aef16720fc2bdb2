/*
 * Shows a sheet that offers the applications still open to the user as a list of boxes, of which
 * one is chosen. The list comes from `applicationsOpenTo`, the choice is kept as a route, and
 * "COMPLETE PROFILE" hands that route to the parent. "LATER" hands over nothing. Neither button
 * closes the sheet itself: the parent does so through `visible`.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CheckBox, Icon, Label, RoundButton, Sheet } from '@/components/ui';
import { Color, Fonts, size } from '@/constants';
import { Routes } from '@/navigation/Routes';
import { useUser } from '@/store';
import { type ApplicationRoute, applicationsOpenTo } from './applications';

/**
 * `VerifyAccountModal` passes both handlers on unchanged and keeps only `visible` for the sheet.
 */
type Answers = { onComplete: (route: ApplicationRoute) => void; onLater: () => void };

const TITLE = 'VERIFY YOUR ACCOUNT';

/**
 * The empty line in this template text is shown as the gap between the paragraphs, so indenting
 * the text would also show on screen.
 */
const BODY = `Nuvela are always looking to improve user & patient safety. We have been working within guidelines of the GPC , NMC and GMC as well as FCA licensing to provide you with the best free service for your business.

With this in mind we need you to complete the following information so that we can verify your account and purchase pharmaceutical products and offer finance to your clients correctly and safely.`;

/** Invites the user to apply for pharmacy purchasing and client finance. Only its two buttons close it. */
export const VerifyAccountModal = ({ visible, ...answers }: Answers & { visible: boolean }) => (
  <Sheet placement="center" label={TITLE} visible={visible}>
    <Invitation {...answers} />
  </Sheet>
);

function Invitation({ onComplete, onLater }: Answers) {
  const applications = applicationsOpenTo(useUser());
  // Starts at the first, suggested application: with all three on offer, that is the one for
  // finance and pharmacy together. The start value is read only on mount, so a list that changes
  // later does not move the choice. With an empty list there are no boxes, and the button leads to
  // the finance form. The boxes act as radio buttons, since pressing one replaces the route and
  // pressing it again changes nothing.
  const [redirectTo, setRedirectTo] = useState(applications.at(0)?.route ?? Routes.PAYL8R_FORM);

  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Icon name="info-outline" size={size(50, 70)} style={styles.icon} />
      <Label role="heading" align="center" fontFamily={Fonts.Bold} fontSize={size(18, 26)}>
        {TITLE}
      </Label>
      <Label color={Color.DARK_GREY} fontFamily={Fonts.Medium} style={styles.body}>
        {BODY}
      </Label>
      <View>
        {applications.map(({ label, route }) => (
          <CheckBox
            key={route}
            isChecked={route === redirectTo}
            onClick={() => setRedirectTo(route)}
            checkBoxColor={Color.PRIMARY}
            rightText={label}
            rightTextStyle={styles.option}
          />
        ))}
      </View>
      <RoundButton click={() => onComplete(redirectTo)} labelStyle={styles.buttonText}>
        COMPLETE PROFILE
      </RoundButton>
      <RoundButton click={onLater} labelStyle={styles.buttonText}>
        LATER
      </RoundButton>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: size(10, 16), padding: size(20, 36) },
  icon: { alignSelf: 'center' },
  body: { fontSize: size(14, 20), lineHeight: size(19, 28) },
  option: { fontFamily: Fonts.Regular, fontSize: size(13, 19), color: Color.DARK_GREY },
  buttonText: { fontSize: size(16, 22) },
});
