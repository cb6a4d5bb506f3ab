/*
 * Prints a claim as a set of tables. While rendering, usePrintedClaim collects texts, columns and
 * formatters from its hooks and returns a function. The button calls that function when pressed
 * and passes the tables to printTables, with a title that names the claim number and with the
 * language.
 */
import { type PrintTable, printTables } from '@microapps/runtime';
import { Button } from '@microapps/ui';
import type { ClaimSummaryDetail } from '@models/lib/claims';

import { formatLabel } from '@core/format';

import { getClaimID, isPharmacyClaim, replacePatientViewOnly } from '../claim/claimRecord';
import { toClaimSummaryItem } from '../claim/toClaimSummaryItem';
import { isAmount, sumAmounts, toAmounts } from '../costs/columns';
import { useCostBreakdown } from '../costs/useCostBreakdown';
import { useFilterOptions } from '../filters/useFilterOptions';
import { useFormatCurrencySafe } from '../money/useFormatCurrencySafe';
import { usePharmacyCostBreakdown } from '../pharmacy/usePharmacyCostBreakdown';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { useClaimFormatting } from './useClaimFormatting';

/** A claim with its costs, as tables. */
function usePrintedClaim({ claim, servicesRendered }: ClaimSummaryDetail) {
  const { content } = useClaimsMicroappContext('printButton');
  const { availableColumns } = useCostBreakdown();
  // Runs for other claims as well, because a hook can't hang on the kind of claim. The result is
  // read in the pharmacy branch alone.
  const pharmacy = usePharmacyCostBreakdown(claim.financialSummary);
  const { getClaimDetailsFields } = useClaimFormatting();
  const { getClaimStatusConfig } = useFilterOptions();
  const formatCurrencySafe = useFormatCurrencySafe();

  // A function, so that the tables are built at the press and not with each render. Hooks have to
  // stay above it.
  return (): PrintTable[] => {
    // Reuses the fields of the claim's card, but takes just label and value: an additionalInfo is
    // not printed.
    const facts = getClaimDetailsFields(toClaimSummaryItem(claim, content)).map(({ label, value }) => [label, value]);
    const status = [content.status, getClaimStatusConfig(claim.status).text];
    if (isPharmacyClaim(claim)) {
      const prices = pharmacy.mobileRows.map(({ amount, label }) => [label, formatCurrencySafe(amount)]);
      return [{ rows: [status, ...facts] }, { heading: content.costs, rows: prices }];
    }
    // Drops the columns that hold no amount. Using flatMap instead of filter also narrows the key,
    // which lets toRows look it up among the amounts.
    const amounts = availableColumns.flatMap(([key, label]) => (isAmount(key) ? [{ key, label }] : []));
    const toRows = (values: ReturnType<typeof toAmounts>) =>
      amounts.map(({ key, label }) => [label, formatCurrencySafe(values[key])]);
    // A claim with two services gives four tables: the facts, one for each service, and the total.
    // All the amounts pass through toRows, so the rows have the same order throughout.
    return [
      { rows: [status, ...facts] },
      ...servicesRendered.map((line) => ({
        heading: replacePatientViewOnly(line.procedure?.display ?? '', content.patientViewOnly),
        rows: toRows(toAmounts(line)),
      })),
      { heading: content.total, rows: toRows(sumAmounts(servicesRendered)) },
    ];
  };
}

export function PrintButton({ summaryDetail }: { summaryDetail: ClaimSummaryDetail }) {
  const { analyticsId, content, language, logger, testId } = useClaimsMicroappContext('printButton');
  const getTables = usePrintedClaim(summaryDetail);
  const claimNumber = getClaimID(summaryDetail.claim);
  return (
    <Button
      accessibilityLabel={formatLabel(content.printAccessibilityLabel, { claimNumber })}
      analytics={analyticsId`print-click`}
      icon="printer"
      label={content.printDetails}
      onPress={() => {
        // A rejected print is logged as a warning and so doesn't end as an unhandled rejection.
        printTables(formatLabel(content.title, { claimNumber }), getTables(), language).catch((error: unknown) =>
          logger.warn('The print sheet could not be opened', { error }),
        );
      }}
      testID={testId`print`}
      variant="text"
    />
  );
}
