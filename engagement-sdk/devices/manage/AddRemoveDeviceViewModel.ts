/*
 * Loads the devices a member can connect, removes them, and settles what happens after one has
 * been added. Each load publishes a success or an error state, and the taglines are fetched
 * separately and merged in when they arrive. Outcomes of adding and removing go out through an
 * emitter instead of the state, so the reload that follows does not wipe them. After an addition,
 * a conflict over metrics leads to another screen in place of the reload.
 */
import { capitalize } from '@core/format';
import { consoleLog } from '@core/utils';
import { createEmitter } from '@platform/emitter';
import { httpFetch } from '@platform/http';
import { outsideUrl } from '@platform/settings';
import { isNativeIntegrationConnected } from '@sdks/myhealthdashboard/contract';

import { EngagementRoutes } from '../../contract';
import { type ApiFailure, hasFailed } from '../../core/ApiFailure';
import { TAVRIN_ANALYTICS } from '../../tags';
import { sprintf } from '../../utils/sprintf';
import { BaseDeviceIntegrationViewModel } from '../BaseDeviceIntegrationViewModel';
import type { Connection, DeviceConnectionsData } from '../data/connections';
import { makeNotice, type Notice } from '../notices';
import { getSpecialConnections } from '../special/specialDevices';

export type AddRemoveDeviceState =
  | {
      connectionsData: DeviceConnectionsData;
      /** The member's summary also tells of a health store on another phone. */
      isPhoneConnected: boolean;
      status: 'success';
      updating: boolean;
    }
  | { error: ApiFailure; status: 'connectionsError' }
  | { status: 'loading' };

const { ACTION, SCREEN, STATE } = TAVRIN_ANALYTICS;

/** "android_health_connect" as "Android Health Connect". */
const capitalizeFirstLetter = (text: string): string =>
  text
    .split(/[^a-z0-9]/i)
    .map(capitalize)
    .join(' ');

/** The list of devices that a member can connect and remove. */
export class AddRemoveDeviceViewModel extends BaseDeviceIntegrationViewModel<AddRemoveDeviceState> {
  /**
   * Carries single events, not a value to read later; the screen keeps the last one itself.
   */
  readonly notices = createEmitter<Notice>();
  /**
   * Kept between loads, so that a reload can show the known taglines at once.
   */
  private tagLines: Record<string, string> = {};

  getInitialState(): AddRemoveDeviceState {
    return { status: 'loading' };
  }

  async load(refresh: boolean): Promise<void> {
    this.setUpdating();
    const devices = await this.latest(async () => {
      const [summary, connections] = await this.getDevices(refresh);
      return { connections, isPhoneConnected: await isNativeIntegrationConnected(), summary };
    });
    if (!devices) return;
    // Not awaited, so slow or failed taglines do not hold up the list. Its code after the wait
    // runs only once the state below is set, and so finds the new list to add them to.
    void this.loadTagLines();
    if (hasFailed(devices)) this.uiState.next({ error: devices, status: 'connectionsError' });
    else {
      const { connections, isPhoneConnected, summary } = devices;
      const connectionsData = connections
        .withExtraConnections(summary, getSpecialConnections(this.engagement))
        .withTagLines(this.tagLines);
      this.uiState.next({ connectionsData, isPhoneConnected, status: 'success', updating: false });
    }
    this.track(SCREEN.MANAGE_DEVICES, STATE.MANAGE_DEVICES, undefined, 'trackState');
  }

