import {
  createRequiredContext,
  isPublicContext,
  useMicroAppContext,
  useMicroappIntegrationConfig,
  useServiceClient,
  useTestId,
} from '@microapps/runtime';
import { Button, StackedCard, Surface, Text, useMicroappTheme } from '@microapps/ui';
import { type RemoteConfiguration, RemoteConfigurationSchema } from '@models/lib/procedures';
import { useQuery } from '@tanstack/react-query';
import { type ReactNode, useMemo } from 'react';
import { ActivityIndicator } from 'react-native';

import { gateContent } from './gateContent';
import { microappRemoteConfigStyles } from './microappRemoteConfigStyles';

const [RemoteConfigContext, useMicroappRemoteConfig] =
  createRequiredContext<RemoteConfiguration>('MicroappRemoteConfig');
export { useMicroappRemoteConfig };

/** Without an answer of its back end a micro app shows its own texts, and nothing that a flag adds. */
const NOTHING_REMOTE: RemoteConfiguration = { content: {}, features: [], name: '', version: '' };

/** Once it is here it is asked for again only after a change of language, and a failure then leaves it as it was. */
function useQueryMicroappConfiguration() {
  const { query, router } = useServiceClient();
  return useQuery({
    queryKey: [[router, 'v1', 'microappConfiguration']],
    queryFn: async () => RemoteConfigurationSchema.parse(await query(`${router}.v1.microappConfiguration`, {})),
    refetchOnReconnect: false,
    staleTime: Infinity,
  });
}

/** Shows a micro app once its back end has said which flags are on and which texts differ. */
export function MicroappRemoteConfigProvider({ children }: { children: ReactNode }) {
  const context = useMicroAppContext();
  const { data, isFetching, isPending, refetch } = useQueryMicroappConfiguration();

  // What is saved on the phone can be shown without any back end.
  const configuration = data ?? (isPublicContext(context) ? NOTHING_REMOTE : undefined);
  if (configuration) return <RemoteConfigContext value={configuration}>{children}</RemoteConfigContext>;
  return isPending ? <LoadingView /> : <ErrorView isRetrying={isFetching} onRetry={() => void refetch()} />;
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
    <Surface
      backgroundColor="Schemes/Surface Container Lowest"
      style={[styles.screen, styles.content]}
      testID={testId`loading-container`}
    >
      <ActivityIndicator aria-label={content.loading} color={theme.colors['Schemes/Primary']} size="large" />
      <Text color="Schemes/On Surface">{content.loading}</Text>
    </Surface>
  );
}

function ErrorView({ isRetrying, onRetry }: { isRetrying: boolean; onRetry: () => void }) {
  const { content, styles, testId } = useGateView();
  return (
    <Surface backgroundColor="Schemes/Surface Container Lowest" style={styles.screen} testID={testId`error-container`}>
      <StackedCard backgroundColor="Schemes/Surface Container Low">
        <StackedCard.Content style={styles.content}>
          <Text color="Schemes/On Surface" heading={2} style={styles.centered} variant="titleMedium">
            {content.errorTitle}
          </Text>
          <Text color="Schemes/On Surface Variant" style={styles.centered}>
            {content.errorMessage}
          </Text>
          <Button label={content.tryAgain} loading={isRetrying} onPress={onRetry} testID={testId`retry`} />
        </StackedCard.Content>
      </StackedCard>
    </Surface>
  );
}
