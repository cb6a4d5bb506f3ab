/*
 * Builds the style sheet of the error line from the theme colours, with an inverted layer that
 * changes nothing but the colours of icon and text.
 */
import type { ViewStyle } from 'react-native';

import type { IconComponent } from '../../icons/createIcon';
import { ErrorIcon } from '../../icons/drawings';
import type { ComponentsColors } from '../../theming/componentsColors';
import { scaled, square } from '../../theming/metrics';
import type { IconStyle, Layered, TextPart } from '../../theming/types';

export const fieldErrorVariants = ['inverted'] as const;

/**
 * The icon component is part of the sheet, and `FieldError` renders whichever one the sheet holds.
 */
export type FieldErrorSheet = Layered<
  { container: ViewStyle; icon: IconStyle; label: TextPart; ErrorIcon: IconComponent },
  (typeof fieldErrorVariants)[number]
>;

/**
 * `flexShrink` lets a long message wrap beside the icon instead of pushing past the edge.
 */
export const makeFieldErrorStyles = ({
  fieldError: { base, inverted },
}: ComponentsColors): { fieldError: FieldErrorSheet } => ({
  fieldError: {
    container: { columnGap: scaled(6), flexDirection: 'row', marginTop: scaled(2) },
    icon: { ...square(16), color: base.label },
    label: { color: base.label, flexShrink: 1 },
    ErrorIcon,
    inverted: { icon: { color: inverted.label }, label: { color: inverted.label } },
  },
});
