import type { PaymentOrder } from '@/api/types/payments';
import { mark } from '@/assets/app/mark';
import { settings } from '@/common/settings';
import { platformName } from '@/platform/platformName';

const sdk = `${settings.gatewayHost}/jssdk/v1/dist`;

/** The gateway's script needs it on iOS. */
const helper =
  '<script src="https://code.jquery.com/jquery-3.7.1.min.js" integrity="sha256-/JqT3SQfawRcv/BIHPThkBvs0OEvtFFmqPF/lYI/Cxo=" crossorigin="anonymous"></script>';

const logo = `data:image/svg+xml;base64,${btoa(mark('#1E56FF').replace(/^[^<]*/, ''))}`;

/** The page that draws the gateway's checkout, once `initiateSdk` is called with an order. */
export const getTemplate = () => `<!DOCTYPE html>
<html dir="ltr" lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0, minimum-scale=1.0, maximum-scale=5.0">
<title>Vantiro</title>
<script type="module" crossorigin src="${sdk}/billdesksdk/billdesksdk.esm.js"></script>
<script nomodule src="${sdk}/billdesksdk.js"></script>
${platformName() === 'ios' ? helper : ''}
<link rel="stylesheet" href="${sdk}/billdesksdk/billdesksdk.css">
</head>
<body>
<div id="root">loading...</div>
<script>
function post(type, data) {
  window.ReactNativeWebView.postMessage(JSON.stringify({ type: type, data: data }));
}
function responseHandler(result) {
  post('close', result);
}
function initiateSdk(config) {
  if (!config || typeof window.loadBillDeskSdk !== 'function') return post('errorInConfig');
  config.responseHandler = responseHandler;
  config.merchantLogo = ${JSON.stringify(logo)};
  window.loadBillDeskSdk(config);
}
</script>
</body>
</html>`;

/** Runs after every page load, also on the pages of the banks. */
export const startScript = `window.ReactNativeWebView.postMessage('{"type":"sendConfig"}')`;

/** Hands the order to the page. */
export function orderScript({
  merchantId,
  bdOrderId,
  authToken,
  retryCount,
}: NonNullable<PaymentOrder['paymentResponse']>) {
  const flowConfig = {
    merchantId: String(merchantId),
    bdOrderId: String(bdOrderId),
    authToken: String(authToken),
    childWindow: false,
    retryCount: String(retryCount || 0),
    prefs: {},
  };
  return `window.initiateSdk(${JSON.stringify({ flowConfig, merchantLogo: '', flowType: 'payments' })})`;
}

/** Reads a message of the page. Any other text gives an empty record. */
export function readMessage(text: string): { type?: string; data?: { status?: unknown } | null } {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}
