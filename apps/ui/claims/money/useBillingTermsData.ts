import { ClaimType } from '@models/lib/claims';

import { formatLabel } from '@core/format';

import type { BillingTermsParams } from '../paths';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

export interface BillingTerm {
  description: string;
  name: string;
}

type Amounts = Omit<BillingTermsParams, 'claimTypeCode' | 'source'>;

/** Terms that are explained only where the claim has the amount, by their names in both languages. */
const CONDITIONAL = {
  coinsurance: ['Coinsurance', 'Coseguro'],
  copay: ['Copayment', 'Copago'],
  lastPricePaid: ['Last price paid', 'Último precio pagado'],
  spendingAccountPaid: ['Spending account paid', 'Cuenta de gastos pagada'],
} as const;

const without = (terms: readonly BillingTerm[], amounts: Amounts, keys: readonly (keyof Amounts)[]) =>
  terms.filter(
    ({ name }) => !keys.some((key) => amounts[key] === undefined && CONDITIONAL[key].some((n) => n === name)),
  );

interface BillingTermsTexts {
  medicalBillingTerms: readonly BillingTerm[];
  pharmacyBillingTerms: readonly BillingTerm[];
  whatYouPayBillingTerms: readonly BillingTerm[];
}

export function selectBillingTerms(texts: BillingTermsTexts, claimTypeCode: string | undefined, amounts: Amounts) {
  return claimTypeCode === ClaimType.Pharmacy
    ? without(texts.pharmacyBillingTerms, amounts, ['spendingAccountPaid', 'lastPricePaid', 'coinsurance', 'copay'])
    : without([...texts.medicalBillingTerms, ...texts.whatYouPayBillingTerms], amounts, ['spendingAccountPaid']);
}

export function useBillingTermsData(claimTypeCode: string | undefined, amounts: Amounts) {
  const { brand, genericClaimTitle, title, ...texts } = useClaimsMicroappContext('billingTermsData').content;
  const titles: Partial<Record<string, string>> = title;
  const billingTerms = selectBillingTerms(texts, claimTypeCode, amounts).map(({ description, name }) => ({
    description: formatLabel(description, { brand }),
    name,
  }));
  return { billingTerms, title: titles[claimTypeCode ?? ''] ?? genericClaimTitle };
}
