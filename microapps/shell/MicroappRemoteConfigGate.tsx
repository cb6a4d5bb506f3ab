import { useMicroAppContext, useMicroappIntegrationConfig, useTestId } from '@microapps/runtime';
import { Button, ScrollSurface, StackedCard, Text, useMicroappTheme } from '@microapps/ui';
import { type ReactNode, useMemo } from 'react';
import { ActivityIndicator } from 'react-native';

import { gateContent } from './gateContent';
import { useRemoteConfigState } from './MicroappRemoteConfig';
import { microappRemoteConfigStyles } from './microappRemoteConfigStyles';

/** Holds a screen back until the micro app's flags and texts are known. Its header is there already. */
export function MicroappRemoteConfigGate({ children }: { children: ReactNode }) {
  const { isPending, isReady } = useRemoteConfigState();
  if (isReady) return children;
  return isPending ? <LoadingView /> : <ErrorView />;
}

function useGateView() {
  const { language } = useMicroAppContext();
  const { name } = useMicroappIntegrationConfig();
  const { theme } = useMicroappTheme();
  return {
    content: gateContent[language === 'en' ? 'EN' : 'ES'],
    styles: useMemo(() => microappRemoteConfigStyles(theme), [theme]),
    testId: useTestId(name, 'microappRemoteConfig'),
    theme,
  };
}

function LoadingView() {
  const { content, styles, testId, theme } = useGateView();
  return (
    <ScrollSurface
      backgroundColor="Schemes/Surface Container Lowest"
      contentContainerStyle={[styles.screen, styles.content]}
      testID={testId`loading-container`}
    >
      <ActivityIndicator aria-label={content.loading} color={theme.colors['Schemes/Primary']} size="large" />
      <Text color="Schemes/On Surface">{content.loading}</Text>
    </ScrollSurface>
  );
}

function ErrorView() {
  const { handleRetry } = useRemoteConfigState();
  const { content, styles, testId } = useGateView();
  return (
    <ScrollSurface
      backgroundColor="Schemes/Surface Container Lowest"
      contentContainerStyle={styles.screen}
      testID={testId`error-container`}
    >
      <StackedCard backgroundColor="Schemes/Surface Container Low">
        <StackedCard.Content style={styles.content}>
          <Text color="Schemes/On Surface" heading={2} style={styles.centered} variant="titleMedium">
            {content.errorTitle}
          </Text>
          <Text color="Schemes/On Surface Variant" style={styles.centered}>
            {content.errorMessage}
          </Text>
          <Button label={content.tryAgain} onPress={handleRetry} testID={testId`retry`} />
        </StackedCard.Content>
      </StackedCard>
    </ScrollSurface>
  );
}
