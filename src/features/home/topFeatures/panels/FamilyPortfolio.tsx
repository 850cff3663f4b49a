export const FamilyPortfolio = () => null;
