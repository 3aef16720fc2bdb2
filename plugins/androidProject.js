// Changes the generated Android project where no setting of app.json does.
const {
  AndroidConfig,
  CodeGenerator,
  withAndroidManifest,
  withAppBuildGradle,
  withGradleProperties,
  withMainActivity,
  withMainApplication,
} = require('expo/config-plugins');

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

// A web page may open the app by its address, and add what the notification library takes for a tapped notification.
const DROP_EXTRAS = `
  private fun dropExtrasOfLink(link: android.content.Intent?) {
    if (link?.data != null) link.replaceExtras(null as android.os.Bundle?)
  }

  override fun onNewIntent(intent: android.content.Intent) {
    dropExtrasOfLink(intent)
    super.onNewIntent(intent)
  }
`.slice(1);

const trustNoLink = (config) =>
  withMainActivity(config, (mod) => {
    const added = CodeGenerator.mergeContents({
      src: mod.modResults.contents,
      newSrc: DROP_EXTRAS,
      tag: 'drop-extras',
      anchor: /^class MainActivity/m,
      offset: 1,
      comment: '  //',
    }).contents;
    mod.modResults.contents = CodeGenerator.mergeContents({
      src: added,
      newSrc: '    dropExtrasOfLink(intent)',
      tag: 'trust-no-link',
      anchor: /super\.onCreate\(/,
      offset: 0,
      comment: '    //',
    }).contents;
    return mod;
  });

// When a connection breaks after a request has left, OkHttp would send it again by itself: a second order or booking,
// of which the app learns nothing. A body that can be written only once keeps it from that, and from nothing else.
const SEND_ONCE = `
    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory {
      com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder(this)
        .addInterceptor { chain ->
          val request = chain.request()
          val onlyOnce = request.body?.let { body ->
            object : okhttp3.RequestBody() {
              override fun contentType() = body.contentType()
              override fun contentLength() = body.contentLength()
              override fun writeTo(sink: okio.BufferedSink) = body.writeTo(sink)
              override fun isOneShot() = true
            }
          }
          chain.proceed(request.newBuilder().method(request.method, onlyOnce).build())
        }
        .build()
    }`.slice(1);

const sendOnce = (config) =>
  withMainApplication(config, (mod) => {
    mod.modResults.contents = CodeGenerator.mergeContents({
      src: mod.modResults.contents,
      newSrc: SEND_ONCE,
      tag: 'send-once',
      anchor: /^ *loadReactNative\(this\)/m,
      offset: 0,
      comment: '    //',
    }).contents;
    return mod;
  });

// The drawing and PDF pages come with source maps, which would make up 9 MB of the app.
const leaveOutSourceMaps = (config) =>
  withAppBuildGradle(config, (mod) => {
    mod.modResults.contents = mod.modResults.contents.replace("!*~'", "!*~:!*.map'");
    if (!mod.modResults.contents.includes('!*.map')) throw new Error('No list of ignored assets in build.gradle');
    return mod;
  });

// With the template's half a gigabyte for classes, the check of a release build can run out of memory.
const giveMemory = (config) =>
  withGradleProperties(config, (mod) => {
    const setting = mod.modResults.find(({ key }) => key === 'org.gradle.jvmargs');
    setting.value = '-Xmx2g -XX:MaxMetaspaceSize=1g';
    return mod;
  });

module.exports = (config) => giveMemory(leaveOutSourceMaps(sendOnce(trustNoLink(stayOnBack(changeManifest(config))))));
