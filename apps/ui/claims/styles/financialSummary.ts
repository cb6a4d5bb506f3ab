/*
 * Factories that turn the shell's theme and layout flags into React Native style sheets. The
 * distances come from theme tokens, while the two constants and the bottom padding of 100 are
 * fixed numbers. The `row` entries of the first three sheets push their children to opposite edges
 * and wrap when the width runs out; the progress bar's `row` stays on one line.
 */
import type { StyleFactoryInput } from '@microapps/shell';
import { StyleSheet } from 'react-native';

/**
 * A minimum, not a fixed width: a longer amount widens its column and the `flex: 1` bar gives up
 * the space. Bars stacked above each other end at the same place only while their amounts fit into
 * 90.
 */
const AMOUNT_MIN_WIDTH = 90;
const CONTENT_MAX_WIDTH = 840;

/**
 * `paddingBottom` wins over `padding` for that one side, so the bottom stays at 100 on every
 * layout. When neither flag is set, the content gets the wider padding but the progress part gets
 * no top padding.
 */
export const financialSummaryStyles = ({ isDesktop, isMobile, theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    callToAction: { alignItems: 'center' },
    card: { gap: dimensions['Spacings/half'] },
    content: {
      gap: dimensions['Spacings/3'],
      maxWidth: CONTENT_MAX_WIDTH,
      padding: dimensions[isMobile ? 'Spacings/2' : 'Spacings/3'],
      paddingBottom: 100,
    },
    header: { gap: dimensions['Spacings/half'] },
    progress: { gap: dimensions['Spacings/2'], paddingTop: isDesktop ? dimensions['Spacings/1'] : 0 },
    row: {
      columnGap: dimensions['Spacings/2'],
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
    },
  });

/**
 * `marginBottom: 0` takes back one side of `margin`, which leaves the distance below the card to
 * whatever lays the cards out.
 */
export const financialSummaryCardStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    card: { gap: dimensions['Spacings/1'], margin: dimensions['Spacings/2'], marginBottom: 0 },
    heading: { alignItems: 'center', columnGap: dimensions['Spacings/2'], flexDirection: 'row' },
    names: { flex: 1 },
    row: {
      columnGap: dimensions['Spacings/2'],
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
    },
  });

/**
 * React Native's default `flexShrink` is 0. Without the 1 here, a label longer than the row would
 * run past its edge instead of breaking into lines.
 */
export const financialBreakdownAccordionStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    label: { flexShrink: 1 },
    row: {
      columnGap: dimensions['Spacings/2'],
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      paddingVertical: dimensions['Spacings/half'],
    },
  });

export const financialSummaryProgressBarStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    amount: { minWidth: AMOUNT_MIN_WIDTH, textAlign: 'right' },
    bar: { flex: 1 },
    container: { gap: dimensions['Spacings/half'] },
    row: { alignItems: 'center', flexDirection: 'row', gap: dimensions['Spacings/1'] },
  });
