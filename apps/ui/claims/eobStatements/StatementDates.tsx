/*
 * Turns EOB summaries into a list of download buttons, one for each statement and labelled with
 * its month. toStatements first drops what can't be offered and sorts the rest, and the component
 * then shows either that list or an empty state. A live region tells screen readers how many
 * statements there are, so a change of the filter is noticed without sight of the list.
 */
import { createDateTime, EmptyState, formatDate, LiveRegion, Text } from '@microapps/ui';
import type { EobSummary } from '@models/lib/claims';
import { useMemo } from 'react';
import { View } from 'react-native';

import { capitalize, formatLabel } from '@core/format';

import { EobDownloadButton } from '../eob/EobDownloadButton';
import type { OnEobDownload } from '../eob/useEobDocuments';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

/** Those that can be downloaded, the newest first. */
export const toStatements = (eobData: readonly EobSummary[] = []) =>
  eobData
    .flatMap(({ created, identifier }) =>
      created && identifier ? [{ date: createDateTime(created), identifier }] : [],
    )
    .filter(({ date }) => date.isValid)
    .sort((a, b) => b.date.toMillis() - a.date.toMillis());

interface StatementDatesProps {
  /**
   * Handed to every button, together with the button's own EOB id.
   */
  downloadingEobId?: string;
  /**
   * Left out, it counts as an empty list and leads to the empty state.
   */
  eobData?: readonly EobSummary[];
  onEobDownload: OnEobDownload;
}

/** The statements, each by its month. */
export function StatementDates({ downloadingEobId, eobData, onEobDownload }: StatementDatesProps) {
  const { content, language, styles, testId } = useClaimsMicroappContext('statementDates');
  // Parsing and sorting run again only for a new list, so a change of downloadingEobId alone
  // doesn't repeat them.
  const statements = useMemo(() => toStatements(eobData), [eobData]);
  const { plural, singular } = content.eobResultsAnnouncement;
  // Counts the statements and not the EOBs, so the empty state also shows when there are EOBs but
  // each lacks an identifier or a valid date.
  if (statements.length === 0) {
    return <EmptyState icon="file-copy-off" message={content.noEobsMessage} title={content.noEobsTitle} />;
  }
  return (
    <View style={styles.container} testID={testId`statement-dates-container`}>
      <Text heading={3} variant="titleMedium">
        {content.title}
      </Text>
      <Text color="Schemes/On Surface Variant">{content.note}</Text>
      <LiveRegion
        message={statements.length === 1 ? singular : formatLabel(plural, { count: statements.length })}
        politeness="polite"
        testID={testId`eob-results-announcement`}
      />
      <View style={styles.dates}>
        {statements.map(({ date, identifier }, index) => {
          // Some languages write months in lower case, so a French "mars" becomes "Mars" to stand
          // as a label. Two statements of the same month get the same label, which is why the key
          // is the identifier.
          const month = capitalize(formatDate(date, 'MONTH_YEAR', language));
          return (
            <EobDownloadButton
              accessibilityLabel={`${content.downloadStatementForMonth} ${month} ${content.pdf}`}
              downloadingEobId={downloadingEobId}
              eobId={identifier}
              icon="calendar"
              key={identifier}
              label={month}
              noPadding
              onEobDownload={onEobDownload}
              testID={testId`date-item-${index}`}
            />
          );
        })}
      </View>
    </View>
  );
}
