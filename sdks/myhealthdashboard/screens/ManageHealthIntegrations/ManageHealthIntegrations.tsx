/*
 * Lays out the device screen from what its hook returns and keeps no state itself. A switch calls
 * onToggle with its integration; the hook then disconnects it, sets a connection for ConnectPage
 * to show, or opens the drawer for the phone's health store.
 */
import { View } from 'react-native';

import { AppUrl } from '@core/models';
import { ScrollView, Text, withPageAlert } from '@ui';

import { ConnectPage } from './ConnectPage';
import { IntegrationItem } from './IntegrationItem';
import { useManageHealthIntegrations } from './useManageHealthIntegrations';
import { ValidicIntegration } from './ValidicIntegration';

/** The devices and apps that can feed activity tracking, each with its switch. */
export const ManageHealthIntegrations = withPageAlert(function ManageHealthIntegrations() {
  const devices = useManageHealthIntegrations();
  const { account, connection, content, isReadOnly, nativeDrawer, navigationHandler, styles } = devices;

  // ConnectPage and the drawer sit beside the scroll view, not in it. ConnectPage renders nothing
  // without a connection, while the drawer stays mounted as long as there is a native type and
  // opens through its visible flag. One running change disables the switches of all rows.
  return (
    <>
      <ScrollView>
        {devices.renderAlerts()}
        <Text h1 role="heading" style={styles.header}>
          {content.header}
        </Text>
        <Text style={styles.subtitle}>{content.subtitle}</Text>
        {devices.integrations.map((integration) => (
          <IntegrationItem
            disabled={isReadOnly || devices.isBusy}
            integration={integration}
            isNative={integration.type === nativeDrawer?.type}
            key={integration.type}
            onToggle={(isOn) => devices.onToggle(integration, isOn)}
          />
        ))}
        <View style={styles.privacyDisclaimer}>
          <Text bodySmall>{content.privacyDisclaimer}</Text>
          <Text
            bodySmall
            onPress={() => navigationHandler.linkTo({ action: AppUrl.ABOUT_PRIVACY })}
            role="link"
            style={styles.disclaimerLink}
          >
            {content.disclaimerLink}
          </Text>
        </View>
      </ScrollView>
      <ConnectPage connection={connection} />
      {nativeDrawer && <ValidicIntegration {...nativeDrawer} account={account} />}
    </>
  );
});
