/*
 * Lists the devices with their switches and runs the connecting and removing of them. A press on a
 * connected device goes to the view model for removal, and on any other to the connect flow, whose
 * page or popup then covers the screen until it ends or is abandoned. The list is loaded on focus.
 * Notices arrive apart from the state, through a subscription, and are kept locally.
 */
import { BodyCopy, BodyLink, ComponentLoadingIndicator, H4, IconNames, PageAlert, Popup } from '@components';
import { useCallback, useEffect, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { system } from '@platform/system';
import { InAppBrowser, InlineAlert, ScrollView } from '@ui';

import { EngagementRoutes } from '../../contract';
import { useContent, useNavFocusEffect, useNavigate, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { sprintf } from '../../utils/sprintf';
import { DeviceErrorAlert } from '../components/DeviceErrorAlert';
import type { Connection } from '../data/connections';
import type { Notice } from '../notices';
import { AddDeviceItem } from './AddDeviceItem';
import { useConnectFlow } from './useConnectFlow';

/**
 * Joins the view model, the connect flow and the latest notice for the screen. The flow's members
 * are spread into the result, which is where connect, abandon, page and inBrowser come from.
 */
function useAddRemoveDevice() {
  const [viewModel, state] = useViewModel('addRemoveDevice');
  const [notice, setNotice] = useState<Notice>();
  const flow = useConnectFlow(viewModel);

  useNavFocusEffect(useCallback(() => void viewModel.load(false), [viewModel]));
  // The effect returns what subscribe gives, for React to call as the cleanup when the screen
  // goes.
  useEffect(() => viewModel.notices.subscribe(setNotice), [viewModel]);

  return {
    ...flow,
    notice,
    onDevicePress(connection: Connection) {
      // Clears the outcome of the previous action, so it is not taken for the result of this one.
      setNotice(undefined);
      if (connection.isConnected) void viewModel.removeConnection(connection);
      else flow.connect(connection);
    },
    state,
    viewModel,
  };
}

/** Every device and app that a member can connect, each with its switch. */
export function AddRemoveDeviceScreen() {
  const { abandon, connect, inBrowser, notice, onDevicePress, page, state, viewModel } = useAddRemoveDevice();
  const { deviceIntegration: labels } = useContent();
  const { addDevice: styles, landing } = useStyles().devices;
  const navigate = useNavigate();
  // Empty unless the state is success, so no rows stand beside the loading indicator or the error.
  const connections = viewModel.getConnectionsToDisplay();
  const isUpdating = state.status === 'success' && state.updating;
  // The summary may count a health store as connected while this phone is not. In that case the
  // switch is on, yet the row still offers a link to connect this phone.
  const isElsewhere = ({ isConnected, isSpecial }: Connection) =>
    isSpecial && isConnected && state.status === 'success' && !state.isPhoneConnected;
  // Offers the setup help on Android while a health store is unconnected or connected only
  // elsewhere. Once this phone is connected, the help goes away.
  const canSetUpStore =
    system.isAndroid && connections.some((each) => each.isSpecial && (!each.isConnected || isElsewhere(each)));

  // An emulated user sees the list with switches disabled and without the link. Closing the
  // browser, cancelling and tapping the backdrop all call abandon, so the flow ends in the same
  // way.
  return (
    <View style={styles.screen}>
      {notice && <PageAlert {...notice} showing />}
      <ScrollView>
        <BodyCopy>{labels.devicesIntro}</BodyCopy>
        {state.status === 'loading' && <ComponentLoadingIndicator isVisible />}
        {state.status === 'connectionsError' && (
          <DeviceErrorAlert error={state.error} onPress={() => void viewModel.load(true)} />
        )}
        {connections.map((connection) => (
          <AddDeviceItem
            connection={connection}
            disabled={isUpdating || viewModel.isEmulatedUser}
            key={connection.type}
            onConnectPhone={isElsewhere(connection) && !viewModel.isEmulatedUser ? connect : undefined}
            onPress={onDevicePress}
          />
        ))}
        {canSetUpStore && (
          <View style={styles.inlineAlertContainer}>
            <InlineAlert type="info">
              <H4>{labels.healthConnect}</H4>
              <BodyCopy>{labels.androidSetupBody}</BodyCopy>
              <BodyLink
                iconName={IconNames.CHEVRON_RIGHT_ROUND}
                onPress={() => navigate(EngagementRoutes.HEALTH_CONNECT_INSTRUCTIONS)}
              >
                {labels.androidSetup}
              </BodyLink>
            </InlineAlert>
          </View>
        )}
      </ScrollView>
      {isUpdating && (
        <View style={landing.updatingIndicator}>
          <ActivityIndicator accessibilityLabel={labels.loading} size="large" />
        </View>
      )}
      {page && <InAppBrowser onClosePress={abandon} source={{ uri: page }} visible />}
      <Popup
        body={inBrowser && sprintf(labels.finishInBrowser, inBrowser.displayName)}
        buttons={[{ onPress: abandon, text: labels.cancel, type: 'secondary' }]}
        isVisible={inBrowser !== undefined}
        onBackdropPress={abandon}
        title={inBrowser && sprintf(labels.connectSpecialButton, inBrowser.displayName)}
      />
    </View>
  );
}
