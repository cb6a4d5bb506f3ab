/*
 * Gathers the default styles of the care screens into one theme-dependent object, keyed by the
 * names that screens use to pick their part.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

import { virtualCareCardStyles, virtualCareHubStyles } from './screens/VirtualCareHub/virtualCareStyles';

export const defaultStyles = (theme: Theme) => ({
  careLanding: StyleSheet.create({ content: { paddingTop: 20 * theme.scale } }),
  virtualCareCard: virtualCareCardStyles(theme),
  virtualCareHub: virtualCareHubStyles(theme),
});

export type CareStyles = ReturnType<typeof defaultStyles>;
