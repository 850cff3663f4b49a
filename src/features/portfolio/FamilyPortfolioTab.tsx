import { PlainTab } from '@/ui/plain';

export interface FamilyPortfolioTabProps {
  /** It loads at each focus while this is true. */
  isActive: boolean;
}

/** The user and each member of the family, and what they hold. */
export const FamilyPortfolioTab = (_: FamilyPortfolioTabProps) => <PlainTab title="Family portfolio" />;
