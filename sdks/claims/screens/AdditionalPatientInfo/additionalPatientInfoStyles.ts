/*
 * Builds the styles of the insurance list, the type choice and the insurance form from the theme,
 * multiplying the fixed spacings by its scale.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * The details claim 55% of the card's row and grow from there, and whatever does not fit beside
 * them wraps below.
 */
export const additionalInsuranceCoverageStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { rowGap: 10 * scale },
    additionalHealthInsuranceTitle: { color: colorScheme.secondary },
    addLink: { alignItems: 'flex-start' },
    card: { alignItems: 'center', columnGap: 8 * scale, flexDirection: 'row', flexWrap: 'wrap', marginBottom: 0 },
    coverageDetails: { flexBasis: '55%', flexGrow: 1, rowGap: 2 * scale },
  });

export const additionalInsuranceTypeStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    labelContainer: { paddingVertical: 6 * scale, rowGap: 2 * scale },
    radioContainer: { marginBottom: 20 * scale, marginTop: 8 * scale },
  });

export const additionalInsuranceFormStyles = ({ scale }: Theme) =>
  StyleSheet.create({ container: { marginTop: 8 * scale } });
