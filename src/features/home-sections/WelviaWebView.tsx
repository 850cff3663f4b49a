import { PlainTab } from './Plain';

/** The wellness pages. */
export const WelviaWebView = () => <PlainTab title="Wellness" />;
