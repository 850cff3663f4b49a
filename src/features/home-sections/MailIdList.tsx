import { PlainSection } from '@/ui/plain';

/** The Gmail accounts whose access ends. The sheet around it is the home's. */
export const MailIdList = () => <PlainSection title="Re-verify your Gmail accounts" />;
