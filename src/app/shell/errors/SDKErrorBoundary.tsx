import { type ComponentType, type ReactNode, Suspense, useMemo } from 'react';

import { useTavrinContext } from '../../state';
import { AppLoading } from '../init/AppLoading';
import { ScreenErrorBoundary } from './ScreenErrorBoundary';

interface SDKErrorBoundaryProps {
  children: ReactNode;
  /** What takes the feature's place while it waits and after a crash. The default is a spinner, and an error view. */
  fallback?: ReactNode;
  name: string;
}

export function SDKErrorBoundary({ children, fallback, name }: SDKErrorBoundaryProps) {
  const { businessContext } = useTavrinContext();
  // What changes in the app state is read when it is needed, so it need not draw this anew.
  return useMemo(
    () => (
      <ScreenErrorBoundary
        fallback={fallback}
        getContent={businessContext.getAppContent}
        getTheme={() => businessContext.theme}
        onError={(error, info) =>
          businessContext.logger.error(`${name} SDK Crashed`, { error, sdk: name, ...info, remote: true })
        }
      >
        <Suspense fallback={fallback === undefined ? <AppLoading /> : fallback}>{children}</Suspense>
      </ScreenErrorBoundary>
    ),
    [businessContext, children, fallback, name],
  );
}

export function sdkNameOf({ displayName, name }: ComponentType): string {
  return (displayName || name || 'Component').replace('Wrapper', '');
}
