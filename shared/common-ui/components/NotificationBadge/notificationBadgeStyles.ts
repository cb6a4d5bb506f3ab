/*
 * Builds the badge's sheet from the theme's colors: the base holds what the sizes share, and each
 * size layer adds its dimensions and text preset.
 */
import type { ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, scaled } from '../../theming/metrics';
import type { Layered, TextPart } from '../../theming/types';
import type { TextPreset } from '../Text/textPresets';

export const notificationBadgeVariants = ['small', 'medium', 'large', 'xlarge'] as const;

/**
 * `textPreset` is optional because the base sets none; it comes from a size layer, as do the
 * pill's dimensions.
 */
export type NotificationBadgeSheet = Layered<
  { container: ViewStyle; text: TextPart; textPreset?: TextPreset },
  (typeof notificationBadgeVariants)[number]
>;

/**
 * Minimums rather than fixed sizes let a long label widen the pill. The radius is half the size:
 * `pill(22, 3)` rounds by 11, which makes a circle as long as the label fits.
 */
const pill = (size: number, padding: number) => ({
  borderRadius: scaled(size / 2),
  minHeight: scaled(size),
  minWidth: scaled(size),
  padding: scaled(padding),
});

export const makeNotificationBadgeStyles = ({
  notificationBadge: badge,
}: ComponentsColors): { notificationBadge: NotificationBadgeSheet } => ({
  notificationBadge: {
    container: { ...centered, alignSelf: 'flex-end', backgroundColor: badge.background },
    text: { color: badge.text },
    small: { container: pill(16, 2), textPreset: 'navigation' },
    medium: { container: pill(22, 3), textPreset: 'caption' },
    large: { container: { ...pill(24, 3), paddingHorizontal: scaled(4) }, textPreset: 'h5' },
    xlarge: { container: { ...pill(30, 6), backgroundColor: badge.large.background }, textPreset: 'h5' },
  },
});
