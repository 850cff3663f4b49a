const withoutSlash = (address: string) => address.replace(/\/+$/, '');

const backendHost = withoutSlash(process.env.EXPO_PUBLIC_BACKEND_HOST ?? '');

/**
 * The settings of the build, which README.md lists. The bundler fills a variable in only where its whole name
 * stands, as `process.env.NAME`.
 */
export const settings = {
  /** Scheme and host of the back-end. Empty in the browser build: the host that serves it. */
  backendHost,
  /** The part of a public picture's address before "/vantiro_app/…". */
  pictureStore: withoutSlash(process.env.EXPO_PUBLIC_PICTURE_STORE ?? `${backendHost}/files`),
  /** The host of the page on which the user pays. */
  gatewayHost: withoutSlash(process.env.EXPO_PUBLIC_GATEWAY_HOST ?? backendHost),
  /** The host of the web pages whose links open the app. */
  linkHost: process.env.EXPO_PUBLIC_LINK_HOST ?? 'links.vantiro.example',
  androidStorePage: process.env.EXPO_PUBLIC_ANDROID_STORE_PAGE ?? 'https://play.vantiro.example/app',
  iosStorePage: process.env.EXPO_PUBLIC_IOS_STORE_PAGE ?? 'https://apps.vantiro.example/app',
  /** The map that places are shown on. */
  mapsPage: process.env.EXPO_PUBLIC_MAPS_PAGE ?? 'https://www.google.com',
  /** The credit bureau's page for complaints about its reports. */
  bureauPage: process.env.EXPO_PUBLIC_BUREAU_PAGE ?? 'https://bureau.vantiro.example/consumers',
  /** The address to which users forward mails with policies. */
  forwardingAddress: process.env.EXPO_PUBLIC_FORWARDING_ADDRESS ?? 'policies@vantiro.example',
  /** For the insurers that have no mail address of their own. Empty: none is offered. */
  helpDeskAddress: process.env.EXPO_PUBLIC_HELP_DESK_ADDRESS ?? '',
  /** Google's rules for apps that read mails. */
  googleDataPolicyPage:
    process.env.EXPO_PUBLIC_GOOGLE_DATA_POLICY_PAGE ??
    'https://developers.google.com/terms/api-services-user-data-policy',
  /** The company's registration with the regulator, as a line of text. */
  registrationLine:
    process.env.EXPO_PUBLIC_REGISTRATION_LINE ?? 'Vantiro Insurance Broking · IRDAI registration no. 000 (example)',
  googleWebClientId: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID ?? '',
  googleIosClientId: process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID ?? '',
  attributionKey: process.env.EXPO_PUBLIC_ATTRIBUTION_KEY ?? '',
  iosAppId: process.env.EXPO_PUBLIC_IOS_APP_ID ?? '',
  appVersion: '4.15',
  appVersionCode: '63',
} as const;

/** Stands for a biller, a category or a due bill without an icon of its own. */
export const DEFAULT_BILLER_ICON_URL = `${settings.pictureStore}/vantiro_app/dummy/insurance.svg`;
