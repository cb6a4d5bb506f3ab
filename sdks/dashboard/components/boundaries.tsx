/*
 * Wraps dashboard widgets so that one that is slow or fails affects only its own place. Both
 * boundaries use the same loading placeholder and differ in the error panel: one comes from the
 * theme, the other from the UI kit with texts from the dashboard's content.
 */
import { type ComponentType, type ReactNode, Suspense, useLayoutEffect } from 'react';
import { LayoutAnimation, View } from 'react-native';

import { system } from '@platform/system';
import { WidgetErrorBoundary as KitWidgetErrorBoundary, LoadingIndicator } from '@ui';

import { useDashboardContextOnly } from '../DashboardContext';

const dashboardLayoutAnimationConfig = { ...LayoutAnimation.Presets.easeInEaseOut, duration: 500 };

interface BoundaryProps {
  children: ReactNode;
  /**
   * Used as given, without scaling; the theme's scale applies only to the defaults.
   */
  expectedHeight?: number;
}

export interface LegacyBoundaryProps extends BoundaryProps {
  /** Is put around the error panel. */
  wrapper?: ComponentType<{ children: ReactNode }>;
}

/** Holds a widget's place while it loads. On iOS the page then eases to the widget's real height. */
function LayoutAnimationSuspender({ minHeight }: { minHeight: number }) {
  const { styles } = useDashboardContextOnly();
  // The work sits in the cleanup, which runs when the placeholder is removed; the empty dependency
  // list keeps re-renders from setting it off. A layout effect cleans up within the commit that
  // brings in the widget, so the animation is configured in time for that change of layout.
  useLayoutEffect(
    () => () => {
      if (system.isIOS) LayoutAnimation.configureNext(dashboardLayoutAnimationConfig);
    },
    [],
  );
  return (
    <View style={[styles.widgetErrorBoundary.loadingContainer, { minHeight }]}>
      <LoadingIndicator size="large" testID="inline.loadingIndicator" />
    </View>
  );
}

export function WidgetErrorBoundary({ children, expectedHeight }: BoundaryProps) {
  const { errorBoundary, scale } = useDashboardContextOnly().theme;
  // At a scale of 1.5 the default is 120. An explicit 0 is kept, since ?? replaces only null and
  // undefined.
  const minHeight = expectedHeight ?? 80 * scale;
  // The error boundary stands outside Suspense, so it also covers errors thrown when a suspended
  // child resumes.
  return (
    <errorBoundary.inline expectedHeight={minHeight}>
      <Suspense fallback={<LayoutAnimationSuspender minHeight={minHeight} />}>{children}</Suspense>
    </errorBoundary.inline>
  );
}

/** The frame inside a dashboard card, with the dashboard's own error texts. */
export function LegacyWidgetErrorBoundary({ expectedHeight, ...props }: LegacyBoundaryProps) {
  const { content, theme } = useDashboardContextOnly();
  const minHeight = expectedHeight ?? 198 * theme.scale;
  // The caller's props are spread first, so the texts, height and fallback set after them take
  // precedence.
  return (
    <KitWidgetErrorBoundary
      {...props}
      body={content.errorWidget.message}
      buttonLabel={content.errorWidget.retry}
      expectedHeight={minHeight}
      loadingFallback={<LayoutAnimationSuspender minHeight={minHeight} />}
      title={content.errorWidget.title}
    />
  );
}
