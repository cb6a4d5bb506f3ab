/*
 * Places screens in a common frame, with the side navigation beside them when the window is wide
 * and the feature is on. ClaimsLayout is the bare frame, and withClaimsLayout wraps a screen in it
 * together with a query boundary. The boundary sits inside the frame, so a screen that throws
 * loses only the main content and the member can still navigate away.
 */
import { QueryBoundary, type QueryBoundaryProps, Surface } from '@microapps/ui';
import { Feature } from '@models/lib/claims';
import type { ComponentType, ReactNode } from 'react';
import { View } from 'react-native';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { ClaimsSideNavigation } from './ClaimsSideNavigation';

/** A wide window has the places of the micro app beside the screen. */
export function ClaimsLayout({ children }: { children: ReactNode }) {
  const { content, features, isDesktop, styles, testId } = useClaimsMicroappContext('claimsLayout');
  return (
    <View nativeID="microapp-layout-root" style={styles.container} testID={testId`container`}>
      {isDesktop && features.has(Feature.SIDE_NAVIGATION) && (
        <View style={styles.sideNavContainer} testID={testId`side-nav-container`}>
          <ClaimsSideNavigation accessibilityLabel={content.sideNavigation} />
        </View>
      )}
      <View style={styles.mainContent} testID={testId`main-content`}>
        <Surface backgroundColor="Schemes/Surface Container Lowest" style={styles.content} testID={testId`content`}>
          {children}
        </Surface>
      </View>
    </View>
  );
}

/** Puts a screen into the layout, which stays while the screen loads and when it fails. */
export function withClaimsLayout<P extends object>(
  Component: ComponentType<P>,
  { errorFallback }: Pick<QueryBoundaryProps, 'errorFallback'> = {},
): ComponentType<P> {
  const name = Component.displayName ?? Component.name;
  // Each call makes a new component type, so wrap a screen once at module level; doing it during a
  // render would remount the screen and lose its state.
  function WithLayout(props: P) {
    return (
      <ClaimsLayout>
        <QueryBoundary errorBoundaryName={name} errorFallback={errorFallback} variant="screen">
          <Component {...props} />
        </QueryBoundary>
      </ClaimsLayout>
    );
  }
  // Takes the name of the wrapped component, so BillingTerms appears as
  // withClaimsLayout(BillingTerms) in React's tools.
  WithLayout.displayName = `withClaimsLayout(${name})`;
  return WithLayout;
}
