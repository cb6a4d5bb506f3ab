import { ComponentLoadingIndicator, type ErrorContent } from '@components';
import type { ReactNode, Ref } from 'react';

import { ScrollView, type ScrollViewHandle } from '@ui';

import { ApiErrorInlineAlert } from '../../components/ApiErrorInlineAlert';
import type { ApiFailure } from '../../core/ApiFailure';
import { useContent, useNavFocusEffect, useStyles } from '../../core/hooks';

interface LoadedProps {
  /** Drawn once it has loaded. */
  children?: ReactNode;
  error?: ApiFailure;
  errors: { apiErrors: ErrorContent };
  loading: boolean;
  loadingText: string;
  onRetry: () => void;
}

/** The failure of what is read, the wait for it, or what it shows. */
export function Loaded({ children, error, errors, loading, loadingText, onRetry }: LoadedProps) {
  const { reload } = useContent().rewards;
  if (error) {
    return (
      <ApiErrorInlineAlert
        apiErrorProps={{
          apiErrorResponse: error,
          defaultErrorLabel: 'uknGet',
          errorContent: errors.apiErrors,
          reloadButtonText: reload,
        }}
        onPress={onRetry}
      />
    );
  }
  return loading ? <ComponentLoadingIndicator isVisible loadingText={loadingText} /> : children;
}

interface RewardsPageProps extends Omit<LoadedProps, 'onRetry'> {
  /** Stays above the wait and the failure. */
  notice?: ReactNode;
  /** Runs on every visit, and to try again. */
  onLoad: () => void;
  ref?: Ref<ScrollViewHandle>;
}

export function RewardsPage({ notice, onLoad, ref, ...loaded }: RewardsPageProps) {
  useNavFocusEffect(onLoad);
  return (
    <ScrollView ref={ref} styles={{ contentContainer: useStyles().earnRewards.page }}>
      {notice}
      <Loaded {...loaded} onRetry={onLoad} />
    </ScrollView>
  );
}
