import { PlainTab } from '@/features/home-sections/Plain';

/** Where insurance is bought. */
export const HotLeadsHome = () => <PlainTab title="Insurance" />;
