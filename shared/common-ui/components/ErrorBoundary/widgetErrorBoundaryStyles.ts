/*
 * Styles the two states of a widget's frame, loading and failed, both centred. Their minimum
 * height is not set here, as the component adds it from its props.
 */
import type { ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, scaled, spacing, square } from '../../theming/metrics';
import type { IconStyle, Overrides, TextPart } from '../../theming/types';
import type { ButtonSheet } from '../Button/buttonStyles';

interface WidgetErrorBoundarySheet {
  button: Overrides<ButtonSheet>;
  errorContainer: ViewStyle;
  icon: IconStyle;
  loadingContainer: ViewStyle;
  message: TextPart;
  title: TextPart;
}

/**
 * The button's own margins are overridden so that the container's padding alone makes the space
 * below it. The side margins keep long texts narrower than the container.
 */
export const makeWidgetErrorBoundaryStyles = ({
  tag: { colors },
}: ComponentsColors): { widgetErrorBoundary: WidgetErrorBoundarySheet } => ({
  widgetErrorBoundary: {
    button: { container: { marginBottom: 0, marginTop: spacing.u20 } },
    errorContainer: { ...centered, padding: spacing.u20 },
    icon: { ...square(29), color: colors.midDarkGray, marginBottom: scaled(9) },
    loadingContainer: centered,
    message: { color: colors.darkGray, marginHorizontal: spacing.u10, textAlign: 'center' },
    title: { marginBottom: spacing.u10, marginHorizontal: spacing.u10, textAlign: 'center' },
  },
});
