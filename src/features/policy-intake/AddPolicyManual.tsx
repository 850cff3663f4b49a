import { PlainTab } from '@/ui/plain';

/** The hub where the ways to add a policy start. */
export const AddPolicyManual = () => <PlainTab title="Add policy" />;
