import type { Policy } from '@/api/types/policies';
import { PlainSheet } from '@/ui/plain';

export type KnowYourPolicySheetProps = { policy: Policy; onClose: () => void };

/** What a policy covers and what it does not. */
export const KnowYourPolicySheet = ({ onClose }: KnowYourPolicySheetProps) => (
  <PlainSheet title="Know your policy" onClose={onClose} />
);
