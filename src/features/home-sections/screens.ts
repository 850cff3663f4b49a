export { WelviaWebView } from './WelviaWebView';
