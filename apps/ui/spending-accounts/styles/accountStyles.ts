/*
 * Style factories for the layout, the account list, the account page and its overviews. Each takes
 * the theme and the device flags and returns styles, so spacing and colours come from theme tokens
 * and most fixed sizes stand as constants at the top. Some factories build on others:
 * accountOverviewStyles extends accountSelectionMobileStyles, and thirdpartyOverviewStyles borrows
 * its cards from nonIntegratedOverviewStyles. A change to one of those bases reaches the derived
 * screens too.
 */
import type { StyleFactoryInput } from '@microapps/shell';
import { StyleSheet } from 'react-native';

/**
 * Shared by the side column and the list inside it, so that both keep one width on a desktop.
 */
const LIST_WIDTH = 316;
/**
 * The width from which a phone's legend starts; it may still grow or shrink.
 */
const LEGEND_MIN_WIDTH = 130;
/**
 * Caps the partner alert and the past account card, which would otherwise stretch across a wide
 * page.
 */
const CARD_MAX_WIDTH = 458;
/**
 * Used as a flex basis, not as a hard minimum: it decides when the badge wraps below the title.
 */
const TITLE_MIN_WIDTH = 343;

/**
 * Horizontal padding alone, so that a factory which spreads it sets its own vertical padding.
 */
const getPagePadding = ({ theme: { dimensions } }: StyleFactoryInput) => ({
  paddingHorizontal: dimensions['Paddings/Page/Left-right/16'],
});

/**
 * On a phone the container stacks its children; otherwise the side column keeps its fixed width
 * and the content, with flex 1, takes the rest of the row.
 */
