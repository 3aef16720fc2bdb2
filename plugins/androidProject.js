// Changes the generated Android project where no setting of app.json does.
const { AndroidConfig, CodeGenerator, withAndroidManifest, withMainActivity } = require('expo/config-plugins');

// Each of these would restart the main activity, and with it throw away the open form.
const HANDLED_CHANGES = [
  'colorMode',
  'density',
  'fontScale',
  'fontWeightAdjustment',
  'layoutDirection',
  'locale',
  'navigation',
  'touchscreen',
];

const changeManifest = (config) =>
  withAndroidManifest(config, (mod) => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults).$;
    const handled = new Set([...activity['android:configChanges'].split('|'), ...HANDLED_CHANGES]);
    activity['android:configChanges'] = [...handled].join('|');

    // The app is English. On a phone set to Arabic it would be mirrored, and a sort code typed in backwards.
    AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults).$['android:supportsRtl'] = 'false';
    return mod;
  });

// The app's icon opens BrowserLauncherActivity, so that an open payment page stays. Android keeps only
// what the icon opens when the user leaves with the back key: it would end the main activity.
const stayOnBack = (config) =>
  withMainActivity(config, (mod) => {
    mod.modResults.contents = CodeGenerator.mergeContents({
      src: mod.modResults.contents,
      newSrc: '      if (moveTaskToBack(false)) return',
      tag: 'stay-on-back',
      anchor: /override fun invokeDefaultOnBackPressed/,
      offset: 1,
      comment: '      //',
    }).contents;
    return mod;
  });

module.exports = (config) => stayOnBack(changeManifest(config));
