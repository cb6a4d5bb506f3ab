/*
 * Leads the member from a confirmation through the phone's permission request to a connected
 * health store. With nothing declined, connect runs straight on into finish; otherwise it stops to
 * report what was declined, and the screen calls finish or connect again. finish links the store,
 * then assigns the allowed metrics or sends the member to settle conflicts with other devices. An
 * error in either step leads back to the confirmation with a message, so the member can try again.
 */
import { consoleLog } from '@core/utils';

import { EngagementRoutes } from '../../contract';
import { resultOf } from '../../core/ApiFailure';
import { getViewModel } from '../../core/ViewModelCache';
import { sprintf } from '../../utils/sprintf';
import { BaseDeviceIntegrationViewModel } from '../BaseDeviceIntegrationViewModel';
import { type MetricType, metricTypeToName } from '../data/metrics';
import { AddRemoveDeviceViewModel } from '../manage/AddRemoveDeviceViewModel';
import { makeNotice } from '../notices';
import { getAllSpecialDevices, getSpecialDevice } from '../special/specialDevices';

/**
 * The usual path is 'loading', 'awaitingConfirmation', 'loading' during the permission request,
 * then 'loadingHistoricData'. 'didRequestPermissions' comes in between when something was
 * declined, and hasAny tells whether going on makes sense.
 */
type AddSpecialDeviceState =
  | {
      connectButtonText: string;
      descriptionText: string;
      /** Why the last try did not work. */
      error?: string;
      status: 'awaitingConfirmation';
    }
  | { declinedPermissions: MetricType[]; description: string; hasAny: boolean; status: 'didRequestPermissions' }
  | { status: 'loading' }
  | { status: 'loadingHistoricData' };

/**
 * Passed with each navigation below, so that a slow connection does not pull the member off a
 * screen they have since moved to.
 */
const ASKED_FROM = [EngagementRoutes.MANAGE_DEVICE_ADD_SPECIAL];

/** Connects the phone's own health store, with whatever the member allows. */
export class AddSpecialDeviceViewModel extends BaseDeviceIntegrationViewModel<AddSpecialDeviceState> {
  /**
   * Kept between calls, because finish may run much later, from the continue button, and takes no
   * arguments.
   */
  private approved: MetricType[] = [];
  private deviceType = '';

  getInitialState(): AddSpecialDeviceState {
    return { status: 'loading' };
  }

  get deviceName(): string {
    return this.device.getName(this.labels);
  }

  initialize(deviceType: string): void {
    // A link can name anything.
    const devices = getAllSpecialDevices(this.engagement);
    // An unknown type falls back to the first device on offer. With no devices at all, the type
    // becomes an empty text.
    const device = devices.find((candidate) => candidate.deviceType === deviceType) ?? devices[0];
    this.deviceType = device?.deviceType ?? '';
    // Cleared so that permissions granted for an earlier device do not carry over to this one.
    this.approved = [];
    this.askForConfirmation();
  }

  async connect(): Promise<void> {
    // The status check stops a second press while permissions are being requested, and also a call
    // before initialize has run.
    if (this.isEmulatedUser || this.state.status === 'loading') return;
    this.uiState.next({ status: 'loading' });
    const { labels } = this;
    try {
      const { approved, declined } = await this.device.requestPermissions();
      this.approved = approved;
      if (declined.length === 0) {
        // finish catches its own errors, so the catch below is there for the permission request
        // and the steps around it.
        await this.finish();
        return;
      }
      // Joins the declined metrics for the message, so names such as "Steps" and "Sleep" would
      // read "steps, sleep".
      const names = declined.map((metric) => metricTypeToName(labels, metric).toLowerCase()).join(', ');
      this.uiState.next({
        declinedPermissions: declined,
        description:
          approved.length > 0 ? sprintf(labels.declinedSome, names) : sprintf(labels.declinedAll, this.deviceName),
        hasAny: approved.length > 0,
        status: 'didRequestPermissions',
      });
    } catch (error) {
      this.fail(error);
    }
  }

  /** Goes on with what was allowed. */
  async finish(): Promise<void> {
    this.uiState.next({ status: 'loadingHistoricData' });
    try {
      // The store is connected with the user data from the connections, so these have to be loaded
      // first.
      const connections = resultOf(await this.devicesRepository.loadConnectionData());
      await this.device.connect(connections.validicUserData);
      // Not awaited, so assigning the metrics does not wait for the history.
      void this.device.fetchHistoricData();
      await this.chooseMetrics();
    } catch (error) {
      this.fail(error);
    }
  }

  openSettings(): void {
    this.device.openSettings();
  }

  private get device() {
    return getSpecialDevice(this.deviceType);
  }

  /** It feeds at once what no other device does. For the rest the member is asked. */
  private async chooseMetrics(): Promise<void> {
    // Loaded with refresh, after the store has been connected, so that the split below works on a
    // new summary.
    const summary = resultOf(await this.loadSummary(true));
    const { approved, deviceName, deviceType, labels } = this;
    // A metric is taken when another device feeds it. If the member allowed steps and sleep, and
    // another device already feeds steps while none feeds sleep, then taken is [steps] and free is
    // [sleep]. A metric that this device feeds already counts as free.
    const taken = approved.filter((metric) => (summary.deviceForMetric(metric) ?? deviceType) !== deviceType);
    const free = approved.filter((metric) => !taken.includes(metric));
    if (free.length > 0) await this.devicesRepository.setMetricDevices(free.map((metric) => [metric, deviceType]));

    const pageAlert = makeNotice(labels.deviceAddedTitle, sprintf(labels.deviceAddedMessage, deviceName));
    // The conflict screen replaces this one and gets the taken metrics along with the notice, so
    // the free ones are already assigned by the time it opens.
    if (taken.length > 0) {
      const params = { deviceName, deviceType, pageAlert, supportedMetrics: taken };
      this.navigateReplace({ from: ASKED_FROM, params, routeName: EngagementRoutes.MANAGE_DEVICE_CONFLICT });
      return;
    }
    // The check narrows what getViewModel returns to the class that has notices and load. With
    // another class both are skipped, and the way back below is still taken.
    const list = getViewModel('addRemoveDevice');
    if (list instanceof AddRemoveDeviceViewModel) {
      list.notices.emit(pageAlert);
      // The member may be back there already.
      void list.load(false);
    }
    this.navigateBack({ from: ASKED_FROM });
  }

  /**
   * Used for the first question and after a failure. Without an argument the error is undefined,
   * which removes an earlier message.
   */
  private askForConfirmation(error?: string): void {
    const { deviceName, labels } = this;
    this.uiState.next({
      connectButtonText: sprintf(labels.connectSpecialButton, deviceName),
      descriptionText: sprintf(labels.connectSpecialBody, deviceName),
      error,
      status: 'awaitingConfirmation',
    });
  }

  /**
   * Logs the cause and shows the member a general text with the device's name, with the connect
   * button there again.
   */
  private fail(error: unknown): void {
    consoleLog.warn('Failed to connect the health store', error);
    this.askForConfirmation(sprintf(this.labels.connectFailed, this.deviceName));
  }
}
