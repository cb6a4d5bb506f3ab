import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

const incentivesScreenStyles = () =>
  StyleSheet.create({
    container: { flex: 1 },
    comingSoon: { textAlign: 'center' },
    picture: { alignSelf: 'center', marginVertical: 20 },
  });

const incentivesPlanSelectionStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    container: { flexGrow: 1 },
    header: { marginBottom: 20 * scale },
    buttons: { gap: 5 * scale, marginTop: 'auto' },
    cancel: { alignSelf: 'center' },
  });

export const defaultStyles = (theme: Theme) => ({
  incentives: incentivesScreenStyles(),
  incentivesPlanSelection: incentivesPlanSelectionStyles(theme),
});

export type IncentivesStyles = ReturnType<typeof defaultStyles>;
