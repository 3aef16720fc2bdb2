import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormButton, Icon, InputText, Label, NoteBox, Ripple, Screen } from '@/components/ui';
import { Color, pennies, size } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { askYesOrNo, showAlert } from '@/services/alerts';
import { copyLink } from '@/services/copyLink';
import { Actions, dispatch, useMoney, useReloadAfterFailure, useSave, useUser } from '@/store';
import type { CommissionAnswer } from '@/store/merchant/types';

const ABOUT = [
  'Make money by referring friends, colleagues and students to the Nuvela shop.',
  'Every time someone you send the referral link to shops on Nuvela you receive 1% of the sale value. The person you referral only needs to click on the link once and you will always receive payment on what they buy!',
  'To start, copy and paste the referral link below to your contacts or list it on your social media / website for other practitioners to use.',
];

export function AffiliationLink() {
  const link = useUser()?.affiliation_link ?? '';
  const money = useMoney(' ');
  const [commission, setCommission] = useState<CommissionAnswer>();
  const total = commission?.amount ?? 0;
  const threshold = commission?.payoutThreshold ?? 0;
  const requestPayout = useSave(Actions.affiliationPayoutRequestWatcher);

  const load = () => dispatch(Actions.affilitionAmountWatcher({}, ({ data }) => setCommission(data)));

  useReloadAfterFailure(load);

  function askForPayout() {
    if (!commission) return load();
    if (pennies(total) > 0 && pennies(total) >= pennies(threshold)) {
      askYesOrNo('Confirm', 'Are you sure you want to request payout?', () =>
        requestPayout({}, ({ data }) => setCommission((old) => ({ ...old, amount: data?.amount }))),
      );
    } else {
      showAlert('Warning', `Commission amount has to be more than or equal to ${threshold} to request for a payout!`, [
        { text: 'Ok' },
      ]);
    }
  }

  return (
    <Screen scrolls load={load} style={styles.page}>
      <NoteBox>{ABOUT.join('\n\n')}</NoteBox>
      <InputText label="Affiliation Link" value={link} editable={false} multiline fontSize={size(14, 24)} />
      <FormButton click={() => void copyLink(link)}>COPY THE AFFILIATION LINK</FormButton>
      <View style={styles.tiles}>
        <View style={styles.tile}>
          <Label color={Color.GREY} fontSize={size(15, 24)}>
            Total
          </Label>
          <Label bolder fontSize={size(26, 42)}>
            {commission && money(total)}
          </Label>
        </View>
        <Ripple aria-label="REQUEST PAYOUT" onPress={askForPayout} style={[styles.tile, styles.payout]}>
          <Icon name="account-balance-wallet" size={size(28, 46)} />
          <Label bolder align="center" fontSize={size(15, 24)}>
            REQUEST PAYOUT
          </Label>
        </Ripple>
      </View>
      <FormButton outlined click={() => openRoute(Routes.AFFILIATION_ORDERS)}>
        Shop Orders Earnings
      </FormButton>
      <FormButton outlined click={() => openRoute(Routes.AFFILIATION_PRESCRIPTION_ORDERS)}>
        Prescription Earnings
      </FormButton>
    </Screen>
  );
}

const GAP = size(14, 24);

const styles = StyleSheet.create({
  page: { gap: GAP, paddingVertical: size(18, 40), paddingHorizontal: size(18, 70) },
  tiles: { flexDirection: 'row', gap: GAP },
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(4, 8),
    minHeight: size(96, 150),
    borderRadius: size(12, 18),
    backgroundColor: Color.MODAL_BACK_COLOR,
  },
  payout: { backgroundColor: Color.LIGHT_COLOR },
});
