type Amounts<Key extends string> = Partial<Record<Key, number | null>>;

/** Adds up the amounts of a claim's services. An amount that is zero or missing everywhere is left out. */
export function getFinancialSummary<Key extends string>(claim: {
  servicesRendered?: readonly { financialSummary?: Amounts<Key> }[];
}): Partial<Record<Key, number>> | undefined {
  if (!claim.servicesRendered) return undefined;

  const totals: Partial<Record<Key, number>> = {};
  for (const { financialSummary } of claim.servicesRendered) {
    if (!financialSummary) continue;
    for (const key in financialSummary) {
      const amount = financialSummary[key];
      // Rounded to cents, or 0.1 and 0.2 would not make 0.3.
      if (amount) totals[key] = Math.round(((totals[key] ?? 0) + amount) * 100) / 100;
    }
  }
  return totals;
}
