/*
 * Shows a card for each source of the member's activity data, followed by a link to the screen
 * where integrations are managed. The cards come from two answers: the list of integrations gives
 * the connected devices, and the summary reveals which of the phone's own sources are in use.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { Card, Text, Touchable } from '@ui';

import { Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';

/** The member's devices, and the way to add one. */
export function ConnectedIntegrations() {
  const { activityTrackingService, content, getIcon, nativeNames, navigation, styles, testId } = useConnected();
  const [readIntegrations] = useAsyncResource(activityTrackingService.getIntegrations);
  const [readSummary] = useAsyncResource(activityTrackingService.getSummary);

  // The answer also holds integrations that are not connected; those are left out here.
  const devices = readIntegrations().integrations.filter(({ isConnected }) => isConnected);
  // A set, because several metrics can come from the same source, which should still give one
  // card.
  const sources = new Set(readSummary().metrics.map(({ selectedDeviceType }) => selectedDeviceType));
  // A phone's source has no connected flag to go by here. It counts as present once a metric in
  // the summary names it, and its display name comes from the content. The type is the key of a
  // card, so it must not occur among the devices as well.
  const phones = Object.entries(nativeNames)
    .filter(([type]) => sources.has(type))
    .map(([type, displayName]) => ({ displayName, type }));

  return (
    <View style={styles.container}>
      <Text h5 role="heading">
        {content.title}
      </Text>
      <View style={styles.connectedDevicesContainer}>
        {[...devices, ...phones].map(({ displayName, type }) => (
          <Card key={type} size="small" styles={styles.card}>
            {getIcon(Icon.FITNESS_TRACKER, { style: styles.icon })}
            <Text bodySmall>{displayName}</Text>
          </Card>
        ))}
      </View>
      <Touchable
        onPress={() => navigation.navigate(Screen.ACTIVITY_TRACKING_MANAGE_INTEGRATIONS)}
        role="link"
        style={styles.addDeviceContainer}
        testID={testId`addDevice`}
      >
        <View style={styles.addDeviceSourceIconContainer}>
          {getIcon(Icon.PLUS_MATH, { style: styles.addDeviceSourceIcon })}
        </View>
        <Text h5>{content.addDevice}</Text>
      </Touchable>
    </View>
  );
}

/**
 * Joins two sections of content. The names of the phone's sources belong to the screen that
 * manages integrations, so they get a name of their own here, and the content of
 * connectedIntegrations is not overwritten.
 */
function useConnected() {
  const { content } = useMyHealthDashboardContext('manageHealthIntegrations');
  return { ...useMyHealthDashboardContext('connectedIntegrations'), nativeNames: content.nativeIntegrationName };
}
