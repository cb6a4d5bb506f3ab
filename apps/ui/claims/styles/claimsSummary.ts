/*
 * Turns the theme and the isMobile flag into style sheets for the claims summary: its header,
 * list, resource cards, search, applied filters and filter form. Mobile layouts mostly stack at
 * full width, while wide ones set controls side by side from the widths named at the top. The
 * factories share those widths but no state, so a change of layout needs a new call.
 */
import type { StyleFactoryInput } from '@microapps/shell';
import { StyleSheet } from 'react-native';

const SEARCH_BAR_WIDTH = 343;
/**
 * Used as a flex basis. Items don't shrink by default in React Native, so it also acts as the
 * least width.
 */
const DROPDOWN_MIN_WIDTH = 180;
const DATE_MIN_WIDTH = 140;

export const claimsSummaryStyles = () => StyleSheet.create({ container: { flex: 1 } });

export const claimsSummaryHeaderStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: { gap: dimensions['Spacings/2'] },
    question: { gap: dimensions['Spacings/half'] },
    questions: { gap: dimensions['Spacings/2'] },
  });

export const claimsSummaryListSectionStyles = ({ isMobile, theme: { dimensions } }: StyleFactoryInput) => {
  // Header, rows and footer use the same side padding, which keeps their edges in line; change it
  // here rather than in one of them.
  const side = dimensions[isMobile ? 'Spacings/2' : 'Spacings/3'];
  return StyleSheet.create({
    actions: {
      alignItems: 'center',
      columnGap: dimensions['Spacings/2'],
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
    },
    content: { paddingBottom: dimensions['Spacings/4'] },
    count: { flexShrink: 1 },
    empty: { paddingVertical: dimensions['Spacings/3'] },
    filterArea: { gap: dimensions['Spacings/2'] },
    footer: { gap: dimensions['Spacings/4'], paddingHorizontal: side, paddingTop: dimensions['Spacings/2'] },
    header: {
      gap: dimensions['Spacings/2'],
      paddingBottom: dimensions['Spacings/1'],
      paddingHorizontal: side,
      paddingTop: side,
    },
    loadMore: { alignItems: isMobile ? 'stretch' : 'center', gap: dimensions['Spacings/1'] },
    loadMoreText: { textAlign: 'center' },
    row: { paddingBottom: dimensions['Spacings/2'], paddingHorizontal: side },
  });
};

/**
 * Two cards of 48% leave 4% for the gap: on a row 800 wide they take 384 each and 32 remain. If
 * the gap needs more, flexShrink lets them give way. Without growth a single card keeps its 48%.
 */
export const claimsResourceStyles = ({ isMobile, theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    card: isMobile ? {} : { flexBasis: '48%', flexGrow: 0, flexShrink: 1 },
    cards: { flexDirection: isMobile ? 'column' : 'row', gap: dimensions['Spacings/2'] },
    container: { gap: dimensions['Spacings/2'], width: '100%' },
  });

/**
 * The field takes whatever the other items in the row leave of the container's width.
 */
export const searchBarStyles = ({ isMobile, theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: { gap: dimensions['Spacings/1'], width: isMobile ? '100%' : SEARCH_BAR_WIDTH },
    field: { flex: 1 },
    row: { alignItems: 'center', flexDirection: 'row', gap: dimensions['Spacings/1'] },
  });

export const appliedFiltersStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    chips: { columnGap: dimensions['Spacings/1'], flexDirection: 'row', flexWrap: 'wrap' },
    container: { alignItems: 'flex-start' },
  });

export const chipRowStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({ chips: { gap: dimensions['Spacings/1'] } });

/**
 * Buttons that don't fit on one line wrap, and justifyContent places each line anew: centred on
 * mobile, at the end elsewhere.
 */
export const actionButtonsStyles = ({ isMobile, theme: { colors, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: {
      borderTopColor: colors['Schemes/Outline Variant'],
      borderTopWidth: 1,
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: dimensions['Spacings/1'],
      justifyContent: isMobile ? 'center' : 'flex-end',
      paddingTop: dimensions['Spacings/2'],
    },
  });

/**
 * In a wide row the pair of dates starts at 280 and grows twice as fast as a dropdown, which
 * starts at 180. With 300 to spare between one dropdown and the dates, the dropdown becomes 280
 * and the dates 480. When the starting widths and gaps no longer fit, the row wraps.
 */
export const claimsFilterStyles = ({ isMobile, theme: { dimensions } }: StyleFactoryInput) => {
  const gap = dimensions['Spacings/2'];
  return StyleSheet.create({
    container: { gap },
    date: isMobile ? {} : { flexBasis: DATE_MIN_WIDTH, flexGrow: 1 },
    dates: isMobile ? { gap } : { flexBasis: 2 * DATE_MIN_WIDTH, flexDirection: 'row', flexGrow: 2, gap },
    dropdown: isMobile ? { width: '100%' } : { flexBasis: DROPDOWN_MIN_WIDTH, flexGrow: 1 },
    dropdownRow: isMobile ? { gap } : { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap },
    section: { gap: dimensions['Spacings/half'] },
  });
};
