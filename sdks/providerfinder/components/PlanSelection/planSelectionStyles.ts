/*
 * Holds the styles for the plan drawer and for the plan blocks inside it, with sizes multiplied by
 * the theme's scale.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const planSelectionStyles = ({ scale }: Theme) =>
  StyleSheet.create({ defaultPlanName: { marginBottom: 80 * scale, textTransform: 'uppercase' } });

/**
 * The circle and tag entries are nested by the part they style, so they stay outside
 * StyleSheet.create, which takes flat styles. The empty entries keep the names that
 * ContractDetails refers to.
 */
export const contractDetailsStyles = ({ colorScheme, scale }: Theme) => ({
  ...StyleSheet.create({
    container: { rowGap: 6 * scale },
    includesLabel: { fontWeight: 'bold' },
    memberContainer: { alignItems: 'center', columnGap: 6 * scale, flexDirection: 'row' },
    memberListContainer: { columnGap: 12 * scale, flexDirection: 'row', flexWrap: 'wrap', rowGap: 6 * scale },
    planLabel: {},
    planNames: {},
    year: {},
  }),
  circle: { container: { backgroundColor: colorScheme.white, borderColor: colorScheme.darkGray, borderWidth: 1 } },
  effectiveDateTag: {
    label: { color: colorScheme.darkGray },
    textColors: { pending: colorScheme.darkGray },
  },
});
