/*
 * Wraps `WidgetErrorBoundary` with the default failure texts and, on request, a horizontal inset
 * around the error view.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { InlineBoundaryProps } from '@core/host';

import { spacing } from '../../theming/metrics';
import { useDefaultFailureTexts } from './useFailureTexts';
import { WidgetErrorBoundary } from './WidgetErrorBoundary';

const PageInset = ({ children }: { children: ReactNode }) => (
  <View style={{ paddingHorizontal: spacing.u20 }}>{children}</View>
);

/** The loading, error and retry frame of a part of a screen. */
export function InlineBoundary({ includePaddingHorizontal, ...props }: InlineBoundaryProps) {
  const { body, retry, title } = useDefaultFailureTexts();
  // The caller's props are spread last and so replace these defaults. An expected height of 0
  // means that nothing is shown while loading; otherwise `undefined` selects the spinner.
  return (
    <WidgetErrorBoundary
      body={body}
      buttonLabel={retry}
      loadingFallback={props.expectedHeight === 0 ? null : undefined}
      title={title}
      wrapper={includePaddingHorizontal ? PageInset : undefined}
      {...props}
    />
  );
}
