export const Nivora = () => null;