  /** The vendor's pages have sent the member back, with the device or without it. */
  async deviceWasAdded(connection: Connection): Promise<void> {
    this.setUpdating();
    const { labels } = this;
    const { displayName, type } = connection;
    // A failed summary is not yet an error here. It matters only after the connection is
    // confirmed, and then gives a warning that the device was added.
    const summary = await this.loadSummary(true);
    const connections = await this.devicesRepository.loadConnectionData();
    if (hasFailed(connections) || !connections.find(type)?.isConnected) {
      // Tells a check that could not be made from one that found the device unconnected.
      const text = hasFailed(connections) ? labels.deviceNotChecked : labels.deviceNotAdded;
      this.notify(labels.manageDevicesErrorTitle, text, displayName, 'error');
      return this.load(false);
    }

    const deviceType = capitalizeFirstLetter(type);
    for (const tag of [ACTION.DEVICE_CONNECTION_SUCCESFULL, ACTION.DEVICE_TOGGLED_ON])
      this.track(SCREEN.ADD_DEVICE, tag.replace('{deviceType}', deviceType));

    if (hasFailed(summary)) this.notify(labels.deviceAddedTitle, labels.deviceAddWarning, displayName);
    else {
      // An older device may be among them, left unsettled.
      const { conflictedDeviceTypes } = summary;
      // Prefers the conflict of the device just added and otherwise takes the first. With
      // conflicts for A and B, adding B picks B, and adding C picks A.
      const conflict =
        conflictedDeviceTypes.find(({ deviceType: added }) => added === type) ?? conflictedDeviceTypes[0];
      if (conflict) {
        const pageAlert = makeNotice(labels.deviceAddedTitle, sprintf(labels.deviceAddedMessage, displayName));
        const supportedMetrics = conflict.metricTypes;
        // The notice travels as a parameter, because the next screen shows it. No load follows
        // here, so the updating mark stays until the list is loaded again, as it is on focus.
        this.navigate(EngagementRoutes.MANAGE_DEVICE_CONFLICT, {
          from: [EngagementRoutes.MANAGE_DEVICE_ADD, EngagementRoutes.MANAGE_DEVICE_CONFLICT],
          params: { deviceName: displayName, deviceType: type, pageAlert, supportedMetrics },
        });
        return undefined;
      }
      this.notify(labels.deviceAddedTitle, labels.deviceAddedMessage, displayName);
    }
    return this.load(false);
  }

  /**
   * Does nothing for an emulated user or a connection without a disconnect address. Otherwise it
   * reports the outcome and reloads with a refresh, after a failure too.
   */
  async removeConnection({ disconnectUrl, displayName, type }: Connection): Promise<void> {
    if (this.isEmulatedUser || !disconnectUrl) return;
    this.setUpdating();
    const { labels } = this;
    if (await this.disconnect(disconnectUrl, type))
      this.notify(labels.manageDevicesSuccessTitle, labels.manageDevicesRemovedSuccess, displayName);
    else this.notify(labels.manageDevicesErrorTitle, labels.manageDevicesRemovedFailure, displayName, 'error');
    await this.load(true);
  }

  getConnectionsToDisplay(): Connection[] {
    const { state } = this;
    if (state.status !== 'success') return [];
    // Sorts a copy, because sort works in place and would reorder the array held in the state.
    return [...state.connectionsData.connections].sort((a, b) => a.displayName.localeCompare(b.displayName));
  }

  private async disconnect(disconnectUrl: string, type: string): Promise<boolean> {
    try {
      // Without the member's session: the address is the vendor's.
      const { ok, status } = await httpFetch(outsideUrl(disconnectUrl));
      // A reply with an error status does not throw by itself; throwing here sends it through the
      // same check as a lost connection.
      if (!ok) throw new Error(`The vendor answered ${status}`);
      return true;
    } catch (error) {
      consoleLog.warn('Failed to remove a device', error);
      // The vendor may have done it, and only its answer be lost.
      this.devicesRepository.clearCache();
      // Success now depends on the device being absent or unconnected in the reloaded data. If
      // that load fails as well, the removal counts as failed.
      const connections = await this.devicesRepository.loadConnectionData();
      return !hasFailed(connections) && !connections.find(type)?.isConnected;
    }
  }

  /**
   * A list already shown stays on screen while updating; from an error or the first load the state
   * becomes loading.
   */
  private setUpdating(): void {
    const { state } = this;
    this.uiState.next(state.status === 'success' ? { ...state, updating: true } : { status: 'loading' });
  }

  private async loadTagLines(): Promise<void> {
    // The separate key sets this request apart from the main load that runs beside it.
    const tagLines = await this.latest(() => this.devicesRepository.loadDeviceTagLines(), 'tagLines');
    if (!tagLines || hasFailed(tagLines)) return;
    this.tagLines = tagLines;
    // The state is read after the wait, so the taglines go onto the current list. If there is
    // none, they are kept for the next load.
    const { state } = this;
    if (state.status === 'success')
      this.uiState.next({ ...state, connectionsData: state.connectionsData.withTagLines(tagLines) });
  }

  private notify(headline: string, body: string, displayName: string, type?: Notice['type']): void {
    this.notices.emit(makeNotice(headline, sprintf(body, displayName), type));
  }
}
