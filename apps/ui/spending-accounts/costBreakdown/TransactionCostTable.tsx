/*
 * Draws the breakdown as a grid of views with table roles, one row for each service rendered and a
 * totals row at the end. useTransactionCostBreakdown supplies the columns, the header texts, the
 * row data and the sums; Cell and TransactionServiceRow turn them into views. Line cells and
 * totals both walk availableColumns, so the headers must come in that same order to stand above
 * their values. Code presses go up to the caller through onCodePress.
 */
import { Text } from '@microapps/ui';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { CostBreakdownHeader } from './CostBreakdownHeader';
import type { ServiceRow } from './serviceRow';
import { TransactionServiceItemCode, TransactionServiceItemsList } from './TransactionServiceItemsList';
import type { BreakdownProps } from './TransactionSummary';
import { type Column, type ColumnKey, isFinancialField, type OnCodePress } from './types';
import { useTransactionCostBreakdown } from './useTransactionCostBreakdown';

interface CellProps {
  children: ReactNode;
  column: ColumnKey;
  role?: 'cell' | 'columnheader';
}

/**
 * Gives a column the same base style in header, line and totals rows, with an extra style for the
 * service column. A width set for one kind of row alone would break the alignment.
 */
function Cell({ children, column, role = 'cell' }: CellProps) {
  const { styles } = useSpendingAccountsContext('costBreakdown');
  return (
    <View role={role} style={[styles.cell, column === 'service' && styles.serviceCell]}>
      {children}
    </View>
  );
}

interface TransactionServiceRowProps {
  columns: readonly Column[];
  data: ServiceRow;
  formatPrice: (amount: number | undefined) => string;
  onCodePress: OnCodePress;
}

/**
 * Returns a bare list of cells with no wrapper, because the caller already provides the view with
 * the row role.
 */
function TransactionServiceRow({ columns, data, formatPrice, onCodePress }: TransactionServiceRowProps) {
  const { styles } = useSpendingAccountsContext('costBreakdown');
  const { codes, financialData, service, tier } = data;
  const { procedure } = service;

  // Chooses the content by column key: amounts are tested first, then the codes, then the service.
  // A key that fits none of these, such as serviceDescription, yields null, but its Cell is still
  // drawn and keeps the later columns in place.
  function renderCell(key: ColumnKey) {
    if (isFinancialField(key)) return <Text style={styles.number}>{formatPrice(financialData[key])}</Text>;
    if (key === 'code') return <TransactionServiceItemsList {...codes} onCodePress={onCodePress} />;
    if (key !== 'service') return null;
    // The procedure is passed on as a list of one, hence index 0.
    return (
      <>
        <TransactionServiceItemCode
          item={procedure}
          onCodePress={() => procedure && onCodePress([procedure], 0)}
          renderType={service.renderType}
        />
        {tier ? <Text color="Schemes/On Surface Variant">({tier})</Text> : null}
      </>
    );
  }
  return columns.map(([key]) => (
    <Cell column={key} key={key}>
      {renderCell(key)}
    </Cell>
  ));
}

/** A claim's costs as a table, for a window that has room for it. */
export function TransactionCostTable({ claimServiceDetails, onCodePress, viewTermsButton }: BreakdownProps) {
  const { styles, testId } = useSpendingAccountsContext('costBreakdown');
  const frame = useSpendingAccountsContext('transactionSummary').styles;
  // What remains in generate are the functions that build headers, rows and totals, called below
  // once it is known that there are columns.
  const { availableColumns, content, formatCurrencySafe, hasCostBreakdownColumns, ...generate } =
    useTransactionCostBreakdown(claimServiceDetails);
  // Stands after the hooks, since React needs them to run in the same order on every render.
  if (!hasCostBreakdownColumns) return null;

  // Summed once per render and then read by key for each financial column of the last row.
  const totals = generate.generateTotalsRow();
  return (
    <View style={frame.container} testID={testId`table`}>
      <CostBreakdownHeader serviceType={claimServiceDetails.serviceType} viewTermsButton={viewTermsButton} />
      <View role="table">
        <View role="row" style={[styles.row, styles.headerRow]}>
          {generate.generateCostBreakdownHeaders().map(({ key, text }) => (
            <Cell column={key} key={key} role="columnheader">
              <Text style={isFinancialField(key) && styles.number} variant="labelLarge">
                {text}
              </Text>
            </Cell>
          ))}
        </View>
        {claimServiceDetails.servicesRendered.map((line) => (
          <View key={line.traceNumber} role="row" style={[styles.row, styles.ruled]}>
            <TransactionServiceRow
              columns={availableColumns}
              data={generate.generateServiceRowData(line)}
              formatPrice={formatCurrencySafe}
              onCodePress={onCodePress}
            />
          </View>
        ))}
        <View role="row" style={styles.row} testID={testId`totals`}>
          {availableColumns.map(([key]) => (
            <Cell column={key} key={key}>
              {isFinancialField(key) ? (
                <Text style={styles.number} variant="bodyMediumEmphasis">
                  {formatCurrencySafe(totals[key])}
                </Text>
              ) : (
                key === 'service' && <Text variant="bodyMediumEmphasis">{content.total}</Text>
              )}
            </Cell>
          ))}
        </View>
      </View>
    </View>
  );
}
