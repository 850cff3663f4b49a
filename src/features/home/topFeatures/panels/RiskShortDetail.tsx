/** The badge on the risk tile. */
export const RiskShortDetail = (_props: { isSelected: boolean }) => null;
