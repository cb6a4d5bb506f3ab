/*
 * Turns the theme and the isMobile flag into style sheets for the EOB screens: the landing with
 * its cards, the pharmacy summary, and the summary list with its header, filters, section bands
 * and claim rows. pageSide gives several pages the same side padding, and the constants at the top
 * hold sizes for the bands, dropdown, search and text. Factories that call pageSide take the whole
 * input so that they can pass it on; the others take it apart at once. No state is kept between
 * calls.
 */
import type { StyleFactoryInput } from '@microapps/shell';
import { StyleSheet } from 'react-native';

/**
 * Used as a minimum, so bands and the toggle can still grow with larger text.
 */
const BAND_HEIGHT = 48;
const DROPDOWN_HEIGHT = 56;
const SEARCH_WIDTH = 343;
const TEXT_MAX_WIDTH = 840;

/**
 * Pages that use this keep the same side edges; it is narrower on mobile.
 */
const pageSide = ({ isMobile, theme: { dimensions } }: StyleFactoryInput) =>
  dimensions[isMobile ? 'Spacings/2' : 'Spacings/3'];

/**
 * Three cards of 33.3333% fit on one line because their spacing is padding inside that width. A
 * gap between them would push the sum past 100% and wrap the third card.
 */
export const eobLandingStyles = (input: StyleFactoryInput) => {
  // Every card is padded by the gutter and the grid's negative margin takes it back at the edges.
  // With a gutter of 8, cards stand 16 apart while the outer ones still line up with the content
  // around the grid.
  const gutter = input.theme.dimensions['Spacings/1'];
  return StyleSheet.create({
    cardFull: { padding: gutter, width: '100%' },
    cardThird: { flexGrow: 0, flexShrink: 0, padding: gutter, width: '33.3333%' },
    content: { gap: input.theme.dimensions['Spacings/2'], padding: pageSide(input) },
    grid: { alignItems: 'stretch', flexDirection: 'row', flexWrap: 'wrap', margin: -gutter },
  });
};

/**
 * The card grows to fill its cell, and the automatic top margin pushes the actions to the bottom,
 * so buttons line up in cards of equal height. On wide layouts the spread of false adds nothing.
 */
export const eobCardStyles = ({ isMobile }: StyleFactoryInput) =>
  StyleSheet.create({
    actions: { marginTop: 'auto', ...(isMobile && { alignItems: 'stretch', flexDirection: 'column' }) },
    card: { flexGrow: 1 },
    content: { paddingTop: 0 },
  });

export const eobLandingHeaderStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: { alignItems: 'flex-start', gap: dimensions['Spacings/1'], maxWidth: TEXT_MAX_WIDTH },
  });

export const understandYourEobStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: { gap: dimensions['Spacings/2'] },
    section: { flexShrink: 1 },
  });

/**
 * In the mobile column, stretch lets the items fill the width; in the wide row the dropdown takes
 * 60% and the rest stays free for what stands beside it.
 */
export const dateRangeFilterStyles = ({ isMobile, theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: { gap: dimensions['Spacings/1'] },
    dropdown: { minHeight: DROPDOWN_HEIGHT, width: isMobile ? '100%' : '60%' },
    row: {
      alignItems: isMobile ? 'stretch' : 'center',
      flexDirection: isMobile ? 'column' : 'row',
      gap: dimensions['Spacings/2'],
    },
  });

/**
 * The dates stand side by side while they fit and wrap below one another when they don't.
 */
export const statementDatesStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: { gap: dimensions['Spacings/1'] },
    dates: { columnGap: dimensions['Spacings/4'], flexDirection: 'row', flexWrap: 'wrap' },
  });

/**
 * flexGrow lets the background reach down the full height when there is little content. The width
 * stops at 840, however wide the page is.
 */
export const eobPharmacySummaryStyles = (input: StyleFactoryInput) => {
  const { colors, dimensions } = input.theme;
  return StyleSheet.create({
    content: {
      backgroundColor: colors['Schemes/Surface Container Lowest'],
      flexGrow: 1,
      gap: dimensions['Spacings/3'],
      maxWidth: TEXT_MAX_WIDTH,
      padding: pageSide(input),
    },
    notes: { gap: dimensions['Spacings/1'] },
    toggle: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: BAND_HEIGHT },
  });
};

/**
 * Only the inner desktopScroll has side padding, so the container itself still spans the full
 * width.
 */
