import { Label, Screen } from '@/components/ui';
import { Actions, dispatch, useStore, useUser } from '@/store';
import type { AppGeneralData } from '@/store/home/types';

export function Home() {
  const user = useUser();
  const appStoreUrl = useStore((state) => state.generalReducer.appStoreUrl);
  const deviceType = useStore((state) => state.generalReducer.currentDeviceType);

  const keepGeneralData = ({ appData, googleApiKey, feedbackLink }: AppGeneralData) => {
    const { code, name, storeurl } = appData['app-versions'][deviceType] ?? {};
    const info = { version: code, versionName: name, appStoreUrl: storeurl, googleApiKey, feedbackLink };
    dispatch(Actions.updateApiAppVersionInfo(info));
  };

  const load = () => {
    if (!appStoreUrl) dispatch(Actions.appGeneralDataWatcher({}, ({ data }) => keepGeneralData(data)));
    if (!user) dispatch(Actions.getProfileWatcher({}));
  };

  return (
    <Screen load={load}>
      <Label>CONSENT FORMS</Label>
    </Screen>
  );
}
