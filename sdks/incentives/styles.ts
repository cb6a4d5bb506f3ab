import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

const incentivesScreenStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { backgroundColor: colorScheme.white, flex: 1 },
    backBar: { alignItems: 'flex-start', backgroundColor: colorScheme.secondary, paddingHorizontal: 12 * scale },
  });

const incentivesPlanSelectionStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    header: { marginBottom: 20 * scale },
    buttons: { marginTop: 'auto' },
    cancel: { alignSelf: 'center' },
  });

export const defaultStyles = (theme: Theme) => ({
  incentives: incentivesScreenStyles(theme),
  incentivesPlanSelection: incentivesPlanSelectionStyles(theme),
});

export type IncentivesStyles = ReturnType<typeof defaultStyles>;