export const spendingAccountsLayoutStyles = ({ isMobile, theme: { colors, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: {
      backgroundColor: colors['Schemes/Surface Container Low'],
      flex: 1,
      flexDirection: isMobile ? 'column' : 'row',
    },
    content: { backgroundColor: colors['Schemes/Surface Container Lowest'], flex: 1 },
    mainContent: { backgroundColor: colors['Schemes/Surface Container Lowest'], flex: 1 },
    sideNavContainer: {
      borderColor: colors['Schemes/Outline Variant'],
      borderRightWidth: 1,
      paddingVertical: dimensions['Spacings/3'],
      width: LIST_WIDTH,
    },
  });

/**
 * Apart from the desktop the width is left undefined, and the list stretches to its parent.
 */
export const accountSelectionStyles = ({ isDesktop, theme: { colors, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    accountsContainer: { gap: 0 },
    container: {
      alignItems: 'stretch',
      flexDirection: 'column',
      gap: dimensions['Spacings/1'] + dimensions['Spacings/half'],
      paddingBottom: dimensions['Paddings/Paddings/Cards/24'],
      paddingHorizontal: dimensions['Paddings/Paddings/Cards/16'],
      width: isDesktop ? LIST_WIDTH : undefined,
    },
    emptyStateLabel: { color: colors['Schemes/On Surface Variant'], textAlign: 'center' },
    emptyStateText: { padding: dimensions['Paddings/Paddings/Cards/16'] },
  });

/**
 * The list has no horizontal padding here, because accountSelectionStyles brings its own.
 */
export const accountOverviewMobileStyles = ({ theme: { colors, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: { backgroundColor: colors['Schemes/Surface Container Lowest'], flex: 1 },
    contentContainer: { paddingTop: dimensions['Spacings/1'] },
  });

/**
 * The title row wraps. Title and badge share a line if 343, the column gap and the badge's width
 * fit together, and then the title grows into what is left. If not, the badge moves to a second
 * line, separated by the row gap.
 */
export const accountSelectionMobileStyles = (input: StyleFactoryInput) => {
  const { colors, dimensions } = input.theme;
  return StyleSheet.create({
    container: { backgroundColor: colors['Schemes/Surface Container Lowest'], flex: 1 },
    descriptionText: { color: colors['Schemes/On Surface Variant'] },
    securityBadge: { alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: dimensions['Spacings/1'] },
    securityText: { color: colors['Green-100%'], flexShrink: 1 },
    titleHeader: {
      ...getPagePadding(input),
      flexDirection: 'column',
      gap: dimensions['Spacings/2'],
      paddingBottom: 0,
      paddingTop: dimensions['Paddings/Page/24'],
    },
    titleRow: {
      columnGap: dimensions['Spacings/3'],
      flexDirection: 'row',
      flexWrap: 'wrap',
      paddingTop: dimensions['Paddings/Page/8'],
      rowGap: dimensions['Spacings/1'],
    },
    // A small phone has less room than that.
    titleText: { color: colors['Schemes/On Surface'], flexBasis: TITLE_MIN_WIDTH, flexGrow: 1, flexShrink: 1 },
  });
};

/**
 * Same styles as the mobile page except for the header gap, which is tighter when isMobile is
 * false.
 */
export const accountOverviewStyles = (input: StyleFactoryInput) => {
  const { isMobile, theme } = input;
  const { titleHeader, ...styles } = accountSelectionMobileStyles(input);
  // React Native merges a style array from left to right, so the gap given last replaces the one
  // in titleHeader and its paddings remain.
  return { ...styles, titleHeader: [titleHeader, { gap: theme.dimensions[isMobile ? 'Spacings/2' : 'Spacings/1'] }] };
};

/**
 * flexGrow lets the container and the error block fill the height that is left, which is what
 * allows the error content to be centred vertically.
 */
export const accountOverviewToggleStyles = (input: StyleFactoryInput) => {
  const { dimensions } = input.theme;
  return StyleSheet.create({
    container: { flexGrow: 1 },
    errorContainer: {
      alignItems: 'center',
      flexGrow: 1,
      gap: dimensions['Spacings/3'],
      justifyContent: 'center',
      padding: dimensions['Paddings/Paddings/Cards/16'],
    },
    titleHeader: {
      ...getPagePadding(input),
      flexDirection: 'row',
      minHeight: 32,
      paddingBottom: dimensions['Spacings/half'],
      paddingTop: dimensions['Paddings/Page/24'],
    },
  });
};

/**
 * The sections take the full width, and the gap between them comes from contentContainer, so they
 * need no outer margins.
 */
export const integratedOverviewStyles = (input: StyleFactoryInput) => {
  const { isMobile, theme } = input;
  const { dimensions } = theme;
  return StyleSheet.create({
    accountSummarySection: { alignItems: 'stretch', width: '100%' },
    accountTransactionsSection: { gap: dimensions['Spacings/2'], width: '100%' },
    contentContainer: {
      ...getPagePadding(input),
      flexGrow: 1,
      gap: dimensions['Spacings/3'],
      paddingVertical: dimensions[isMobile ? 'Paddings/Paddings/Cards/4' : 'Paddings/Paddings/Cards/16'],
    },
  });
};

/**
 * Cards stand below one another on a phone and side by side otherwise, stretched to equal height
 * in the row.
 */
export const nonIntegratedOverviewStyles = (input: StyleFactoryInput) => {
  const { isMobile, theme } = input;
  const { dimensions } = theme;
  // Spreading `false` adds nothing, so on a phone a card keeps the height of its content. In a
  // row, flex 1 lets the cards share the width equally.
  return StyleSheet.create({
    card: { alignSelf: 'stretch', flexShrink: 0, ...(!isMobile && { flex: 1 }) },
    cardsContainer: {
      alignItems: 'stretch',
      flexDirection: isMobile ? 'column' : 'row',
      gap: dimensions[isMobile ? 'Spacings/3' : 'Spacings/2'],
    },
    contentContainer: {
      ...getPagePadding(input),
      paddingBottom: dimensions[isMobile ? 'Spacings/8' : 'Paddings/Page/24'],
      paddingTop: dimensions['Spacings/3'],
    },
    errorContainer: { alignItems: 'center', padding: dimensions['Paddings/Paddings/Cards/16'] },
  });
};

/**
 * The cards are reused under the names that ThirdpartyOverview reads. The gap in contentContainer
 * separates its sections, so a partner line that renders nothing leaves no empty space behind.
 */
export const thirdpartyOverviewStyles = (input: StyleFactoryInput) => {
  const { dimensions } = input.theme;
  const { card, cardsContainer } = nonIntegratedOverviewStyles(input);
  return StyleSheet.create({
    ssoCard: card,
    ssoCardsContainer: cardsContainer,
    accountDetailsSection: { gap: dimensions['Spacings/2'] },
    contentContainer: {
      ...getPagePadding(input),
      gap: dimensions['Spacings/3'],
      paddingBottom: dimensions['Spacings/4'],
      paddingTop: dimensions['Spacings/3'],
    },
    trustedPartnerInfoAlert: { maxWidth: CARD_MAX_WIDTH },
  });
};

/**
 * A column on a phone and a row elsewhere. On a phone the padding sits on `content`, and the inner
 * blocks have none of their own at the sides; in the row it is the inner blocks that carry the
 * horizontal padding, so both have to be changed together.
 */
export const accountSummaryStyles = ({ isMobile, theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    buttonsContainer: isMobile
      ? { alignItems: 'stretch', flexDirection: 'column', gap: dimensions['Spacings/2'] }
      : {
          alignItems: 'center',
          flexDirection: 'row',
          flexGrow: 1,
          flexShrink: 1,
          flexWrap: 'wrap',
          gap: dimensions['Spacings/2'],
          paddingHorizontal: dimensions['Paddings/Paddings/Cards/24'],
        },
    content: isMobile
      ? { alignItems: 'stretch', gap: dimensions['Spacings/3'], padding: dimensions['Paddings/Paddings/Cards/24'] }
      : {
          alignItems: 'center',
          flexDirection: 'row',
          gap: dimensions['Spacings/5'],
          paddingVertical: dimensions['Paddings/Paddings/Cards/16'],
        },
    divider: { height: 120, width: 1 },
    graphContainer: {
      alignItems: 'center',
      flexDirection: 'row',
      flexGrow: isMobile ? 0 : 1,
      flexWrap: 'wrap',
      gap: dimensions['Spacings/3'],
      paddingHorizontal: isMobile ? 0 : dimensions['Paddings/Paddings/Cards/16'],
    },
    // On a phone long labels break, or it would no longer stand beside the graph.
    legend: isMobile ? { flexBasis: LEGEND_MIN_WIDTH, flexGrow: 1, flexShrink: 1 } : { flexShrink: 1 },
    pastAccountCardWrapper: { maxWidth: CARD_MAX_WIDTH },
    summaryColumn: {
      gap: dimensions['Spacings/half'],
      paddingHorizontal: isMobile ? 0 : dimensions['Paddings/Paddings/Cards/16'],
    },
  });

/**
 * On a phone the label stands above its value. In a row the two are pushed to opposite edges, and
 * a value that is too long wraps below its label. The column gap keeps them apart when they share
 * a line.
 */
export const accountDetailsStyles = ({ isMobile, theme: { colors, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: { gap: dimensions['Spacings/3'] },
    depositItem: {
      borderBottomColor: colors['Schemes/Outline Variant'],
      borderBottomWidth: 1,
      columnGap: dimensions['Spacings/2'],
      flexDirection: isMobile ? 'column' : 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      paddingVertical: dimensions['Spacings/1'],
    },
    terms: { alignItems: 'flex-start' },
    timeline: { gap: dimensions['Spacings/2'] },
  });
