/*
 * Connects and disconnects devices for the manage screen. A switch enters through onToggle and
 * takes one of three ways: disconnecting, a visit to the partner's site, or the drawer for the
 * phone's health store, which reports back to onValidicConnected. A visit is a promise that stays
 * open until the page calls finish or abandon. Connecting clears the cached integrations, and a
 * conflict over a metric hands the member on to the conflict screen.
 */
import { useState } from 'react';

import { capitalize, formatLabel } from '@core/format';
import { useAction, useApi } from '@core/hooks';
import { resourceCache, useAsyncResource } from '@core/sdk';
import { consoleLog, injectQueryParams } from '@core/utils';
import { settings } from '@platform/settings';
import { usePageAlert } from '@ui';

import { MY_HEALTH_DASHBOARD_TAGS, Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { Integration } from '../../services/tracking/types';
import {
  getNativeIntegrationType,
  isNativeIntegrationConnected,
  unsubscribeFromHealthStore,
} from '../../utils/healthPlatform';

const { DEVICE_TOGGLED_OFF, DEVICE_TOGGLED_ON } = MY_HEALTH_DASHBOARD_TAGS.ACTIONS;

/** A connection that the member is making on the partner's site. */
interface PendingConnection {
  /**
   * Rejects the promise that onOAuthConnectionStart awaits, as finish resolves it. The first call
   * decides; a later one has no effect.
   */
  abandon: (reason: string) => void;
  displayName: string;
  finish: () => void;
  uri: string;
}

export function useManageHealthIntegrations() {
  const context = useMyHealthDashboardContext('manageHealthIntegrations');
  const { activityTrackingService, content, logger, metrics, navigation, state } = context;
  const { disconnect, getIntegrations, getSummary, refreshSummary, updateMetricIntegrations } = activityTrackingService;
  const { addAlert, clearAlerts, renderAlerts } = usePageAlert();
  const [readIntegrations] = useAsyncResource(getIntegrations);
  const [readSummary] = useAsyncResource(getSummary);
  // Until this is known there is no row for the phone and no drawer.
  const { data: nativeType } = useApi(getNativeIntegrationType, []);
  const [connection, setConnection] = useState<PendingConnection>();
  const [isDrawerOpen, setIsDrawerOpen] = useState(false);

  const account = readIntegrations();
  // Asked again through its updater after the phone is connected or removed, so that the switch
  // follows.
  const phone = useApi(isNativeIntegrationConnected, [account.validicUserId ?? '']);
  // The handlers below work with the summary as it was at their render.
  const summary = readSummary();

  const say = (type: 'error' | 'info' | 'success', title: string, body: string, integration: string) =>
    addAlert({ body: formatLabel(body, { integration }), title, type });

  function addSuccess({ displayName, type }: Pick<Integration, 'displayName' | 'type'>) {
    setIsDrawerOpen(false);
    say('success', content.deviceAddedTitle, content.deviceAdded, displayName);
    const deviceType = capitalize(type);
    metrics.trackAction(formatLabel(DEVICE_TOGGLED_ON, { deviceType }), { deviceSource: type });
  }

  const openConflict = (integration: { displayName: string; supportedMetrics: string[]; type: string }) =>
    navigation.navigate(Screen.ACTIVITY_TRACKING_INTEGRATION_CONFLICT, { integration });

  async function onOAuthConnected({ displayName, type }: Integration) {
    try {
      // Cleared before the refresh, so the new device can appear in the list even if the refresh
      // fails.
      resourceCache(getIntegrations).clear();
      const { conflict } = await refreshSummary();
      // Here the refreshed summary itself reports a conflict, whereas for the phone it is worked
      // out in onValidicConnected.
      if (conflict) openConflict(conflict);
      addSuccess({ displayName, type });
    } catch (error) {
      // The device is connected by now; only its data is not here yet.
      logger.error('error refreshing summary', { error });
      say('info', content.summaryLoadWarningTitle, content.summaryLoadWarning, displayName);
    }
  }

  async function onOAuthConnectionStart(integration: Integration) {
    const { connectUrl = '', displayName } = integration;
    const uri = injectQueryParams(connectUrl, { redirect_uri: settings.healthDataRedirectUrl });
    try {
      // Setting the connection opens the page, and this line then waits for the member. The change
      // is still running meanwhile, so the switches stay disabled.
      await new Promise<void>((finish, abandon) => setConnection({ abandon, displayName, finish, uri }));
    } catch (reason) {
      // Closing the page or refusing is the member's own decision, so it gets a warning in the log
      // and no alert.
      consoleLog.warn('The member did not connect the device', reason);
      return;
    } finally {
      // Runs after success and after abandonment, so the page is gone before the summary is
      // refreshed.
      setConnection(undefined);
    }
    await onOAuthConnected(integration);
  }

  async function onValidicConnected(supportedMetrics: string[]) {
    if (!nativeType) return;
    const displayName = content.nativeIntegrationName[nativeType];
    void phone.updater();
    resourceCache(getIntegrations).clear();
    // A metric conflicts if the phone supports it and another device is selected for it. Steps
    // taken from a watch conflict; steps with no device, or with this phone already selected, do
    // not.
    const hasConflict = summary.metrics.some(
      ({ name, selectedDeviceType }) =>
        supportedMetrics.includes(name) && selectedDeviceType && selectedDeviceType !== nativeType,
    );
    // Nothing is assigned in this case: the conflict screen saves the member's choices and
    // refreshes the summary.
    if (hasConflict) {
      setIsDrawerOpen(false);
      openConflict({ displayName, supportedMetrics, type: nativeType });
      addSuccess({ displayName, type: nativeType });
      return;
    }

    try {
      await updateMetricIntegrations({
        metrics: supportedMetrics.map((name) => ({ name, selectedDeviceType: nativeType })),
      });
    } catch (error) {
      // Caught here, so the drawer's own action ends without an error and the member gets one
      // message, on the page.
      logger.error('Validic: Special Device Set metrics call failed: ', { error, integration: nativeType });
      setIsDrawerOpen(false);
      say('error', content.deviceAddedErrorTitle, content.deviceAddedError, displayName);
      return;
    }
    // Kept apart from the update above: by now the metrics are saved, so a failure here means late
    // data and calls for a notice, not an error.
    try {
      await refreshSummary();
      addSuccess({ displayName, type: nativeType });
    } catch (error) {
      logger.error('error refreshing summary', { error });
      setIsDrawerOpen(false);
      say('info', content.summaryLoadWarningTitle, content.summaryLoadWarning, displayName);
    }
  }

  async function removeFromPhone(type: string) {
    // Comes first, so that if it fails the metrics keep their devices.
    await unsubscribeFromHealthStore();
    void phone.updater();
    // Metrics fed by the phone pass to the first other connected device. With the phone selected
    // and [phone, watch] connected, the watch takes over; with [phone] alone, the selection
    // becomes undefined. Other selections stay, and metrics without a list of devices are left
    // out.
    const sources = summary.metrics.flatMap(({ connectedDeviceTypes, name, selectedDeviceType }) =>
      connectedDeviceTypes
        ? {
            name,
            selectedDeviceType:
              selectedDeviceType === type ? connectedDeviceTypes.find((other) => other !== type) : selectedDeviceType,
          }
        : [],
    );
    await updateMetricIntegrations({ metrics: sources });
  }

  async function disconnectFrom(disconnectUrl: string, type: string) {
    try {
      await disconnect(disconnectUrl);
    } catch (error) {
      // The partner may have done it, and only its answer be lost.
      const { integrations } = await getIntegrations();
      // Still connected means that the failure was real. Otherwise the lost answer is ignored and
      // the caller goes on as after a success.
      if (integrations.some((each) => each.type === type && each.isConnected)) throw error;
    }
  }

  // The URL picks the way: an integration without one, like the phone's entry built below, is
  // removed from the phone.
  async function onDisconnectStart({ disconnectUrl, displayName, type }: Integration) {
    try {
      await (disconnectUrl ? disconnectFrom(disconnectUrl, type) : removeFromPhone(type));
      await refreshSummary();
      say('success', content.success, content.integrationRemovedSuccess, displayName);
      metrics.trackAction(formatLabel(DEVICE_TOGGLED_OFF, { deviceType: capitalize(type) }), { deviceSource: type });
    } catch (error) {
      logger.error('error disconnecting integration', { error });
      say('error', content.error, content.integrationRemovedFailure, displayName);
    }
  }

  // The loading flag of this action becomes isBusy. For the drawer the action ends once it is
  // open, and the drawer tracks its own progress.
  const change = useAction(async (integration: Integration, isOn: boolean) => {
    // What was said of the last change may no longer be true.
    clearAlerts();
    if (!isOn) await onDisconnectStart(integration);
    else if (integration.connectUrl) await onOAuthConnectionStart(integration);
    else setIsDrawerOpen(true);
  });

  // Has neither a connectUrl nor a disconnectUrl, which is what leads it to the drawer and to
  // removeFromPhone. While the phone's state is still unknown it counts as not connected.
  const phoneIntegration: Integration | undefined = nativeType && {
    displayName: content.nativeIntegrationName[nativeType],
    // The member's summary would also tell of another phone, and this one would never be asked.
    isConnected: phone.data === true,
    type: nativeType,
  };

  return {
    ...context,
    account,
    connection,
    isBusy: change.loading,
    /** A representative who looks at the account can see the devices, but not add or remove one. */
    isReadOnly: state.memberContext.emulation !== undefined,
    nativeDrawer: nativeType &&
      phoneIntegration && {
        displayName: phoneIntegration.displayName,
        onClose: () => setIsDrawerOpen(false),
        onConnected: onValidicConnected,
        type: nativeType,
        visible: isDrawerOpen,
      },
    onToggle: (integration: Integration, isOn: boolean) => void change.run(integration, isOn),
    integrations: [
      ...(phoneIntegration ? [phoneIntegration] : []),
      // A health store can be connected only on its own phone.
      ...account.integrations.filter(({ type }) => !Object.hasOwn(content.nativeIntegrationName, type)),
    ],
    renderAlerts,
  };
}
