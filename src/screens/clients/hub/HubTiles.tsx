/*
 * Draws the hub's entry tiles from one table, each as a button to its route and as a step of a
 * guided tour. The user's role filters the table before it is rendered, so buttons and tour steps
 * always match.
 */
import { StyleSheet } from 'react-native';
import { Icon, Label, Ripple, TourContainer, TourStep } from '@/components/ui';
import { Color, size } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { useUser } from '@/store';
import { isPartner } from '@/store/accounts/user';

/**
 * `as const` keeps the routes and icon names as literal types instead of plain strings. The
 * position in the table sets both the place in the row and the order in the tour, while `step`
 * serves as key and name and must differ between tiles.
 */
const TILES = [
  {
    label: 'CREATE CONSENT FORM',
    icon: 'note-add',
    route: Routes.ADD_CONSENT_FORM_FULL,
    step: 'hello',
    text: 'Here you will be able to create new client consent forms that will automatically be saved once complete. You can either use the step-by-step option or use select ‘see all steps’ allowing the whole consent form to be viewable from the one page',
  },
  {
    label: 'DEPOSITS',
    icon: 'payments',
    route: Routes.DEPOSIT,
    step: 'hello2',
    text: 'Here you can request a client deposit, as well and view deposit information such as what’s unpaid and what’s left to be paid. Full breakdown and receipts can also be found',
  },
  {
    label: 'FORWARD CONSENT FORM',
    icon: 'forward-to-inbox',
    route: Routes.CLIENT_CONSENT_FORM,
    step: 'hello3',
    text: 'Here you can forward consent forms directly to your clients, please note the email will come from Nuvela Consent, make sure clients look for this and check junk/spam in case fallen into there. If so, mark as ‘safe’ to allow email to go direct to inbox',
  },
] as const;

export function HubTiles() {
  // Partners get no deposit tile. The order is counted after the filter, so it has no gap: for
  // them `hello` is step 1 and `hello3` is step 2, for others `hello3` is step 3.
  const hasDeposits = !isPartner(useUser());
  return (
    <TourContainer runsOnceAs="ConsentForms" style={styles.row}>
      {TILES.filter(({ route }) => hasDeposits || route !== Routes.DEPOSIT).map(
        ({ label, icon, route, step, text }, index) => (
          <TourStep key={step} name={step} order={index + 1} text={text} style={styles.cell}>
            <Ripple onPress={() => openRoute(route)} style={styles.tile}>
              <Icon name={icon} size={size(34, 60)} />
              <Label bolder align="center" fontSize={size(12, 18)}>
                {label}
              </Label>
            </Ripple>
          </TourStep>
        ),
      )}
    </TourContainer>
  );
}

/**
 * The cells share the width equally with `flex: 1`, whether there are two or three. `flexGrow` on
 * the tile lets it fill its cell, so a label that wraps to more lines does not leave its
 * neighbours with shorter backgrounds.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: size(10, 18), padding: size(12, 20) },
  cell: { flex: 1 },
  tile: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(6, 10),
    paddingVertical: size(12, 22),
    paddingHorizontal: size(6, 10),
    borderRadius: size(12, 18),
    backgroundColor: Color.WHITE_GREY,
  },
});
