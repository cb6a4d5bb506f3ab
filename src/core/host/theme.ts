import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType, ErrorInfo, ReactNode } from 'react';
import type { TextStyle } from 'react-native';

import type { Icon } from '../models';
import type { ColorScheme } from './colorScheme';

export type TypographyName = 'h1' | 'h2' | 'h3' | 'h4' | 'h5' | 'body' | 'bodySmall' | 'caption';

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
  setRightIcon: (icon: Icon, options: HeaderIconOptions) => void;
}

export interface ThemeHeaders {
  internal: (options?: NativeStackNavigationOptions) => NativeStackNavigationOptions;
  landing: (options?: NativeStackNavigationOptions & { hideTitle?: boolean }) => NativeStackNavigationOptions;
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
