// The colours of the coverage bar of an insurance category, by its coverage in per cent. None counts as 0.

export function getRiskActiveColor(coverage: number | null | undefined) {
  const score = coverage ?? 0;
  if (score >= 90) return 'rgba(14, 178, 110, 1)';
  if (score >= 75) return 'rgba(255, 207, 57, 1)';
  return 'rgba(241, 81, 57, 1)';
}

export function getRiskInActiveColor(coverage: number | null | undefined) {
  const score = coverage ?? 0;
  if (score >= 90) return 'rgba(228, 246, 239, 1)';
  if (score >= 75) return 'rgba(235, 246, 228, 1)';
  if (score >= 45) return 'rgba(246, 237, 228, 1)';
  return 'rgba(246, 228, 231, 1)';
}
