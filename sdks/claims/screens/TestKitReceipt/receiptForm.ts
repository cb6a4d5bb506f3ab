/*
 * Converts a claim draft into the texts that the receipt form edits, validates them, and writes
 * them back into the draft. `toReceiptValues` and `withReceipt` are each other's counterpart: what
 * one splits or formats, the other joins or parses. Between them stands the schema, which also
 * gives the form its value type.
 */
import { z } from 'zod';

import { formatDate, parseFormDate } from '@core/format';

import { isValidCurrency } from '../../components/Form/rules';
import type { ClaimsContent } from '../../content';
import type { ClaimDraft } from '../../services/types';

export const OTHER_BRAND = 'Other';

/** Product names, which are the same in every language. */
export const TEST_BRANDS = ['Brightline Rapid', 'ClearSwab', 'HomeCheck Antigen', 'Nimbus Self-Test', 'QuickRead Duo'];

export function getCOVIDReceiptValidationSchema({ onlineClaimsSubmissionCovidReceipt }: ClaimsContent) {
  const errors = onlineClaimsSubmissionCovidReceipt.errorMessages;
  const text = z.string().trim();
  // The text is needed only for the other brand. Since it is trimmed first, a single space counts
  // as empty. The path puts the error on the text field rather than on the whole row.
  const brand = z
    .object({ covidVaccineBrand: text.min(1, errors.testBrandNames), otherBrand: text })
    .refine(({ covidVaccineBrand, otherBrand }) => covidVaccineBrand !== OTHER_BRAND || otherBrand !== '', {
      message: errors.otherBrand,
      path: ['otherBrand'],
    });
  // Patterns ending in `*` let a blank through, so the number of tests and the receipt number are
  // optional; `#12-3` passes but `A12` does not. Sales tax may also be zero or blank, which the
  // purchase amount may not. The written return type on the attestation check keeps TypeScript
  // from reading it as a type guard that narrows the value to true.
  return z.object({
    isAttested: z.boolean().refine((isChecked): boolean => isChecked, errors.attestation),
    numberOfTests: text.regex(/^\d*$/, errors.onlyNumbersError),
    purchaseAmount: text.refine((amount) => isValidCurrency(amount), errors.invalidCurrencyError),
    purchaseDate: text.min(1, errors.purchaseDate),
    receiptNumber: text.regex(/^[0-9#-]*$/, errors.onlyNumbersError),
    salesTax: text.refine((amount) => isValidCurrency(amount, true), errors.invalidCurrencyError),
    storeName: text,
    testBrands: z.array(brand),
  });
}

export type ReceiptValues = z.input<ReturnType<typeof getCOVIDReceiptValidationSchema>>;

export const NO_BRAND = { covidVaccineBrand: '', otherBrand: '' };

/**
 * Numbers get two decimals, so 10.5 becomes `10.50`; a missing amount becomes an empty text.
 */
const toAmountText = (amount: number | string = '') => (typeof amount === 'number' ? amount.toFixed(2) : amount);
/**
 * The text `0` is not empty and gives 0, so a tax of zero stays distinct from none.
 */
const toNumber = (text: string) => (text ? Number(text) : undefined);

/** `dateOfService` is the ISO date that the member gave, for a receipt whose date could not be read. */
export function toReceiptValues(draft: ClaimDraft, dateOfService?: string): ReceiptValues {
  // A brand that is not listed is kept as free text: `Swiftcheck` becomes the other brand with
  // that name.
  const brands = (draft.covidVaccineBrands ?? []).map((name) =>
    TEST_BRANDS.includes(name)
      ? { ...NO_BRAND, covidVaccineBrand: name }
      : { covidVaccineBrand: OTHER_BRAND, otherBrand: name },
  );
  // A date in the draft takes precedence over the one the member gave.
  const purchaseDate = draft.dateOfService ?? dateOfService;
  return {
    isAttested: false,
    numberOfTests: String(draft.covidNumberOfTests ?? ''),
    purchaseAmount: toAmountText(draft.covidPurchaseAmount),
    purchaseDate: purchaseDate ? formatDate(purchaseDate) : '',
    receiptNumber: draft.covidReceiptNumber ?? '',
    salesTax: toAmountText(draft.covidSalesTaxAmount),
    storeName: draft.covidVaccineStoreName ?? '',
    testBrands: brands.length > 0 ? brands : [NO_BRAND],
  };
}

export function withReceipt(draft: ClaimDraft, values: ReceiptValues): ClaimDraft {
  // The draft is spread first, so its other values stay and a field that was cleared replaces the
  // old value with undefined. The total is rounded to cents because sums of decimals can be
  // inexact: 0.1 + 0.2 gives 0.3. A blank tax counts as 0.
  return {
    ...draft,
    covidNumberOfTests: toNumber(values.numberOfTests),
    covidPurchaseAmount: toNumber(values.purchaseAmount),
    covidReceiptNumber: values.receiptNumber || undefined,
    covidSalesTaxAmount: toNumber(values.salesTax),
    covidVaccineBrands: values.testBrands.map(({ covidVaccineBrand, otherBrand }) =>
      covidVaccineBrand === OTHER_BRAND ? otherBrand : covidVaccineBrand,
    ),
    covidVaccineStoreName: values.storeName || undefined,
    dateOfService: parseFormDate(values.purchaseDate),
    // The total and the receipt details are sent only for a draft that is marked as a test-kit claim.
    extractDataFlags: { ...draft.extractDataFlags, covidClaim: true },
    // What the duplicate check compares.
    totalAmount: Number((Number(values.purchaseAmount) + Number(values.salesTax)).toFixed(2)),
  };
}
