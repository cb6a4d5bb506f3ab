/*
 * Gives the plan screens one frame that shows an error with a retry, a loading indicator or the
 * scrollable content. Only the last case renders the children, so whatever must outlive loading or
 * an error belongs outside.
 */
import { ComponentLoadingIndicator } from '@components';
import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';

import { ScrollView } from '@ui';

import type { ApiFailure } from '../../core/ApiFailure';
import { useContent, useStyles } from '../../core/hooks';
import { PlanError } from './PlanError';

interface PlanPageProps {
  children?: ReactNode;
  error?: ApiFailure;
  loading: boolean;
  onRetry: () => void;
  style?: ViewStyle;
}

/** The page of a plan's screen: its failure, the wait for it, or its content. */
export function PlanPage({ children, error, loading, onRetry, style }: PlanPageProps) {
  const { page } = useStyles().actionPlans;
  const { common } = useContent().actionPlans;
  // Checked before loading, so an error shows even if the caller still reports that it is waiting.
  if (error) {
    return (
      <View style={page}>
        <PlanError error={error} onPress={onRetry} />
      </View>
    );
  }
  if (loading) return <ComponentLoadingIndicator isVisible loadingText={common.loadingSingle} />;
  // The caller's style is spread last and overrides the shared page style where both set a
  // property.
  return <ScrollView styles={{ contentContainer: { ...page, ...style } }}>{children}</ScrollView>;
}
