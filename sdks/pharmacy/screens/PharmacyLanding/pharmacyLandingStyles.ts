/*
 * Builds the style sheets for the landing screen and its sections from the theme. Each export is a
 * function of the theme, so colours and sizes follow the host app. Spacing is mostly multiplied by
 * `scale`, while hairline borders are left unscaled to stay as thin as the device can draw.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

/**
 * With a `scale` of 1.5, the heading's bottom margin of 10 becomes 15. The order screen also uses
 * `container` and `disclaimer` from this sheet.
 */
export const pharmacyLandingStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    container: { flex: 1 },
    menuBar: {
      alignItems: 'center',
      flexDirection: 'row',
      justifyContent: 'space-between',
      borderBottomColor: colorScheme.gray,
      borderBottomWidth: StyleSheet.hairlineWidth,
      backgroundColor: colorScheme.white,
      minHeight: MIN_TOUCH_TARGET + 8,
      paddingHorizontal: layout.paddingHorizontal,
    },
    menuIcon: { color: colorScheme.darkGray, height: 21 * scale, width: 21 * scale },
    orderStatusBand: { backgroundColor: colorScheme.dataVis4, paddingHorizontal: layout.paddingHorizontal },
    heading: { marginBottom: 10 * scale, marginTop: 12 * scale },
    disclaimer: { marginTop: 10 * scale },
  });

export const yourPharmacyActionStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    intro: { color: colorScheme.utility1, textAlign: 'center' },
    button: { marginTop: 14 * scale },
  });

/**
 * `flexWrap` lets the button drop below a label that leaves it too little room; the label's bottom
 * margin then separates the two.
 */
export const makePaymentSectionStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    account: {
      alignItems: 'center',
      flexDirection: 'row',
      justifyContent: 'space-between',
      borderBottomColor: colorScheme.gray,
      borderBottomWidth: StyleSheet.hairlineWidth,
      columnGap: 10 * scale,
      flexWrap: 'wrap',
      paddingTop: 10 * scale,
    },
    label: { marginBottom: 10 * scale },
  });

/**
 * `flex: 1` on the drug name makes a long name wrap within its own space instead of pushing the
 * checkbox out of the row.
 */
export const prescriptionDataStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: {
      borderBottomColor: colorScheme.gray,
      borderBottomWidth: StyleSheet.hairlineWidth,
      gap: 2 * scale,
      marginBottom: 12 * scale,
    },
    line: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', columnGap: 12 * scale },
    facts: {
      alignItems: 'center',
      flexDirection: 'row',
      justifyContent: 'space-between',
      columnGap: 12 * scale,
      flexWrap: 'wrap',
    },
    drugName: { color: colorScheme.secondary, flex: 1 },
  });
