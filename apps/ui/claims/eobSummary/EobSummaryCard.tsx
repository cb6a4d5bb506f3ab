/*
 * Turns a flat list of EOBs into a sectioned list of cards for the narrow layout. The records are
 * grouped by statement date, then by identifier within each date, and each section draws its own
 * date header above its cards. The header element handed in scrolls with the list, and an empty
 * state takes the place of the cards when no section is left. The download handler and the id of
 * the running download are only passed through to the cards.
 */
import { AnalyticsPropsProvider } from '@microapps/runtime';
import { EmptyState, formatDate, Text } from '@microapps/ui';
import type { ClaimType, EobSummary } from '@models/lib/claims';
import { type ReactElement, useMemo } from 'react';
import { SectionList, View } from 'react-native';

import { capitalize } from '@core/format';
import { KeyboardAwareScrollView } from '@platform/keyboard';

import { extractClaimData, groupEobsByIdentifier, objectGroupBy } from '../eob/eobRecords';
import type { OnEobDownload } from '../eob/useEobDocuments';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { type EobCardItem, EobItemCard } from './EobItemCard';

/**
 * The title is the unformatted created value of the EOBs, formatted only when the header is drawn.
 * A section is never empty: a group whose first record has no claim gives no card, and a date
 * without cards is dropped. Three records of one date, two of them with the same identifier, make
 * two cards at most.
 */
interface EobSection {
  data: EobCardItem[];
  title: string;
}

/** One card for each EOB, under the date of its statement. */
export const toEobSections = (eobData: readonly EobSummary[]): EobSection[] =>
  objectGroupBy(eobData, ({ created = '' }) => created)
    .map(([title, eobs]) => ({
      data: groupEobsByIdentifier(eobs).flatMap(([eob]) =>
        eob?.claim
          ? [{ claims: eob.claim.map((claim) => extractClaimData(eob, claim)), eob, eobId: eob.identifier ?? '' }]
          : [],
      ),
      title,
    }))
    .filter(({ data }) => data.length > 0);

function EobSectionHeader({ section: { title } }: { section: EobSection }) {
  const { content, language, styles } = useClaimsMicroappContext('eobSectionHeader');
  // EOBs without a created date share a section with an empty title. Their cards still show, but
  // there is no date to put above them.
  if (!title) return null;
  return (
    <View>
      <View style={styles.month}>
        <Text heading={3} variant="titleMedium">
          {capitalize(formatDate(title, 'MONTH_YEAR', language))}
        </Text>
      </View>
      <View style={styles.date}>
        <Text>{`${content.eobStatementDate} ${formatDate(title, 'SHORT_WITH_LEADING_ZEROS')}`}</Text>
      </View>
    </View>
  );
}

export function EobEmptyState({ searchQueryPresent }: { searchQueryPresent: boolean }) {
  const { content, styles, testId } = useClaimsMicroappContext('eobSummaryCard');
  // Only a search changes the text. A list emptied by other filters gets the same message as a
  // list that never held an EOB.
  const { message, title } = searchQueryPresent
    ? { message: content.searchInfoDescription, title: content.searchInfo }
    : content.noEobData;
  return (
    <EmptyState
      icon="search"
      message={message}
      messageTestID={testId`empty-state-message`}
      style={styles.empty}
      testID={testId`empty-state`}
      title={title}
      titleTestID={testId`empty-state-title`}
    />
  );
}

interface EobSummaryCardProps {
  downloadingEobId?: string;
  eobData: readonly EobSummary[];
  eobType: ClaimType;
  listHeaderComponent: ReactElement;
  onEobDownload: OnEobDownload;
  searchQueryPresent: boolean;
}

/** The EOBs on a phone. */
export function EobSummaryCard({
  downloadingEobId,
  eobData,
  eobType,
  listHeaderComponent,
  onEobDownload,
  searchQueryPresent,
}: EobSummaryCardProps) {
  const { styles, testId } = useClaimsMicroappContext('eobSummaryCard');
  // The grouping depends on the identity of eobData. A render caused only by a new
  // downloadingEobId keeps the sections as they are.
  const sections = useMemo(() => toEobSections(eobData), [eobData]);
  // Taken from the first claim of the first EOB, not from eobType. An empty list, or a first
  // record without a type code, reports 'medical'.
  const claimType = eobData[0]?.claim?.[0]?.type?.code ?? 'medical';
  // Memoized so that the provider is not given a new object on each render.
  const analyticsProperties = useMemo(() => ({ 'a.claimType': claimType.toLowerCase() }), [claimType]);
  return (
    <AnalyticsPropsProvider analyticsProperties={analyticsProperties}>
      <SectionList
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ eobId }, index) => eobId || String(index)}
        ListEmptyComponent={<EobEmptyState searchQueryPresent={searchQueryPresent} />}
        ListHeaderComponent={listHeaderComponent}
        renderItem={({ index, item }) => (
          <EobItemCard
            downloadingEobId={downloadingEobId}
            eobType={eobType}
            index={index}
            item={item}
            onEobDownload={onEobDownload}
          />
        )}
        // The search field is part of the list.
        renderScrollComponent={(props) => <KeyboardAwareScrollView {...props} />}
        renderSectionHeader={({ section }) => <EobSectionHeader section={section} />}
        sections={sections}
        stickySectionHeadersEnabled={false}
        testID={testId`section-list`}
      />
    </AnalyticsPropsProvider>
  );
}
