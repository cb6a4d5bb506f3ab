import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import { useInsets } from '@platform/safeArea';
import { Button, Card, WidgetErrorBoundary } from '@ui';

import type { Intervention } from '../services/endpoints';
import { interventionStyles } from './interventionStyles';
import { useInterventionLayout } from './useInterventionLayout';

interface InterventionLayoutProps {
  children: ReactNode;
  intervention: Intervention | undefined;
  onInterventionLoad: (intervention: undefined) => void;
}

function CardNoPadding({ children }: { children: ReactNode }) {
  return (
    <Card noPadding styles={{ container: { margin: 20 } }}>
      {children}
    </Card>
  );
}

export function InterventionLayout({ children, intervention, onInterventionLoad }: InterventionLayoutProps) {
  const { content, onBottomButtonPress, onError, onReset, theme } = useInterventionLayout(
    intervention,
    onInterventionLoad,
  );
  const styles = interventionStyles(theme, useInsets());

  return (
    <View style={styles.container} testID="intervention.container">
      <View style={styles.upperArea}>
        <WidgetErrorBoundary onError={onError} onReset={onReset} wrapper={CardNoPadding}>
          <ScrollView bounces={false} contentContainerStyle={styles.content} tabIndex={0}>
            {children}
          </ScrollView>
        </WidgetErrorBoundary>
      </View>
      <View style={styles.bottomBar}>
        <Button
          inverted
          onPress={onBottomButtonPress}
          styles={{ container: styles.closeButton }}
          testID="intervention.closeButton"
          title={content.intervention.closeButton}
        />
      </View>
    </View>
  );
}
