import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

const row = { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' } as const;

const rule = ({ gray }: Theme['colorScheme']) => ({
  borderBottomColor: gray,
  borderBottomWidth: StyleSheet.hairlineWidth,
});

const pharmacyLandingStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    container: { flex: 1 },
    menuBar: {
      ...row,
      ...rule(colorScheme),
      backgroundColor: colorScheme.white,
      minHeight: MIN_TOUCH_TARGET + 8,
      paddingHorizontal: layout.paddingHorizontal,
    },
    menuIcon: { color: colorScheme.darkGray, height: 21 * scale, width: 21 * scale },
    orderStatusBand: { backgroundColor: colorScheme.dataVis4, paddingHorizontal: layout.paddingHorizontal },
    heading: { marginBottom: 10 * scale, marginTop: 12 * scale },
    disclaimer: { marginTop: 10 * scale },
  });

const yourPharmacyActionStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    intro: { color: colorScheme.utility1, textAlign: 'center' },
    button: { marginTop: 14 * scale },
  });

const makePaymentSectionStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    account: { ...row, ...rule(colorScheme), columnGap: 10 * scale, flexWrap: 'wrap', paddingTop: 10 * scale },
    label: { marginBottom: 10 * scale },
  });

const prescriptionDataStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { ...rule(colorScheme), gap: 2 * scale, marginBottom: 12 * scale },
    line: { ...row, columnGap: 12 * scale },
    facts: { ...row, columnGap: 12 * scale, flexWrap: 'wrap' },
    drugName: { color: colorScheme.secondary, flex: 1 },
  });

const ordersDetailStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    header: { ...row, flexWrap: 'wrap', gap: 8 * scale },
    date: { color: colorScheme.info, marginTop: 2 * scale },
    prescription: { gap: 2 * scale, marginTop: 12 * scale },
    note: { color: colorScheme.darkGray },
    paymentProblem: { marginBottom: -12 * scale, marginTop: 12 * scale },
  });

const searchAndFilterStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    summary: { ...row, columnGap: 12 * scale, flexWrap: 'wrap', marginVertical: 8 * scale },
    filterLabel: { textTransform: 'uppercase' },
  });

export const defaultStyles = (theme: Theme) => ({
  actionStyle: yourPharmacyActionStyles(theme),
  makePaymentStyle: makePaymentSectionStyles(theme),
  ordersDetail: ordersDetailStyles(theme),
  pharmacyLanding: pharmacyLandingStyles(theme),
  prescriptionStyle: prescriptionDataStyles(theme),
  searchAndFilter: searchAndFilterStyles(theme),
});

export type PharmacyStyles = ReturnType<typeof defaultStyles>;
