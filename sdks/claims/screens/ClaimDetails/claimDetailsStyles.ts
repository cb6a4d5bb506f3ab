/*
 * Styles for the claim page in three factories: the body, the header and the rows. Gaps and
 * paddings are multiplied by the theme's scale, so a row gap of 24 becomes 36 at a scale of 1.5.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * The accordion entry stays outside StyleSheet.create because it is a set of styles by part, with
 * contentContainer one level deeper, and not a single style.
 */
export const claimDetailsStyles = ({ colorScheme, scale }: Theme) => ({
  multipleServiceLineAccordion: { contentContainer: { backgroundColor: colorScheme.lightestGray } },
  ...StyleSheet.create({
    content: { rowGap: 24 * scale },
    section: { rowGap: 8 * scale },
    heading: { marginBottom: 4 * scale },
    alert: { marginBottom: 0 },
    serviceLinesContainer: { marginBottom: 12 * scale },
    claimsCostBreakDownSubContainer: {
      borderLeftColor: colorScheme.lightGray,
      borderLeftWidth: 2,
      paddingLeft: 12 * scale,
      rowGap: 8 * scale,
    },
    price: { color: colorScheme.primary, flexGrow: 1, textAlign: 'right' },
  }),
});

/**
 * The amount box combines row with amountContainer, so a change to row affects both the status
 * line and the box.
 */
export const claimHeaderStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { rowGap: 12 * scale },
    row: {
      alignItems: 'center',
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: 8 * scale,
      justifyContent: 'space-between',
    },
    claimTypeContainer: {
      backgroundColor: colorScheme.utility2,
      borderRadius: 18 * scale,
      paddingHorizontal: 12 * scale,
      paddingVertical: 5 * scale,
    },
    claimTypeText: {
      color: colorScheme.white,
      fontSize: 12 * scale,
      letterSpacing: 0,
      lineHeight: 15 * scale,
      textTransform: 'uppercase',
    },
    amountContainer: { backgroundColor: colorScheme.lightestGray, borderRadius: 12 * scale, padding: 16 * scale },
    amount: { color: colorScheme.primary },
  });

/**
 * A value that doesn't fit beside its label wraps below it, where growing and right alignment keep
 * it at the right edge. The linked charge and the price row borrow these styles and follow any
 * change.
 */
export const claimDetailRowStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    container: {
      alignItems: 'center',
      columnGap: 16 * scale,
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
    },
    label: { flexShrink: 1 },
    value: { flexGrow: 1, flexShrink: 1, textAlign: 'right' },
  });
