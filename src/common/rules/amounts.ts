/** Whole rupees with the Indian commas. */
export const amountText = (amount: number) => String(Math.round(amount)).replace(/(\d)(?=(\d\d)+\d$)/g, '$1,');
