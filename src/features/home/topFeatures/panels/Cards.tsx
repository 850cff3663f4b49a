export const Cards = () => null;
