import { PlainTab } from '@/ui/plain';

/** The wellness pages. */
export const WelviaWebView = () => <PlainTab title="Wellness" />;
