const UNITS = [
  { size: 10_000_000, name: 'crore' },
  { size: 100_000, name: 'lakhs' },
  { size: 1_000, name: 'thousand' },
];

export function amountInWords(value: string | number | null | undefined) {
  const amount = Number(value);
  if (!amount) return '';
  const unit = UNITS.find(({ size }) => amount >= size);
  if (!unit) return String(amount);
  return `${(amount / unit.size).toFixed(amount % unit.size ? 2 : 0)} ${unit.name}`;
}
