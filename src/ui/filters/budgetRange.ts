/** A range of whole dollars of which one end may be open. */
export function budgetRange(budgetMin?: string | null, budgetMax?: string | null) {
  const from = budgetMin ? `$${budgetMin}` : 'Min';
  const to = budgetMax ? `$${budgetMax}` : 'Max';
  return `${from} - ${to}`;
}
