import type { CreditCardRecord } from '@/api/types/creditCards';

/** How many cards of each type there are, and how many of them insure their holder. */
export function cardCounts(cards: Partial<CreditCardRecord>[]) {
  const count = (type: string) => {
    const ofType = cards.filter(({ cardType }) => cardType === type);
    const insured = ofType.filter(({ insuranceAdded }) => insuranceAdded).length;
    return [ofType.length, insured, ofType.length - insured];
  };
  const [credit, creditInsured, creditBare] = count('Credit');
  const [debit, debitInsured, debitBare] = count('Debit');
  return {
    CC_added_count: credit,
    CC_with_insurance_count: creditInsured,
    CC_without_insurance_count: creditBare,
    DC_added_count: debit,
    DC_with_insurance_count: debitInsured,
    DC_without_insurance_count: debitBare,
  };
}
