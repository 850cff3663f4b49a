// Used by app.json: what the native projects need besides. README.md lists the settings that it reads.
const { withAndroidManifest, withPlugins, withProjectBuildGradle } = require('expo/config-plugins');

/** Android tells an app only of those others that it names beforehand. */
const schemes = ['tel', 'mailto', 'whatsapp', 'geo', 'upi'];

const intent = (scheme) => ({
  action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
  data: [{ $: { 'android:scheme': scheme } }],
});

const withManifest = (config, backendHost) =>
  withAndroidManifest(config, (changed) => {
    const { manifest } = changed.modResults;
    manifest.queries ??= [{}];
    const [queries] = manifest.queries;
    queries.intent = [...(queries.intent ?? []), ...schemes.map(intent)];
    // Android keeps a release build from plain HTTP, unless the back-end itself is one of this machine.
    if (backendHost.startsWith('http:')) manifest.application[0].$['android:usesCleartextTraffic'] = 'true';
    return changed;
  });

/** Left alone, this package is compiled for an older Android than React Native's libraries may ask for. */
const withOtpVerify = (config) =>
  withProjectBuildGradle(config, (changed) => {
    changed.modResults.contents += '\next.OtpVerify_compileSdkVersion = ext.compileSdkVersion\n';
    return changed;
  });

/** The pages of this host open the app, once the host itself says that it belongs to it. */
const withLinkHost = ({ android, ios, ...config }, host) => ({
  ...config,
  android: {
    ...android,
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: [{ scheme: 'https', host, pathPrefix: '/deeplink' }],
      },
    ],
  },
  ios: { ...ios, associatedDomains: [`applinks:${host}`] },
});

/** Google's page comes back to the app by the client id, read backwards. */
const withGoogle = (config, clientId) =>
  withPlugins(config, [
    [
      '@react-native-google-signin/google-signin',
      { iosUrlScheme: `com.googleusercontent.apps.${clientId.replace('.apps.googleusercontent.com', '')}` },
    ],
  ]);

module.exports = (config) => {
  const {
    EXPO_PUBLIC_BACKEND_HOST: backendHost = '',
    EXPO_PUBLIC_LINK_HOST: linkHost,
    EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID: googleClientId,
  } = process.env;
  const linked = linkHost ? withLinkHost(config, linkHost) : config;
  const signed = googleClientId ? withGoogle(linked, googleClientId) : linked;
  return withOtpVerify(withManifest(signed, backendHost));
};
