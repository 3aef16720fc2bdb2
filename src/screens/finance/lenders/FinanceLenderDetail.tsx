/*
 * Presents a lender with its logo and description, the logos of other lenders, and buttons to send
 * a finance request or contact the lender. A single state value decides which sheet is open: the
 * explainer on arrival, later the request form or none. The page's loading is extended with a
 * refresh of the user's pay-later status. That status decides where the explainer leads and
 * whether a request may be started.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { FinanceRequestSheet } from '@/components/finance/FinanceRequestSheet';
import { HowPayl8rWorksModal } from '@/components/finance/HowPayl8rWorksModal';
import { onceApproved, payLaterStatusOf, PENDING, refreshPayLaterStatus } from '@/components/finance/payLaterStatus';
import { ProviderLogo, ProviderPage } from '@/components/providers';
import { FormButton, Label } from '@/components/ui';
import { Color, size } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, useDetail, useSave, useUser } from '@/store';

export function FinanceLenderDetail() {
  const user = useUser();
  const sendRequest = useSave(Actions.financeRequestWatcher);
  // Starts with the explainer, so it appears whenever the screen is mounted, whatever the user's
  // status.
  const [sheet, setSheet] = useState<'explainer' | 'request' | null>('explainer');
  const detail = useDetail({
    request: Actions.financeLenderFetchWatcher,
    // The server chooses the lender, whichever was tapped.
    payload: { elementId: 0 },
    // A reply without an element gives no record, so lender stays undefined and both buttons below
    // have no handler.
    recordOf: ({ data }) => data?.element && data,
  });
  const lender = detail.record?.element;
  const others = detail.record?.otherFinanceLenders ?? [];
  const mustRegister = payLaterStatusOf(user) === 'notSetUp';
  const closeSheet = () => setSheet(null);

  // Closing the explainer leads to the registration form while the user has nothing set up, and
  // back to the page otherwise.
  function closeExplainer() {
    closeSheet();
    if (mustRegister) openRoute(Routes.PAYL8R_FORM);
  }

  // Given to the page in place of the detail's own load, so that loading the lender and refreshing
  // the status happen together.
  function load() {
    detail.load();
    refreshPayLaterStatus();
  }

  const openRequest = () => setSheet('request');
  // The approval check applies to one lender identifier; for others the request sheet opens
  // directly. With no lender loaded the comparison is false too, but then the button isn't given
  // this function.
  const sendToClient = lender?.fl_identifier === 'payl8r' ? onceApproved(user, openRequest, PENDING) : openRequest;

  // The loader is held back while a sheet is open, which includes the first load behind the
  // explainer. The load key comes after the spread, otherwise the detail's own would win.
  return (
    <ProviderPage
      detail={{ ...detail, load }}
      showsLoader={!sheet}
      logo={lender?.logo_url}
      name={lender?.fl_name}
      description={lender?.fl_desc}
    >
      {others.length > 0 && (
        <>
          <Label align="center" color={Color.GREY} fontSize={size(14, 22)}>
            Other Buy now, pay later lenders we work with.
          </Label>
          <ScrollView horizontal contentContainerStyle={styles.others}>
            {others.map(({ logo_url }, index) => (
              <ProviderLogo key={index} uri={logo_url} resizeMode="contain" style={styles.logo} />
            ))}
          </ScrollView>
        </>
      )}
      <FormButton click={lender && sendToClient}>Send to Client</FormButton>
      <FormButton
        outlined
        click={lender && (() => openRoute(Routes.FINANCE_LENDER_CONTACT, { elementId: lender.fl_id }))}
      >
        Contact
      </FormButton>
      <HowPayl8rWorksModal
        visible={sheet === 'explainer'}
        buttonText={mustRegister ? 'Register' : 'OK'}
        onClose={closeExplainer}
      />
      <FinanceRequestSheet
        kind="direct"
        visible={sheet === 'request'}
        onClose={closeSheet}
        onSend={(request) => sendRequest(request, closeSheet)}
      />
    </ProviderPage>
  );
}

const styles = StyleSheet.create({
  others: { flexGrow: 1, justifyContent: 'center', gap: size(12, 20) },
  logo: { width: size(64, 100), height: size(64, 100), borderRadius: size(8, 12) },
});
