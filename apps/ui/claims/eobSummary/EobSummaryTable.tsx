/*
 * Shows the EOBs as a table with one row for each claim, growing by a page at a time. A slice of
 * the EOBs goes to useEobSummaryTable, which returns the flat rows and the headers, and each row
 * is then turned into cells. Statement date and download belong to the EOB as a whole, so only its
 * first row fills those cells and later rows are marked as continued.
 */
import { Button, formatDate, Text } from '@microapps/ui';
import { type EobSummary, Feature } from '@models/lib/claims';
import type { DateTime } from 'luxon';
import { useState } from 'react';
import { View } from 'react-native';

import { formatCurrency } from '@core/format';

import { CommonDataTable } from '../costs/CommonDataTable';
import { EobDownloadButton } from '../eob/EobDownloadButton';
import { getEobButtonLabel } from '../eob/eobRecords';
import type { OnEobDownload } from '../eob/useEobDocuments';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { useEobSummaryTable } from './useEobSummaryTable';

/**
 * Counts records of eobData, not rows: 25 EOBs of two different claims each fill 50 rows.
 */
const PAGE_SIZE = 25;

interface EobSummaryTableProps {
  downloadingEobId?: string;
  eobData: readonly EobSummary[];
  onEobDownload: OnEobDownload;
}

type Row = ReturnType<typeof useEobSummaryTable>['rowsData'][number];

/**
 * A missing end takes the start, and the set then merges equal texts, so one day is written once.
 * A null end does not take the default but becomes an empty text and is filtered out, with the
 * same result. Two different days are joined by a dash. With no date at all the result is empty,
 * which lets callers fall back to their own text.
 */
const range = (start?: DateTime | null, end: DateTime | null | undefined = start) => {
  const days = [start, end].map((date) => (date ? formatDate(date, 'SHORT_WITH_LEADING_ZEROS') : ''));
  return [...new Set(days.filter(Boolean))].join(' – ');
};

function TwoLines({ first, second }: { first: string; second?: string }) {
  const { styles } = useClaimsMicroappContext('eobSummaryTable');
  return (
    <View style={styles.cell}>
      <Text>{first}</Text>
      {second ? (
        <Text color="Schemes/On Surface Variant" variant="bodySmall">
          {second}
        </Text>
      ) : null}
    </View>
  );
}

/** The EOBs on a wide window. Only the first row of an EOB names it. */
export function EobSummaryTable({ downloadingEobId, eobData, onEobDownload }: EobSummaryTableProps) {
  const { analyticsId, content, features, language, styles, testId } = useClaimsMicroappContext('eobSummaryTable');
  const { content: cardTexts } = useClaimsMicroappContext('eobItemCard');
  // Not tied to the data, so it stays as it is when a filter changes the list. With 60 EOBs the
  // limit goes from 25 to 50 to 75, and the button is gone after the second press.
  const [shownCount, setShownCount] = useState(PAGE_SIZE);
  const { rowsData, tableHeaders } = useEobSummaryTable(eobData.slice(0, shownCount), content.headers);
  const hasMonthlyEob = features.has(Feature.EOB_LEVEL_TYPE_MONTHLY);

  function renderActions({ claimNumber, eob, identifier, isFirst }: Row) {
    // One download serves the whole EOB, so repeating it on each claim would offer the same
    // document again. Without an identifier there is nothing to ask for.
    if (!isFirst || !identifier) return '';
    const label = getEobButtonLabel(eob, cardTexts, { hasMonthlyEob, language });
    return (
      <View style={styles.cell}>
        <EobDownloadButton
          accessibilityLabel={`${label} ${cardTexts.forEob} ${identifier}. PDF`}
          analytics={analyticsId`download-eob-click`}
          claimId={claimNumber}
          downloadingEobId={downloadingEobId}
          eobId={identifier}
          icon="tray-arrow-down"
          label={label}
          noPadding
          onEobDownload={onEobDownload}
          testID={testId`download-button`}
        />
      </View>
    );
  }
  // The cells carry no column name, so their order has to match COLUMNS in useEobSummaryTable. The
  // service span below the statement date appears only for several claims; for a single one it
  // would repeat the next column.
  const toCells = (row: Row) => [
    row.isFirst ? (
      <TwoLines
        first={range(row.eobStatementDate) || content.notAvailable}
        key="statement"
        second={row.groupSize > 1 ? range(row.groupServiceStart, row.groupServiceEnd) : undefined}
      />
    ) : (
      ''
    ),
    range(row.serviceDate, row.serviceEndDate) || content.notAvailable,
    row.claimNumber,
    <TwoLines first={row.patientName} key="patient" second={range(row.patientDateOfBirth)} />,
    row.careProvider || content.notAvailable,
    formatCurrency(row.amountYouPay),
    renderActions(row),
  ];

  // The index in the row key keeps rows apart even if identifier and claim number are empty or
  // repeated.
  return (
    <View style={styles.container}>
      <CommonDataTable
        headers={tableHeaders}
        rows={rowsData.map((row, index) => ({
          cells: toCells(row),
          isContinued: !row.isFirst,
          key: `${row.identifier}-${row.claimNumber}-${index}`,
        }))}
        testID={testId`table`}
      />
      {eobData.length > shownCount && (
        <View style={styles.more}>
          <Button
            analytics={analyticsId`load-more-click`}
            icon="refresh"
            label={content.loadMore}
            onPress={() => setShownCount(shownCount + PAGE_SIZE)}
            testID={testId`load-more`}
            variant="outlined"
          />
        </View>
      )}
    </View>
  );
}
