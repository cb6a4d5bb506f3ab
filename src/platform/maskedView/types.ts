import type { ReactElement } from 'react';
import type { ViewProps } from 'react-native';

export interface MaskedViewProps extends ViewProps {
  /** The children show only where this element is opaque. */
  maskElement: ReactElement;
  /** What a browser, which cannot mask by an element, draws instead. By default, the mask itself. */
  fallback?: ReactElement;
}
