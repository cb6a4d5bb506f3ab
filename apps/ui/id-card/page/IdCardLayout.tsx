/*
 * Puts a screen into the ID card frame: nested views, the alert provider and a query boundary. The
 * provider stands outside the boundary, so it stays mounted while the screen loads or its error is
 * shown.
 */
import { QueryBoundary } from '@microapps/ui';
import type { ComponentType, ReactNode } from 'react';
import { View } from 'react-native';

import { useIdCardComponentContext } from '../useIdCardComponentContext';
import { AlertContextProvider } from './AlertContext';

function IdCardLayout({ children }: { children: ReactNode }) {
  const { styles, testId } = useIdCardComponentContext('idCardLayout');
  return (
    <View style={styles.container} testID={testId`container`}>
      <View style={styles.mainContent} testID={testId`main-content`}>
        <AlertContextProvider>
          <View style={styles.content} testID={testId`content`}>
            {children}
          </View>
        </AlertContextProvider>
      </View>
    </View>
  );
}

export function withIdCardLayout(Component: ComponentType): ComponentType {
  // For the function SavedCards, which sets no displayName, the boundary is named SavedCards and
  // the wrapper withIdCardLayout(SavedCards).
  const name = Component.displayName ?? Component.name;
  function WithLayout() {
    return (
      <IdCardLayout>
        <QueryBoundary errorBoundaryName={name} variant="screen">
          <Component />
        </QueryBoundary>
      </IdCardLayout>
    );
  }
  WithLayout.displayName = `withIdCardLayout(${name})`;
  return WithLayout;
}
