import { Label, Screen } from '@/components/ui';
import { Color } from '@/constants';
import { Actions, dispatch, useUser } from '@/store';
import { Notice, NOTICE_SIZE } from './Notice';

const loadProfile = () => void dispatch(Actions.getProfileWatcher({ 'request-from': 'stripe-connect' }));

export function StripeConnectSetup() {
  const account = useUser()?.linked_account_details;
  const name = account?.settings?.dashboard?.display_name ?? '';
  const email = account?.email ? `(${account.email})` : '';

  return (
    <Screen load={loadProfile}>
      {!!account && (
        <Notice icon="verified">
          You have connected your stripe account{' '}
          <Label bolder color={Color.BLACK} fontSize={NOTICE_SIZE}>
            {`${name} ${email}`.trim()}
          </Label>{' '}
          in our system!
        </Notice>
      )}
    </Screen>
  );
}
