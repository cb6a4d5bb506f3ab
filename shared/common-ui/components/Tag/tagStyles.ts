/*
 * Styles the tag and passes the theme's named colors on as lookup tables, from which Tag picks by
 * `TagColor`.
 */
import type { ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, scaled, spacing } from '../../theming/metrics';
import type { TextPart } from '../../theming/types';

export type TagColor = keyof ComponentsColors['tag']['colors'];

export interface TagSheet {
  container: ViewStyle;
  label: TextPart;
  colors: Record<TagColor, string>;
  /**
   * Partial, so a reader must expect undefined.
   */
  textColors: Partial<Record<TagColor, string>>;
}

/**
 * `alignSelf` keeps the tag as narrow as its label, between the minimum width and the full width
 * of its parent.
 */
export const makeTagStyles = ({ tag }: ComponentsColors): { tag: TagSheet } => ({
  tag: {
    container: {
      ...centered,
      alignSelf: 'flex-start',
      backgroundColor: tag.background,
      borderRadius: scaled(20),
      maxWidth: '100%',
      minHeight: scaled(20),
      minWidth: scaled(56),
      paddingHorizontal: spacing.u10,
      paddingVertical: scaled(2),
    },
    label: { color: tag.text, fontWeight: 'bold', letterSpacing: 0.65, textTransform: 'uppercase' },
    colors: tag.colors,
    textColors: tag.textColors,
  },
});