export const eobSummaryListStyles = (input: StyleFactoryInput) =>
  StyleSheet.create({
    container: { flex: 1 },
    desktopScroll: {
      gap: input.theme.dimensions['Spacings/2'],
      paddingBottom: input.theme.dimensions['Spacings/4'],
      paddingHorizontal: pageSide(input),
    },
  });

/**
 * paddingTop outranks padding, so the wide header keeps its top space although its padding is 0.
 * The field grows only on mobile, where search is a row; in the wide column the same flex would
 * act on its height.
 */
export const eobSummaryListHeaderStyles = ({ isMobile, theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: {
      gap: dimensions['Spacings/2'],
      padding: isMobile ? dimensions['Spacings/2'] : 0,
      paddingTop: dimensions[isMobile ? 'Spacings/2' : 'Spacings/3'],
    },
    field: isMobile ? { flex: 1 } : {},
    search: isMobile
      ? { alignItems: 'flex-end', flexDirection: 'row', gap: dimensions['Spacings/1'] }
      : { alignItems: 'flex-start', gap: dimensions['Spacings/2'] },
  });

export const eobSearchClaimStyles = ({ isMobile, theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({ container: { gap: dimensions['Spacings/1'], width: isMobile ? '100%' : SEARCH_WIDTH } });

export const eobFiltersStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    card: { alignSelf: 'stretch', marginBottom: dimensions['Spacings/1'] },
    trigger: { marginBottom: dimensions['Spacings/half'] },
  });

export const eobSummaryHeaderStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: { gap: dimensions['Spacings/1'] },
    title: { flex: 1 },
    titleRow: { alignItems: 'flex-start', flexDirection: 'row', gap: dimensions['Spacings/2'] },
  });

/**
 * On wide layouts the automatic start margin moves the section to the end of its row, and flex-end
 * keeps wrapped lines there too. flexShrink lets it become narrower than its content, which is
 * what makes it wrap.
 */
export const paperlessEobSectionStyles = ({ isMobile, theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: isMobile
      ? { alignItems: 'flex-start' }
      : {
          alignItems: 'center',
          columnGap: dimensions['Spacings/1'],
          flexDirection: 'row',
          flexShrink: 1,
          flexWrap: 'wrap',
          justifyContent: 'flex-end',
          marginStart: 'auto',
        },
    text: { textAlign: isMobile ? 'left' : 'right' },
  });

export const eobSummaryCardStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    content: { paddingBottom: dimensions['Spacings/4'] },
    empty: { padding: dimensions['Spacings/3'] },
  });

export const eobSectionHeaderStyles = ({ theme: { colors, dimensions } }: StyleFactoryInput) => {
  // Shared by the date and month bands, which differ in background alone. `as const` keeps
  // 'center' from widening to a string that the style types refuse.
  const band = {
    justifyContent: 'center',
    minHeight: BAND_HEIGHT,
    paddingHorizontal: dimensions['Spacings/2'],
    paddingVertical: dimensions['Spacings/1'],
  } as const;
  return StyleSheet.create({
    date: { ...band, backgroundColor: colors['Schemes/Surface Container High'] },
    month: { ...band, backgroundColor: colors['Schemes/Surface Container'] },
  });
};

export const eobItemCardStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({ card: { margin: dimensions['Spacings/2'] } });

/**
 * Two columns of 40% share a line and grow to fill it; a third would need 120% and wraps. Left
 * alone on the last line, it grows to the full width.
 */
export const claimDetailsRowStyles = ({ theme: { colors, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    amount: {
      backgroundColor: colors['Schemes/Surface Container Lowest'],
      paddingVertical: dimensions['Spacings/half'],
      textAlign: 'center',
    },
    column: { flexBasis: '40%', flexGrow: 1 },
    wide: { width: '100%' },
    container: { gap: dimensions['Spacings/1'], padding: dimensions['Spacings/2'] },
    row: {
      columnGap: dimensions['Spacings/2'],
      flexDirection: 'row',
      flexWrap: 'wrap',
      rowGap: dimensions['Spacings/1'],
    },
  });

/**
 * A cell starts at its content's width but can shrink, and never exceeds its parent, so long text
 * breaks into lines.
 */
export const eobSummaryTableStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    cell: { alignItems: 'flex-start', flexShrink: 1, maxWidth: '100%' },
    container: { gap: dimensions['Spacings/2'] },
    more: { alignItems: 'center' },
  });
