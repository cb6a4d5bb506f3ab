/*
 * Builds the styles of the provider card from the theme's colours and scale. Most sizes are
 * multiplied by the scale, so the card grows as a whole.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * The badge lies over the avatar: at scale 1 it covers 30 to 48 across and 28 to 46 down, and its
 * radius exceeds half its size, which makes it round. The card has no padding, so pressable and
 * footer each set their own, and the press area reaches the card's edge.
 */
export const providerCardStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    badge: {
      alignItems: 'center',
      backgroundColor: colorScheme.success,
      borderColor: colorScheme.white,
      borderRadius: 100,
      borderWidth: 1 * scale,
      height: 18 * scale,
      justifyContent: 'center',
      left: 30 * scale,
      position: 'absolute',
      top: 28 * scale,
      width: 18 * scale,
    },
    badgeIcon: { color: colorScheme.white, height: 10 * scale, width: 10 * scale },
    card: { marginBottom: 0, padding: 0 },
    cost: { color: colorScheme.darkestGray },
    details: { flex: 1, rowGap: 4 * scale },
    footer: { paddingBottom: 14 * scale, paddingHorizontal: 16 * scale, rowGap: 8 * scale },
    name: { color: colorScheme.primary },
    network: { color: colorScheme.darkerGray },
    outOfNetwork: { color: colorScheme.darkestGray },
    outOfNetworkBadge: { backgroundColor: colorScheme.pending },
    pressable: { columnGap: 14 * scale, flexDirection: 'row', padding: 16 * scale },
    selected: { borderColor: colorScheme.primary, borderWidth: 2 },
    starIcon: { color: colorScheme.pending, height: 16 * scale, width: 16 * scale },
    subtle: { color: colorScheme.darkerGray },
  });
