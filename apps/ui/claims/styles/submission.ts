/*
 * Factories that turn the shell's theme and layout flags into the sheets for starting, filling in
 * and confirming a claim. Plain columns that differ only in their gap share one helper, and the
 * others build their own sheet. Multi-column layouts rely on percentages that add up to less than
 * 100, so that the gaps still fit on the line. Changing a percentage, a gap or a minimum width can
 * therefore change how many items stand side by side.
 */
import type { StyleFactoryInput } from '@microapps/shell';
import { StyleSheet } from 'react-native';

const FORM_WIDTH = 880;
/**
 * The width of both buttons together, gap included. Each has `flex: 1` on desktop, so they share
 * what is left: with a gap of 16, for example, each would be (462 - 16) / 2 = 223 wide.
 */
const WIDE_ACTIONS = 462;

/**
 * Takes the gap already looked up, not the theme, so that factories with different tokens can
 * share it.
 */
const column = (gap: number) => StyleSheet.create({ container: { gap } });
const narrowColumn = ({ theme: { dimensions } }: StyleFactoryInput) => column(dimensions['Spacings/1']);
const wideColumn = ({ theme: { dimensions } }: StyleFactoryInput) => column(dimensions['Spacings/2']);

/**
 * The same function as `radioColumnStyles`, so a change to `narrowColumn` reaches both. Give one
 * of them its own factory if only that one has to differ.
 */
export const attachmentFieldStyles = narrowColumn;
export const dynamicFieldStyles = ({ isMobile, theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: { gap: dimensions['Spacings/1'] },
    dateInput: { width: isMobile ? '100%' : '49%' },
    limit: { paddingHorizontal: dimensions['Spacings/2'] },
    radioRow: { columnGap: dimensions['Spacings/4'], flexDirection: 'row', flexWrap: 'wrap' },
  });
export const radioColumnStyles = narrowColumn;
export const repeatableGroupStyles = wideColumn;
export const stepContentStyles = ({ theme: { dimensions } }: StyleFactoryInput) => column(dimensions['Spacings/3']);
/**
 * `alignSelf` on `time` overrides the container's `alignItems`: the block spans the whole width,
 * while its own children still start at the left.
 */
export const timeFieldStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: { alignItems: 'flex-start', gap: dimensions['Spacings/1'] },
    time: { alignItems: 'flex-start', alignSelf: 'stretch' },
  });

/**
 * Three options of 32% take 96% of a line, but the minimum of 300 decides on narrower widths.
 * Three need at least 900, so a group 880 wide shows two to a line, and one narrower than 600
 * shows one.
 */
export const checkboxGroupStyles = ({ isMobile, theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: { gap: dimensions['Spacings/1'] },
    option: isMobile ? { width: '100%' } : { flexBasis: '32%', minWidth: 300 },
    options: { flexDirection: 'row', flexWrap: 'wrap' },
  });

/**
 * Two cells of 45% leave 10% for the gap and then grow to fill the line; a third never fits. A
 * last cell without a neighbour grows over the whole line.
 */
export const entryCardsStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    cell: { flexBasis: '45%', flexGrow: 1 },
    wideCell: { width: '100%' },
    grid: { flexDirection: 'row', flexWrap: 'wrap', gap: dimensions['Spacings/2'] },
  });

export const groupRendererStyles = ({ theme: { borderRadius, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: { gap: dimensions['Spacings/2'] },
    helpText: { borderRadius: borderRadius['Corner/Small'], padding: dimensions['Paddings/Paddings/Cards/12'] },
  });

/**
 * Two cells of 49% leave 2% between them, which `space-between` puts in the middle. That is why
 * only `rowGap` is set: a column gap wider than 2% would push the second cell onto the next line.
 * A half cell alone on its line stays at the left.
 */
export const regularGroupContentStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    fullCell: { width: '100%' },
    halfCell: { flexShrink: 0, width: '49%' },
    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      rowGap: dimensions['Spacings/3'],
    },
  });

export const questionnaireFormStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: { padding: dimensions['Paddings/Page/16'] },
    steps: { gap: dimensions['Spacings/3'], maxWidth: FORM_WIDTH },
  });

export const supplementalClaimFormStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    patient: { alignSelf: 'stretch', gap: dimensions['Spacings/half'], padding: dimensions['Paddings/Page/16'] },
  });

export const claimsSubmissionLandingStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    content: { gap: dimensions['Spacings/3'], padding: dimensions['Paddings/Page/16'] },
    header: { gap: dimensions['Spacings/1'] },
  });

/**
 * On desktop three cards start at 30% each, which leaves 10% for two gaps, and grow to 32% at
 * most. The cap keeps a lone card in the last line from spreading over it. Cards in a line stretch
 * to the same height, and the growing description moves the buttons to the bottom. Elsewhere the
 * spread of `false` adds nothing and the cards stack.
 */
export const claimSubmissionTypesStyles = ({ isDesktop, theme: { borderRadius, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    button: { width: '100%' },
    card: {
      borderRadius: borderRadius['Corner/Large'],
      ...(isDesktop && { flexBasis: '30%', flexGrow: 1, maxWidth: '32%' }),
    },
    cardList: {
      gap: dimensions['Spacings/2'],
      ...(isDesktop && { alignItems: 'stretch', flexDirection: 'row', flexWrap: 'wrap' }),
    },
    description: { flexGrow: 1 },
  });

export const claimSubmissionActionsStyles = ({ theme: { borderRadius, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: {
      borderRadius: borderRadius['Corner/Large'],
      gap: dimensions['Spacings/2'],
      padding: dimensions['Paddings/Paddings/Cards/16'],
    },
  });

/**
 * `flex: 1` divides the width between the buttons only while they stand in a row. In the stacked
 * layout it would act on their height, so there the action has no style.
 */
export const claimsSubmissionFormTypeSelectionStyles = ({ isDesktop, theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    action: isDesktop ? { flex: 1 } : {},
    actions: isDesktop
      ? { alignSelf: 'flex-end', flexDirection: 'row', gap: dimensions['Spacings/2'], width: WIDE_ACTIONS }
      : { alignSelf: 'stretch', flexDirection: 'column', gap: dimensions['Spacings/1'] },
    container: { flex: 1 },
    content: { gap: dimensions['Spacings/3'], maxWidth: FORM_WIDTH, padding: dimensions['Paddings/Page/16'] },
  });

export const hostSubmissionStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: { padding: dimensions['Paddings/Page/16'], paddingTop: dimensions['Spacings/8'] },
  });

/**
 * The fixed button widths are capped at 100%, so on a screen with less than 343 of room the
 * stacked buttons narrow instead of overflowing.
 */
export const submissionConfirmationStyles = ({ isDesktop, theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    action: { maxWidth: '100%', width: isDesktop ? 311 : 343 },
    actions: {
      alignItems: 'center',
      flexDirection: isDesktop ? 'row' : 'column',
      gap: dimensions['Spacings/2'],
      justifyContent: 'center',
      padding: dimensions['Paddings/Paddings/Cards/16'],
    },
    card: { alignSelf: 'stretch', borderRadius: 0 },
    centered: { textAlign: 'center' },
    content: { padding: dimensions['Paddings/Page/16'] },
    texts: { alignItems: 'center' },
  });
