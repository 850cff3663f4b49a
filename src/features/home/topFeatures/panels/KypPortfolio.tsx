export const KypPortfolio = () => null;
