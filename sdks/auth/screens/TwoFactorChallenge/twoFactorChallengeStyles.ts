/*
 * Builds the styles of the two-factor screen: a section for each channel, its row of icon and
 * name, and the small print beneath. Sizes follow the theme's scale.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const twoFactorChallengeStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    section: { marginBottom: 20 * scale },
    channel: { alignItems: 'center', flexDirection: 'row', gap: 8 * scale },
    channelIcon: { color: colorScheme.midDarkGray, height: 24 * scale, width: 24 * scale },
    channelName: { flexShrink: 1 },
    disclaimer: { color: colorScheme.darkGray, marginTop: 8 * scale },
  });
