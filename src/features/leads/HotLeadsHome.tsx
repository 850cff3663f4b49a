import { PlainTab } from '@/ui/plain';

/** Where insurance is bought. */
export const HotLeadsHome = () => <PlainTab title="Insurance" />;
