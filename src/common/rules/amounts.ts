/** Whole rupees with the Indian commas. */
export const amountText = (amount: number) => String(Math.round(amount)).replace(/(\d)(?=(\d\d)+\d$)/g, '$1,');

/** "100,000": the western commas, which some receipts and balances have. Decimals stay as they came. */
export function westernAmount(amount: number | string | null | undefined) {
  const [whole = '', ...decimals] = String(amount ?? '')
    .replace(/,/g, '')
    .split('.');
  return [whole.replace(/\d(?=(\d{3})+$)/g, '$&,'), ...decimals].join('.');
}

/** "₹100,000"; an empty text for a payment without an amount. */
export const westernRupees = (amount: number | string | null | undefined) =>
  amount == null || amount === '' ? '' : `₹${westernAmount(amount)}`;
