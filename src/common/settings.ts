/** What the build decides. README.md lists each value and the environment variable that changes it. */
const env = process.env;

export const settings = {
  /** Scheme and host of the back-end, without a trailing slash. Empty in the browser build: the host that serves it. */
  backendHost: env.EXPO_PUBLIC_BACKEND_HOST ?? '',
  /** The host of the web pages whose links open the app. */
  linkHost: env.EXPO_PUBLIC_LINK_HOST ?? 'links.vantiro.example',
  androidStorePage: env.EXPO_PUBLIC_ANDROID_STORE_PAGE ?? 'https://play.vantiro.example/app',
  iosStorePage: env.EXPO_PUBLIC_IOS_STORE_PAGE ?? 'https://apps.vantiro.example/app',
  googleWebClientId: env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID ?? '',
  appVersion: '4.15',
  appVersionCode: '63',
} as const;
