/*
 * Explains how to get data flowing through Health Connect, with a text that depends on the phone's
 * API level. Phones that have it built in get a short introduction, older ones a section on
 * installing it with a link to the store. The numbered steps at the end are shared by both, so a
 * change to them reaches every phone.
 */
import { View } from 'react-native';

import { openLink } from '@core/device';
import { device } from '@platform/device';
import { ExternalLink, List, ScrollView, Text } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';

const STORE_PAGE = 'https://play.google.com/store/apps/details?id=com.google.android.apps.healthdata';

/** Since this version the phone has Health Connect built in. */
const BUILT_IN_SINCE = 34;

export function HealthConnectInstructions() {
  const { content, logger, styles } = useMyHealthDashboardContext('healthConnectInstructions');
  // API level 33 still gets the installation text, 34 and above the built-in one.
  const isBuiltIn = device.apiLevel >= BUILT_IN_SINCE;

  // A press handler has nobody to await it, so the promise is dropped with void and a rejection is
  // caught here; otherwise it would go unhandled. A failure is logged at debug level and the
  // screen stays as it is.
  const handlePlaystoreNavigation = () =>
    void openLink(STORE_PAGE).catch((error: unknown) => logger.debug('Failed to open URL: ', { error }));

  return (
    <ScrollView>
      {isBuiltIn ? (
        <>
          <Text h1 role="heading">
            {content.healthConnectInstructionsAbove14}
          </Text>
          <Text style={styles.healthConnectBody}>{content.installHealthConnectBodyAbove14}</Text>
          <Text style={styles.healthConnectBody}>{content.installHealthConnectDescriptionAbove14}</Text>
        </>
      ) : (
        <>
          <Text h1 role="heading">
            {content.healthConnectInstructions}
          </Text>
          <Text>{content.installHealthConnectBody}</Text>
          <Text h2 role="heading" style={styles.headerH2}>
            {content.installHealthConnect}
          </Text>
          <ExternalLink
            label={content.installFromPlayStore}
            onPress={handlePlaystoreNavigation}
            testID="healthIntegrations.installPlayStoreButton"
          />
          <View style={styles.itemBottomLine} />
          <Text h2 role="heading" style={styles.dataSyncInstructions}>
            {content.dataSyncInstructions}
          </Text>
          <Text style={styles.dataInstructionBody}>{content.dataSyncInstructionsBody}</Text>
        </>
      )}
      <List styleType="decimal" styles={{ contentContainer: styles.text }}>
        {content.dataSyncInstructionsSteps}
      </List>
    </ScrollView>
  );
}
