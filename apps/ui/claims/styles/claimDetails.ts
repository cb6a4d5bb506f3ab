/*
 * Turns the theme and the isMobile flag into style sheets for the views of a claim's details. The
 * plain objects and helpers at the top are spread into the factories or used as whole styles, so
 * framed cards and label rows look alike, and a change to one reaches every factory that uses it.
 * Where a spread and a key set the same property the later one wins, so overrides stand after the
 * spread. Nothing is kept between calls: another theme or layout needs a new call.
 */
import type { StyleFactoryInput } from '@microapps/shell';
import { StyleSheet } from 'react-native';

/**
 * Without `as const` these values would widen to plain strings, which the style types refuse once
 * the object is spread into a sheet.
 */
const wrappingRow = { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap' } as const;

/**
 * Returns a plain object rather than a sheet, so that factories can spread it and replace single
 * values. Several cards below do so with the gap.
 */
const frame = ({ borderRadius, colors, dimensions }: StyleFactoryInput['theme']) => ({
  backgroundColor: colors['Schemes/Surface Container Lowest'],
  borderColor: colors['Schemes/Outline Variant'],
  borderRadius: borderRadius['Corner/Medium'],
  borderWidth: 1,
  gap: dimensions['Spacings/2'],
  padding: dimensions['Paddings/Paddings/Cards/16'],
});

/** A value that has no room beside its label stands below it. */
const spread = (columnGap: number) =>
  ({
    alignItems: 'flex-start',
    columnGap,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
  }) as const;
/**
 * React Native doesn't shrink items by default, so without this a long label would run past its
 * row instead of breaking into lines.
 */
const spreadLabel = { flexShrink: 1 } as const;

/**
 * On mobile the header stacks, and the payment becomes a wrapping row whose texts share a
 * baseline. On wide layouts the payment stands at the far side of the header, with its lines
 * aligned to the end.
 */
export const claimItemSummaryStyles = ({ isMobile, theme: { colors, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    actions: {
      alignItems: 'flex-start',
      borderTopColor: colors['Schemes/Outline Variant'],
      borderTopWidth: 1,
      paddingHorizontal: dimensions['Spacings/half'],
    },
    claimInfo: { flexGrow: 1, flexShrink: 1, gap: dimensions['Spacings/half'] },
    claimType: { alignItems: 'center', flexDirection: 'row', gap: dimensions['Spacings/half'] },
    details: { backgroundColor: colors['Schemes/Surface'] },
    header: {
      flexDirection: isMobile ? 'column' : 'row',
      gap: dimensions['Spacings/1'],
      justifyContent: 'space-between',
      padding: dimensions['Paddings/Paddings/Cards/16'],
    },
    payment: isMobile
      ? { alignItems: 'baseline', columnGap: dimensions['Spacings/1'], flexDirection: 'row', flexWrap: 'wrap' }
      : { alignItems: 'flex-end' },
    status: { alignItems: 'center', flexDirection: 'row', gap: dimensions['Spacings/half'] },
  });

/**
 * On mobile two fields of 50% share a line, and wideField takes a whole one. On wide layouts the
 * fields stay on one line in equal shares of at most 20%: four fields take 80% and leave the rest
 * empty, five fill the line, and six get about 16.7% each.
 */
export const claimDetailsGridStyles = ({ isMobile, theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    field: isMobile ? { width: '50%' } : { flex: 1, maxWidth: '20%' },
    grid: {
      flexDirection: 'row',
      flexWrap: isMobile ? 'wrap' : 'nowrap',
      padding: dimensions['Paddings/Paddings/Cards/16'],
      rowGap: dimensions['Spacings/2'],
    },
    wideField: { width: '100%' },
  });

/**
 * paddingEnd follows the reading direction, so the space stays between columns in right-to-left
 * layouts too.
 */
export const detailColumnStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({ column: { gap: dimensions['Spacings/half'], paddingEnd: dimensions['Spacings/1'] } });

/**
 * costs sets its gap after spreading the frame, which makes it wider than the timeline's; put
 * before the spread, it would be lost. The links stack in the centre on mobile and form a wrapping
 * row elsewhere.
 */
export const claimsHistorySummaryStyles = ({ isMobile, theme }: StyleFactoryInput) => {
  const { dimensions } = theme;
  return StyleSheet.create({
    container: { gap: dimensions['Spacings/2'], padding: dimensions['Paddings/Paddings/Cards/16'] },
    costs: { ...frame(theme), gap: dimensions['Spacings/3'] },
    linkDivider: { alignSelf: 'center', height: 20 },
    links: isMobile
      ? { alignItems: 'center' }
      : { ...wrappingRow, columnGap: dimensions['Spacings/1'], justifyContent: 'center' },
    timeline: frame(theme),
    wideDivider: { width: '100%' },
  });
};

/**
 * On mobile `!isMobile && …` gives false, and spreading false adds nothing, so the buttons keep
 * the default column there.
 */
export const claimInfoFeedbackStyles = ({ isMobile, theme }: StyleFactoryInput) =>
  StyleSheet.create({
    button: isMobile ? {} : { alignItems: 'center', flexDirection: 'row' },
    // Their targets are larger than their drawings, and reach into the padding.
    buttons: { marginBottom: -8, ...(!isMobile && { ...wrappingRow, columnGap: theme.dimensions['Spacings/half'] }) },
    container: frame(theme),
    verticalDivider: { alignSelf: 'center', height: 20 },
  });

/**
 * The gap stands in both branches, so buttons stay apart whether they stack or wrap onto further
 * lines.
 */
export const claimEobDetailsStyles = ({ isMobile, theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    buttons: isMobile ? { gap: dimensions['Spacings/1'] } : { ...wrappingRow, gap: dimensions['Spacings/1'] },
    container: { gap: dimensions['Spacings/1'] },
  });

/**
 * wideCell takes the width that the other cells of its row leave. Its paddingTop is more specific
 * than the padding of cell, so it wins where both are applied, in whichever order.
 */
export const commonDataTableStyles = ({ theme: { colors, dimensions } }: StyleFactoryInput) => {
  // Shared by ruledRow and totalRow, so that the two rules in a table match.
  const line = { borderTopColor: colors['Schemes/Outline Variant'], borderTopWidth: 1 };
  return StyleSheet.create({
    cell: { padding: dimensions['Spacings/1'] },
    content: { gap: dimensions['Spacings/2'] },
    descriptionRow: { paddingBottom: dimensions['Spacings/half'] },
    headerRow: { alignItems: 'flex-end' },
    row: { alignItems: 'center', flexDirection: 'row' },
    ruledRow: line,
    titles: { gap: dimensions['Spacings/half'] },
    totalRow: { ...line, backgroundColor: colors['Schemes/Surface Container'] },
    wideCell: { flex: 1, paddingTop: 0 },
  });
};

/**
 * Items flow like words and wrap; columnGap parts neighbours but adds no space between the lines.
 */
export const serviceItemsListStyles = () =>
  StyleSheet.create({ list: { columnGap: 6, flexDirection: 'row', flexWrap: 'wrap' } });

export const serviceDescriptionStyles = () => StyleSheet.create({ container: { gap: 2 } });

export const claimSummaryCardStyles = ({ theme }: StyleFactoryInput) =>
  StyleSheet.create({
    container: { ...frame(theme), gap: theme.dimensions['Spacings/1'] },
    header: { gap: theme.dimensions['Spacings/1'] },
    labels: spread(theme.dimensions['Spacings/2']),
  });

/**
 * A value that wraps is alone on its line, where space-between would put it at the start; the
 * automatic start margin keeps it at the end. The 70% limit makes a long value break into lines
 * rather than fill the row.
 */
export const accordionItemStyles = ({ theme: { colors, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    details: { gap: dimensions['Spacings/1'] },
    label: spreadLabel,
    openItem: {
      borderTopColor: colors['Schemes/Outline Variant'],
      borderTopWidth: 1,
      gap: dimensions['Spacings/1'],
      paddingVertical: dimensions['Spacings/1'],
    },
    row: spread(dimensions['Spacings/2']),
    value: { alignItems: 'flex-end', marginStart: 'auto', maxWidth: '70%' },
  });

/**
 * The main row draws its rule below itself, unlike the total in claimsTotalCardStyles, which has
 * its rule above.
 */
export const totalsSectionStyles = ({ theme: { borderRadius, colors, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: {
      backgroundColor: colors['Schemes/Surface Container'],
      borderRadius: borderRadius['Corner/Small'],
      gap: dimensions['Spacings/1'],
      padding: dimensions['Paddings/Paddings/Cards/16'],
    },
    label: spreadLabel,
    mainRow: {
      borderBottomColor: colors['Schemes/Outline Variant'],
      borderBottomWidth: 1,
      paddingBottom: dimensions['Spacings/1'],
    },
    row: spread(dimensions['Spacings/2']),
  });

export const claimsTotalCardStyles = ({ theme }: StyleFactoryInput) =>
  StyleSheet.create({
    container: { ...frame(theme), gap: theme.dimensions['Spacings/1'] },
    label: spreadLabel,
    row: spread(theme.dimensions['Spacings/2']),
    total: {
      alignItems: 'center',
      borderTopColor: theme.colors['Schemes/Outline Variant'],
      borderTopWidth: 1,
      paddingTop: theme.dimensions['Spacings/2'],
    },
  });

/**
 * The automatic start margin holds the amount at the end of the row, even when it has wrapped
 * below its label.
 */
export const breakdownRowStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    amount: { marginStart: 'auto', textAlign: 'right' },
    card: { gap: dimensions['Spacings/1'], padding: dimensions['Paddings/Paddings/Cards/16'] },
    label: spreadLabel,
    row: spread(dimensions['Spacings/2']),
  });

export const whatYouPaySectionStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({ header: { ...spread(dimensions['Spacings/2']), paddingBottom: dimensions['Spacings/1'] } });

/**
 * The frame belongs to mobile alone; elsewhere the container gives just the spacing between its
 * parts.
 */
export const pharmacyCostBreakdownStyles = ({ isMobile, theme }: StyleFactoryInput) =>
  StyleSheet.create({ container: isMobile ? frame(theme) : { gap: theme.dimensions['Spacings/2'] } });

/**
 * On mobile an item keeps half the line and doesn't grow, so an odd last one leaves the other half
 * empty. On wide layouts items take their content's width and share what is left. wideItem must
 * follow item in a style list, since both set the width on mobile.
 */
export const prescriptionDetailsStyles = ({ isMobile, theme }: StyleFactoryInput) =>
  StyleSheet.create({
    container: frame(theme),
    item: {
      flexGrow: isMobile ? 0 : 1,
      gap: 2,
      paddingEnd: theme.dimensions['Spacings/1'],
      width: isMobile ? '50%' : undefined,
    },
    items: { flexDirection: 'row', flexWrap: 'wrap', rowGap: theme.dimensions['Spacings/2'] },
    wideItem: { width: '100%' },
  });
