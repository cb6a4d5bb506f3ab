/*
 * Lays out the screen of the pharmacy's statements: a description, the range filter, the list of
 * months, notes on a desktop, and the dialog that asks for the PDF's form. Its data and handlers
 * come from useEobPharmacySummary, and the parts don't talk to each other directly. A picked range
 * goes into that hook, and the list changes once the filter's button applies it. A press on a
 * month goes there as well and makes the dialog visible.
 */
import { formatLabelJsx, ScrollSurface, Text, TextLink } from '@microapps/ui';
import { useLayoutEffect, useState } from 'react';
import { View } from 'react-native';

import { Pressable } from '@platform/pressable';

import { EobAccessibilityDialog } from '../eob/EobAccessibilityDialog';
import { withClaimsLayout } from '../layout/ClaimsLayout';
import { useBackButtonAnalytics } from '../layout/useBackButtonAnalytics';
import { useClaimsNavigation } from '../navigation';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { DateRangeFilter } from './DateRangeFilter';
import { StatementDates } from './StatementDates';
import { useEobPharmacySummary } from './useEobPharmacySummary';

/**
 * Outside a phone the full text always shows and there is no toggle. On a phone the short text
 * comes first and the button switches between the two.
 */
function Description() {
  const { content, isMobile, styles, testId } = useClaimsMicroappContext('eobPharmacySummary');
  // Plays a part on a phone alone, where the description starts out short.
  const [isExpanded, setIsExpanded] = useState(false);
  const { fullDescription, shortDescription } = content.header.descriptions;
  const { showLess, showLessAccessibilityLabel, showMore, showMoreAccessibilityLabel } = content.mainSection;
  return (
    <View>
      <Text variant="bodyLarge">{isExpanded || !isMobile ? fullDescription : shortDescription}</Text>
      {isMobile && (
        <Pressable
          aria-expanded={isExpanded}
          aria-label={isExpanded ? showLessAccessibilityLabel : showMoreAccessibilityLabel}
          onPress={() => setIsExpanded(!isExpanded)}
          role="button"
          style={styles.toggle}
          testID={testId`show-more-button`}
        >
          <Text color="Schemes/Primary" variant="labelLarge">
            {isExpanded ? `− ${showLess}` : `＋ ${showMore}`}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

/** The pharmacy's monthly statements. */
export const EobPharmacySummary = withClaimsLayout(function EobPharmacySummary() {
  const { analyticsId, content, isDesktop, styles, testId } = useClaimsMicroappContext('eobPharmacySummary');
  const { header, notes } = content;
  const navigation = useClaimsNavigation();
  // A layout effect runs before the screen is painted, so the header doesn't first appear with
  // another title. It runs again when the title's text changes.
  useLayoutEffect(() => navigation.setOptions({ title: header.title }), [header.title, navigation]);
  useBackButtonAnalytics(analyticsId, 'eobPharmacySummary');
  // Suspends through useEobData while the first answer is on its way. Until then nothing below is
  // rendered, and the effects above don't run either, because React runs them only after a
  // completed render.
  const summary = useEobPharmacySummary();

  return (
    <ScrollSurface contentContainerStyle={styles.content} tabIndex={0} testID={testId`container`}>
      <Text heading={2} variant="headlineSmall">
        {header.title}
      </Text>
      <Description />
      <DateRangeFilter
        onButtonClick={summary.onFilterApply}
        onDateRangeChange={summary.handleDateRangeChange}
        selectedDateRange={summary.selectedDateRange}
      />
      <StatementDates
        downloadingEobId={summary.downloadingEobId}
        eobData={summary.filteredEobData}
        onEobDownload={summary.handleEobDownload}
      />
      {isDesktop && (
        <View style={styles.notes} testID={testId`notes-container`}>
          <Text variant="titleMedium">
            {formatLabelJsx(notes.adobeReaderNote, {
              adobeReaderLink: <TextLink href={notes.adobeReaderLinkUrl} label={notes.adobeReaderLink} />,
            })}
          </Text>
          <Text variant="titleMedium">{notes.edgeBrowserNote}</Text>
        </View>
      )}
      <EobAccessibilityDialog {...summary.accessibilityDialog} />
    </ScrollSurface>
  );
});
