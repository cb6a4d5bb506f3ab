/*
 * Style factories for the transaction list, its cards and the details that open inside them. They
 * turn the theme and, where the layout differs by device, `isMobile` into styles. Rows with a
 * label at one edge and a value at the other share the `spread` base. Several styles come in pairs
 * for the collapsed and the expanded card, and their background tokens have to agree between
 * transactionCardStyles and transactionInfoStyles.
 */
import type { StyleFactoryInput } from '@microapps/shell';
import { StyleSheet } from 'react-native';

/**
 * Fixed, so that the descriptions of different transactions start at the same place.
 */
const DATE_COLUMN_WIDTH = 160;
/**
 * Together with flex 1 this lets the alerts grow, but not become narrower than 280.
 */
const ALERTS_MIN_WIDTH = 280;
/**
 * A lower bound for the row of buttons, which are aligned to its end.
 */
const ACTIONS_MIN_WIDTH = 286;
const TITLE_MIN_HEIGHT = 28;
/**
 * A flex basis: text that has less room than this beside the avatar moves below it.
 */
const TEXT_MIN_WIDTH = 200;

/**
 * `as const` keeps 'row' and 'wrap' as literal types; widened to string they would not fit the
 * style types. Spread it first in a style, so that the keys after it can override it.
 */
