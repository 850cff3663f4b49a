export const SelfPortfolio = () => null;
