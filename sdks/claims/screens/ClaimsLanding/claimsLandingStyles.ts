/*
 * Builds the styles of the landing and of its financial summary from the theme. Sizes are
 * multiplied by the theme's scale, so a margin of 28 becomes 42 at a scale of 1.5.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * cardLink stays outside StyleSheet.create because it is a set of styles by part, not a single
 * style.
 */
export const claimsLandingStyles = ({ colorScheme, scale }: Theme) => ({
  // As in the other cards, the rule lies above a link.
  cardLink: { borderBottom: { borderBottomColor: colorScheme.lightGray, bottom: undefined, top: 0 } },
  ...StyleSheet.create({
    latestClaims: { marginBottom: 28 * scale, overflow: 'hidden' },
    linkCard: { paddingBottom: 0 },
    linkCardText: { marginBottom: 12 * scale, rowGap: 4 * scale },
    loadingIndicator: { minHeight: 240 * scale },
    onlineClaimSubmissionContainer: { marginVertical: 14 * scale },
  }),
});

/**
 * summaryAccordion nests its parts in the same way. The line items may wrap, so a long label and
 * its amount can take two rows.
 */
export const claimsFinancialSummaryStyles = ({ colorScheme, scale }: Theme) => ({
  summaryAccordion: { singleLine: { contentContainer: { paddingBottom: 10 * scale, rowGap: 10 * scale } } },
  ...StyleSheet.create({
    contentContainer: { paddingBottom: 6 * scale, rowGap: 14 * scale },
    contentDivider: { borderBottomColor: colorScheme.lightGray, borderBottomWidth: 0.7 },
    summaryItemContainer: { rowGap: 6 * scale },
    lineItemContainer: { alignItems: 'center', columnGap: 12 * scale, flexDirection: 'row', flexWrap: 'wrap' },
    lineItemLabel: { flexGrow: 1, flexShrink: 1 },
  }),
});
