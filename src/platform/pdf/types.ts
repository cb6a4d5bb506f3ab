import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PdfViewProps {
  /** A local file, a base64 data address or a web address. */
  source: { uri: string; headers?: Record<string, string> };
  maxScale?: number;
  renderLoading?: () => ReactElement;
  onLoad?: () => void;
  onError?: (error: unknown) => void;
  'aria-label'?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export interface PdfPagesProps {
  path: string;
  label?: string;
  maxScale: number;
  onError(): void;
}