const spread = { columnGap: 8, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' } as const;

/**
 * The minimum height keeps a short title from making its block lower than 28, while a title of
 * several lines can still grow.
 */
export const transactionTitleStyles = ({ theme: { colors, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: { gap: dimensions['Spacings/1'], minHeight: TITLE_MIN_HEIGHT },
    subtext: { color: colors['Schemes/On Surface Variant'] },
    title: { color: colors['Schemes/On Surface'] },
  });

/**
 * On a phone the buttons are stacked and stretched to the full width. Elsewhere they stand in a
 * row at the end, and special features are aligned to the bottom edge of theirs.
 */
export const transactionActionsStyles = ({ isMobile, theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    actionsContainer: isMobile
      ? { alignItems: 'stretch', gap: dimensions['Spacings/1'] }
      : {
          flexDirection: 'row',
          gap: dimensions['Spacings/2'],
          justifyContent: 'flex-end',
          minWidth: ACTIONS_MIN_WIDTH,
        },
    errorAlert: { alignSelf: 'stretch' },
    specialFeaturesContent: isMobile
      ? { gap: dimensions['Spacings/2'] }
      : { alignItems: 'flex-end', flexDirection: 'row', gap: dimensions['Spacings/2'] },
    titleActionsSection: { gap: dimensions['Spacings/2'] },
  });

/**
 * Centred on a phone and aligned to the start elsewhere. An undefined justifyContent falls back to
 * the default, flex-start, so the rows need no second variant.
 */
export const transactionAlertsStyles = ({ isMobile, theme: { colors, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    badgeWrapper: { paddingBottom: dimensions['Spacings/half'] },
    container: isMobile
      ? { alignItems: 'center', gap: dimensions['Spacings/1'] }
      : {
          alignItems: 'flex-start',
          flex: 1,
          gap: dimensions['Spacings/1'],
          justifyContent: 'center',
          minWidth: ALERTS_MIN_WIDTH,
        },
    itemsButtonBadgeContainer: { flexDirection: 'row', justifyContent: isMobile ? 'center' : undefined },
    itemsNeedingAttention: isMobile
      ? { alignItems: 'center' }
      : { alignItems: 'center', columnGap: dimensions['Spacings/1'], flexDirection: 'row', flexWrap: 'wrap' },
    supportingText: { color: colors['Schemes/On Surface'], flexShrink: 1 },
    textWithBadge: {
      alignItems: 'flex-end',
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: dimensions['Spacings/half'],
      justifyContent: isMobile ? 'center' : undefined,
    },
  });

/**
 * The avatar does not shrink; the text takes the remaining width. If fewer than 200 remain next to
 * it, the row wraps and the text grows over the full width below.
 */
export const transactionDeliveryPreferenceStyles = ({ theme: { colors, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    avatar: { flexShrink: 0 },
    cardContent: { alignItems: 'flex-start', flexDirection: 'row', flexWrap: 'wrap', gap: dimensions['Spacings/3'] },
    container: { marginTop: dimensions['Spacings/2'] },
    content: { padding: dimensions['Paddings/Paddings/Cards/16'] },
    description: { color: colors['Schemes/On Surface Variant'] },
    textContent: { flexBasis: TEXT_MIN_WIDTH, flexGrow: 1, flexShrink: 1, gap: dimensions['Spacings/2'] },
    title: { color: colors['Schemes/On Surface'] },
  });

/**
 * Stretches the empty state across the list, with the same 16 card padding that the cards use
 * inside.
 */
export const transactionEmptyStateStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: {
      alignItems: 'stretch',
      justifyContent: 'center',
      padding: dimensions['Paddings/Paddings/Cards/16'],
      width: '100%',
    },
  });

/**
 * The gap between the entries belongs to the content container, so an entry needs no margin and
 * none is left over after the last.
 */
export const transactionListStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({ container: { width: '100%' }, contentContainer: { gap: dimensions['Spacings/2'] } });

/**
 * The button spans the full width on a phone and keeps its own width in the centre elsewhere.
 */
export const transactionLoadMoreStyles = ({ isMobile }: StyleFactoryInput) =>
  StyleSheet.create({ container: { alignItems: isMobile ? 'stretch' : 'center' } });

/**
 * cardContent has neither gap nor padding, so that coloured sections such as actionsContainer
 * reach the card's edges. The sections therefore bring their own padding; a new one without it
 * would touch the border.
 */
export const transactionCardStyles = ({ isMobile, theme: { colors, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    actionsContainer: {
      alignItems: 'flex-start',
      backgroundColor: colors['Schemes/Surface Container'],
      paddingHorizontal: dimensions['Spacings/2'],
      paddingVertical: dimensions['Spacings/1'],
    },
    cardContent: { gap: 0, padding: 0 },
    collapsedContentWrapper: { width: '100%' },
    expandedActionsContainer: { backgroundColor: colors['Schemes/Surface'] },
    expandedContentWrapper: { paddingBottom: dimensions['Paddings/Paddings/Cards/16'], width: '100%' },
    needReceiptSection: {
      paddingBottom: dimensions['Paddings/Paddings/Cards/16'],
      paddingHorizontal: dimensions['Paddings/Paddings/Cards/16'],
    },
    statusLabel: { flexShrink: 1, textAlign: 'left' },
    transactionClaimNumber: { color: colors['Schemes/On Background'] },
    transactionClaimNumberContainer: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: dimensions[isMobile ? 'Spacings/half' : 'Spacings/1'],
    },
    transactionHeader: { gap: dimensions['Spacings/half'], padding: dimensions['Paddings/Paddings/Cards/16'] },
    transactionStatus: { alignItems: 'center', flexDirection: 'row', gap: dimensions['Spacings/half'] },
  });

/**
 * A function without input, so that it can be called like the other factories.
 */
export const needReviewAlertStyles = () => StyleSheet.create({ container: { alignSelf: 'stretch' } });

/**
 * Two bases, `container` and `paySection`, are each spread into a collapsed and an expanded
 * variant, which keeps paddings equal so that the content does not shift when a card opens.
 */
export const transactionInfoStyles = ({ theme: { borderRadius, colors, dimensions } }: StyleFactoryInput) => {
  // Needs `as const` for flexDirection. paySection below goes without it, as it holds no keyword
  // that would widen to string.
  const container = { flexDirection: 'row', padding: dimensions['Paddings/Paddings/Cards/16'] } as const;
  const paySection = {
    backgroundColor: colors['Schemes/On Primary'],
    gap: dimensions['Spacings/1'],
    paddingHorizontal: dimensions['Paddings/Paddings/Cards/16'],
    paddingVertical: dimensions['Paddings/Paddings/Cards/8'],
  };
  // The collapsed and expanded backgrounds use the same tokens as actionsContainer and
  // expandedActionsContainer in transactionCardStyles. Change them together, or the card shows two
  // tones.
  return StyleSheet.create({
    container: { ...container, backgroundColor: colors['Schemes/Surface Container'] },
    containerExpanded: { ...container, backgroundColor: colors['Schemes/Surface'] },
    dateColumn: { width: DATE_COLUMN_WIDTH },
    descriptionColumn: { flex: 1 },
    desktopRow: { flex: 1, flexDirection: 'row', gap: dimensions['Spacings/2'] },
    mobileRows: { flex: 1, gap: dimensions['Spacings/1'] },
    payChip: {
      alignItems: 'center',
      borderRadius: borderRadius['Corner/Small'],
      flexDirection: 'row',
      justifyContent: 'center',
    },
    payLabel: { color: colors['Schemes/On Background'], textAlign: 'center' },
    paySection,
    paySectionExpanded: { ...paySection, alignItems: 'center' },
  });
};

/**
 * The item and its subhead may shrink, so long text breaks inside the row instead of running past
 * its edge.
 */
export const transactionRowStyles = ({ isMobile, theme: { colors, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: { flexDirection: 'row', width: isMobile ? '100%' : undefined },
    transactionItem: { flexShrink: 1, gap: dimensions['Spacings/half'] },
    transactionItemSubhead: { color: colors['Schemes/On Surface Variant'], flexShrink: 1 },
    transactionItemTitleText: { color: colors['Schemes/On Background'] },
  });

/**
 * No bottom padding here: documentButtonContainer and transactionStatusSection bring bottom
 * margins of their own, and a padding would add to them.
 */
export const transactionDetailsStyles = ({ theme: { colors, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: {
      backgroundColor: colors['Schemes/Surface'],
      gap: 0,
      paddingBottom: 0,
      paddingHorizontal: dimensions['Paddings/Paddings/Cards/16'],
      paddingTop: dimensions['Paddings/Paddings/Cards/16'],
      width: '100%',
    },
    documentButtonContainer: {
      alignItems: 'center',
      marginBottom: dimensions['Spacings/3'],
      marginTop: dimensions['Spacings/2'],
      width: '100%',
    },
    transactionStatusSection: { gap: dimensions['Spacings/2'], marginBottom: dimensions['Spacings/2'] },
  });

/**
 * `stacked` holds just the two keys that differ from `container`. It has to come after it in a
 * style array, or the row direction wins.
 */
export const transactionStatusSectionStyles = ({ theme: { borderRadius, colors, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: {
      alignItems: 'center',
      backgroundColor: colors['Schemes/Surface Container Lowest'],
      borderColor: colors['Schemes/Outline Variant'],
      borderRadius: borderRadius['Corner/Medium'],
      borderWidth: 1,
      flexDirection: 'row',
      gap: dimensions['Spacings/2'],
      padding: dimensions['Paddings/Paddings/Cards/16'],
    },
    stacked: { alignItems: 'stretch', flexDirection: 'column' },
    statusContent: { flexGrow: 1, flexShrink: 1, gap: dimensions['Spacings/1'] },
    statusHeaderSubtext: { gap: dimensions['Spacings/half'] },
  });

/**
 * The divider is a view of height 1 with a background colour, not a border, so it takes part in
 * the container's gap and has equal space above and below.
 */
export const transactionTimelineSectionStyles = ({ theme: { colors, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: { gap: dimensions['Spacings/2'], padding: dimensions['Paddings/Paddings/Cards/16'] },
    timelineDivider: { backgroundColor: colors['Schemes/Outline Variant'], height: 1 },
    timelineStepperContainer: { paddingTop: dimensions['Spacings/1'] },
  });

/**
 * The container leaves out a top padding. headerRow adds a bottom padding to the shared base, and
 * when its two texts do not fit on one line they wrap and keep that padding below them.
 */
export const transactionSummaryStyles = ({ theme: { borderRadius, colors, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: {
      backgroundColor: colors['Schemes/Surface Container Lowest'],
      borderRadius: borderRadius['Corner/Medium'],
      gap: 0,
      marginVertical: dimensions['Paddings/Paddings/Cards/12'],
      paddingBottom: dimensions['Paddings/Paddings/Cards/12'],
      paddingHorizontal: dimensions['Paddings/Paddings/Cards/12'],
      width: '100%',
    },
    headerContainer: { gap: dimensions['Spacings/2'] },
    headerLabel: { color: colors['Schemes/On Surface Variant'] },
    headerRow: { ...spread, paddingBottom: dimensions['Paddings/Paddings/Cards/12'] },
    lineItemsContainer: { gap: dimensions['Spacings/2'] },
    sectionHeaderContainer: { gap: dimensions['Spacings/half'] },
    sectionTitle: { color: colors['Schemes/On Surface Variant'] },
    viewTermsButtonContainer: { alignItems: 'flex-start', marginTop: -dimensions['Spacings/half'] },
  });

/**
 * detailRow sets the column gap to 0 after the spread, and the label's marginEnd separates it from
 * the value instead. detailValue grows over the free width and aligns its content to the end, so a
 * value stays at that edge even when it wraps to a line of its own. marginEnd follows the reading
 * direction, unlike marginRight.
 */
export const transactionAccordionItemStyles = ({ theme: { colors, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    borderedList: { borderTopColor: colors['Schemes/Outline Variant'], borderTopWidth: 0 },
    cardContent: { marginBottom: 0, width: '100%' },
    codeValueContainer: {
      columnGap: dimensions['Spacings/1'],
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'flex-end',
    },
    codeRow: { alignItems: 'center' },
    detailLabel: { color: colors['Schemes/On Surface Variant'], marginEnd: dimensions['Spacings/2'] },
    detailRow: {
      ...spread,
      alignItems: 'flex-start',
      columnGap: 0,
      paddingVertical: dimensions['Paddings/Paddings/Cards/8'],
    },
    detailValue: { flexDirection: 'row', flexGrow: 1, flexWrap: 'wrap', justifyContent: 'flex-end' },
    discountText: { color: colors['Schemes/Error'] },
  });

/**
 * The main row has a rule beneath it and padding only above that rule; the space below comes from
 * totalDetailsContainer. Discounts use the same error colour as in transactionAccordionItemStyles,
 * so the two should change together.
 */
export const transactionTotalsSectionStyles = ({ theme: { borderRadius, colors, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    discountText: { color: colors['Schemes/Error'] },
    text: { color: colors['Schemes/On Surface Variant'] },
    totalDetailRow: { ...spread, paddingVertical: dimensions['Paddings/Paddings/Cards/8'] },
    totalDetailsContainer: { paddingTop: dimensions['Paddings/Paddings/Cards/8'] },
    totalRowMain: {
      ...spread,
      borderBottomColor: colors['Schemes/Outline Variant'],
      borderBottomWidth: 1,
      paddingBottom: dimensions['Paddings/Paddings/Cards/8'],
    },
    totalsContainer: {
      backgroundColor: colors['Schemes/Surface Container'],
      borderRadius: borderRadius['Corner/Medium'],
      marginTop: dimensions['Spacings/2'],
      padding: dimensions['Paddings/Paddings/Cards/12'],
    },
  });

/**
 * Codes sit on one line as far as they fit and then wrap. The gap is set for columns alone, so
 * wrapped lines follow each other without extra space.
 */
export const transactionServiceItemsListStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    serviceItemsContainer: {
      alignItems: 'center',
      columnGap: dimensions['Spacings/1'],
      flexDirection: 'row',
      flexWrap: 'wrap',
    },
  });

/**
 * Sets the colour alone; the spacing between codes belongs to transactionServiceItemsListStyles.
 */
export const transactionServiceItemCodeStyles = ({ theme: { colors } }: StyleFactoryInput) =>
  StyleSheet.create({ serviceItem: { color: colors['Schemes/On Surface'] } });

/** The table that a desktop shows in place of the accordions. */
export const costBreakdownStyles = ({ theme: { colors, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    cell: { flex: 1, justifyContent: 'center', minWidth: 0 },
    headerRow: { borderBottomWidth: 2 },
    number: { textAlign: 'right' },
    row: {
      alignItems: 'center',
      borderColor: colors['Schemes/Outline Variant'],
      flexDirection: 'row',
      gap: dimensions['Spacings/2'],
      paddingVertical: dimensions['Paddings/Paddings/Cards/12'],
    },
    ruled: { borderBottomWidth: 1 },
    serviceCell: { flex: 2 },
  });

/**
 * Wrapping is switched off on a phone because the buttons form a column there, and a column that
 * wraps would start a second one beside the first. In the empty card the text has flex 1, so it
 * takes the width left beside its neighbours and breaks within it.
 */
export const transactionDocumentButtonStyles = ({
  isMobile,
  theme: { borderRadius, colors, dimensions },
}: StyleFactoryInput) =>
  StyleSheet.create({
    container: { alignItems: 'stretch', justifyContent: 'center', width: '100%' },
    documentButtonContainer: {
      flexDirection: isMobile ? 'column' : 'row',
      flexWrap: isMobile ? 'nowrap' : 'wrap',
      gap: dimensions['Paddings/Paddings/Cards/24'],
      justifyContent: 'center',
    },
    errorAlert: { marginBottom: dimensions['Spacings/2'], width: '100%' },
    noDocumentsCard: {
      alignItems: 'center',
      alignSelf: 'stretch',
      borderColor: colors['Schemes/Outline Variant'],
      borderRadius: borderRadius['Corner/Medium'],
      borderWidth: 1,
      flexDirection: 'row',
      gap: dimensions['Spacings/2'],
      padding: dimensions['Paddings/Paddings/Cards/16'],
    },
    noDocumentsText: { flex: 1 },
  });

/**
 * In CSS flexbox an item does not by default become narrower than its content. minWidth 0 on
 * linkWrapper lifts that limit, so a long link text breaks inside the row instead of pushing past
 * its edge. The container has no bottom padding, like the one in transactionDetailsStyles.
 */
export const transactionDetailsErrorStyles = ({ theme: { colors, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: {
      backgroundColor: colors['Schemes/Surface'],
      paddingHorizontal: dimensions['Paddings/Paddings/Cards/16'],
      paddingTop: dimensions['Paddings/Paddings/Cards/16'],
    },
    linkContainer: { alignItems: 'center', flexDirection: 'row', gap: dimensions['Spacings/1'] },
    linkWrapper: { flex: 1, minWidth: 0 },
    message: { gap: dimensions['Spacings/half'] },
  });
