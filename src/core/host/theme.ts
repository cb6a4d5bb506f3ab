import type { NativeStackHeaderBackProps, NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType, ErrorInfo, ReactNode } from 'react';
import type { TextStyle } from 'react-native';

import type { Icon } from '../models';
import type { ColorScheme } from './colorScheme';

export type TypographyName =
  | `h${1 | 2 | 3 | 4 | 5 | 6}`
  | 'body'
  | 'bodySmall'
  | 'caption'
  | 'caption2'
  | 'navigation'
  | `data${'Huge' | 'Large' | 'Normal'}`;

export interface BoundaryProps {
  children?: ReactNode;
  onError?: (error: unknown, info: ErrorInfo) => void;
  /** Runs when the member asks to try again, before the children are drawn anew. */
  onReset?: () => void;
}

export interface InlineBoundaryProps extends BoundaryProps {
  /** Keeps the page from jumping when the content arrives. */
  expectedHeight?: number;
  includePaddingHorizontal?: boolean;
}

export interface HeaderIconOptions {
  accessibilityLabel: string;
  disabled?: boolean;
  notifications?: number;
  onPress?: () => void;
}

export interface HeaderIconControls {
  /** Replaces the back arrow. Without `onPress` the control still goes back. */
  setLeftIcon: (icon: Icon, options: HeaderIconOptions) => void;
  resetLeftIcon: () => void;
  setRightIcon: (icon: Icon, options: HeaderIconOptions) => void;
}

export interface InternalHeaderOptions extends NativeStackNavigationOptions {
  /** False lets a long title wrap instead of shrinking. */
  adjustsFontSizeToFit?: boolean;
}

export interface LandingHeaderOptions extends NativeStackNavigationOptions {
  hideTitle?: boolean;
}

export interface InternalScreenOptions extends NativeStackNavigationOptions {
  /** The back control. Pass `onPress` to decide what a press does. */
  headerLeft: (props: NativeStackHeaderBackProps & { onPress?: () => void }) => ReactNode;
}

export interface ThemeHeaders {
  /** For a screen inside a feature: a back control and the title on the brand's color. */
  internal: (options?: InternalHeaderOptions) => InternalScreenOptions;
  /** For a feature's first screen: the logo over a title band, and no back control. */
  landing: (options?: LandingHeaderOptions) => NativeStackNavigationOptions;
  /** The internal header's controls, laid over the screen's own content. */
  transparent: (options?: InternalHeaderOptions) => InternalScreenOptions;
  useSetHeaderIcons: () => HeaderIconControls;
}

/** The look of the member's brand. */
export interface Theme {
  colorScheme: ColorScheme;
  /** Multiplies every design length. */
  scale: number;
  layout: { paddingHorizontal: number };
  typography: Record<TypographyName, TextStyle>;
  mapMarker: Record<'default' | 'selected' | 'legendText', string>;
  headers: ThemeHeaders;
  /** Each shows a loading state while its children wait, and an error view with a retry when they fail. */
  errorBoundary: { screen: ComponentType<BoundaryProps>; inline: ComponentType<InlineBoundaryProps> };
}
