import { PlainTab } from '@/features/home-sections/Plain';

/** The hub where the ways to add a policy start. */
export const AddPolicyManual = () => <PlainTab title="Add policy" />;
