/*
 * Builds the style sheets of the supplemental claim screens from the theme. Each export is a
 * function, so colours and sizes follow the theme it is called with. Spacing is multiplied by
 * `scale`, while the divider keeps its width of 1.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const supplementalBenefitClaimStyle = ({ colorScheme }: Theme) =>
  StyleSheet.create({
    completeStatusLabelStyle: { color: colorScheme.dataVis5 },
    inCompleteStatusLabelStyle: { color: colorScheme.dataVis8 },
  });

/**
 * The indent sets follow-up fields apart from their question. At a scale of 1.5 it is 60.
 */
export const supplementalBenefitClaimGeneralQuestionsStyle = ({ scale }: Theme) =>
  StyleSheet.create({ answerContainer: { marginLeft: 40 * scale } });

/**
 * `flex-start` keeps the chosen illnesses and the link at their own width instead of stretching
 * them across the field.
 */
export const multipleChoiceDisplayDrawer = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    categoryContainer: { marginBottom: 24 * scale, rowGap: 4 * scale },
    categoryTitle: { color: colorScheme.secondary },
    treatmentContainer: { alignItems: 'flex-start', rowGap: 4 * scale },
  });

export const facilityProviderInformationStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    disclaimer: { color: colorScheme.darkGray },
    divider: { borderBottomColor: colorScheme.gray, borderBottomWidth: 1, marginBottom: 16 * scale },
    textContainer: { alignItems: 'flex-start', marginBottom: 12 * scale, rowGap: 4 * scale },
  });

/**
 * `flex: 1` gives the fields the width that is left in the row beside their neighbour.
 */
export const dimissableFormStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    container: { alignItems: 'flex-start', flexDirection: 'row', marginBottom: 16 * scale },
    fieldsContainer: { flex: 1, rowGap: 10 * scale },
  });
