/*
 * Lets the member settle, metric by metric, whether the device in use or the new one supplies the
 * data. The new integration arrives as a route parameter and the device in use comes from the
 * summary. The questions are rebuilt from these and from the choices in state on each render, and
 * saving sends them, refreshes the summary and leaves the screen.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { formatLabel } from '@core/format';
import { useAction } from '@core/hooks';
import { useAsyncResource } from '@core/sdk';
import { Button, Field, InlineAlert, Radio, ScrollView, Text } from '@ui';

import type { MyHealthDashboardParamList, Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';

/** Asks which device counts for each metric that a new one could take over. */
export function IntegrationConflict() {
  const { activityTrackingService, content, logger, navigation, state, styles, testId } =
    useMyHealthDashboardContext('integrationConflict');
  const { integration } =
    useRoute<RouteProp<MyHealthDashboardParamList, Screen.ACTIVITY_TRACKING_INTEGRATION_CONFLICT>>().params;
  const [readSummary] = useAsyncResource(activityTrackingService.getSummary);
  const [readIntegrations] = useAsyncResource(activityTrackingService.getIntegrations);
  // Holds just the metrics the member has touched. The others fall back to the first device of
  // their question.
  const [choices, setChoices] = useState<Partial<Record<string, string>>>({});

  const { nativeIntegrationName } = useMyHealthDashboardContext('manageHealthIntegrations').content;
  // Later entries win in a Map, so the new device keeps the name it was passed with, even if the
  // list of integrations lacks it or names it otherwise.
  const names = new Map<string, string>([
    ...Object.entries(nativeIntegrationName),
    ...readIntegrations().integrations.map(({ displayName, type }) => [type, displayName] as const),
    [integration.type, integration.displayName],
  ]);
  const titles: Partial<Record<string, string>> = content.metrics;
  const questions = integration.supportedMetrics.map((name) => {
    const current = readSummary().metrics.find((metric) => metric.name === name)?.selectedDeviceType;
    // With A in use and B new, this gives [A, B] and a question with A preselected. If B is in use
    // already, or no device is, the Set leaves [B], and the metric is not asked about.
    const devices = [...new Set([current || integration.type, integration.type])];
    return { devices, name, value: choices[name] ?? devices[0] };
  });

  const save = useAction(
    async () => {
      // Metrics with a single device are sent as well, though the screen does not show them; this
      // is how a metric without a device gets the new one.
      const metrics = questions.map(({ name, value }) => ({ name, selectedDeviceType: value }));
      await activityTrackingService.updateMetricIntegrations({ metrics });
      // The refresh has to follow the update to pick up the new choice. Going back comes last, so
      // a failure in either call keeps the screen open with its alert.
      await activityTrackingService.refreshSummary();
      navigation.goBack();
    },
    (error) => logger.error('Failed to choose between devices', { error }),
  );

  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
      <Text h1 role="heading" style={styles.header}>
        {content.header}
      </Text>
      <Text style={styles.description}>
        {formatLabel(content.description, { integration: integration.displayName })}
      </Text>
      {questions
        .filter(({ devices }) => devices.length > 1)
        .map(({ devices, name, value }) => (
          <Field key={name} label={titles[name] ?? name}>
            <Radio
              items={devices.map((device) => ({ label: names.get(device) ?? device, value: device }))}
              onValueChange={(device) => setChoices({ ...choices, [name]: device })}
              value={value}
            />
          </Field>
        ))}
      {save.error ? <InlineAlert type="error">{content.failed}</InlineAlert> : null}
      <Button
        disabled={state.memberContext.emulation !== undefined}
        loading={save.loading}
        onPress={() => void save.run()}
        styles={styles.saveButton}
        testID={testId`save`}
        title={content.save}
      />
    </ScrollView>
  );
}
