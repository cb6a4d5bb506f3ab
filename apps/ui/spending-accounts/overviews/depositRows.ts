/*
 * Builds the labelled rows of an account's figures and formats a row's value for display.
 * getDepositRows lists the candidate rows in a fixed order and then drops those without a label or
 * a value, so a row's absence means that the figure is unknown. formatDeposit later turns one row
 * into text, using the flag that the row carries.
 */
import { formatDate } from '@microapps/ui';
import type { SpendingAccount } from '@models/lib/spending-accounts';

import { formatCurrency } from '@core/format';

import { isClosed } from '../account/accountRecord';

interface DepositRow {
  fieldKey: string;
  label: string;
  value?: number | string;
  /**
   * Left out means true; a row of plain text, such as the institution's name, has to set it to
   * false.
   */
  formatAsCurrency?: boolean;
}

interface DepositLabels {
  fieldLabels: Record<
    | 'annualElectionAmount'
    | 'availableBalance'
    | 'employeeAnnualElection'
    | 'investmentBalance'
    | 'planYearContribution'
    | 'totalYtdDistributions',
    string
  >;
  financialInstitution: string;
  rolloverBalance: string;
  totalSpent: string;
}

/** A text without a number is shown as it is. */
export function formatDeposit({ formatAsCurrency = true, value = 0 }: DepositRow): string {
  if (!formatAsCurrency) return String(value);
  // parseFloat reads a leading number and ignores what follows, so '12.50 each' becomes $12.50.
  // 'unknown' gives NaN and is returned unchanged.
  const amount = Number.parseFloat(String(value));
  return Number.isNaN(amount) ? String(value) : formatCurrency(amount);
}

/** The figures that are known of an account. */
export function getDepositRows(account: SpendingAccount, labels: DepositLabels): DepositRow[] {
  const { balance, contributions, distributions, financialInstitution } = account;
  const { fieldLabels } = labels;
  // The available balance is labelled with its date. Without `asOf` the label is empty, and the
  // filter at the end removes the row even if the amount is known.
  const rows: DepositRow[] = [
    {
      fieldKey: 'availableBalance',
      label: balance?.asOf
        ? `${fieldLabels.availableBalance} ${formatDate(balance.asOf, 'SHORT_WITH_LEADING_ZEROS')}`
        : '',
      value: balance?.availableBalance,
    },
    {
      fieldKey: 'annualElectionAmount',
      label: fieldLabels.annualElectionAmount,
      value: contributions?.annualElectionAmount,
    },
    {
      fieldKey: 'employeeAnnualElection',
      label: fieldLabels.employeeAnnualElection,
      // Both go by one name, and the first holds the second.
      value: contributions?.annualElectionAmount === undefined ? contributions?.employeeAnnualElection : undefined,
    },
    {
      fieldKey: 'planYearContribution',
      label: fieldLabels.planYearContribution,
      value: contributions?.planYearContribution,
    },
    { fieldKey: 'rolloverBalance', label: labels.rolloverBalance, value: balance?.rolloverBalance },
    { fieldKey: 'investmentBalance', label: fieldLabels.investmentBalance, value: balance?.investmentBalance },
    {
      fieldKey: 'totalYtdDistributions',
      label: isClosed(account) ? labels.totalSpent : fieldLabels.totalYtdDistributions,
      value: distributions?.totalYtdDistributions,
    },
    {
      fieldKey: 'financialInstitution',
      formatAsCurrency: false,
      label: labels.financialInstitution,
      value: financialInstitution?.display ?? financialInstitution?.text,
    },
  ];
  // Comparing with undefined keeps amounts of 0, which a truthiness check would lose.
  return rows.filter(({ label, value }) => label && value !== undefined);
}
