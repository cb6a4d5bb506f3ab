/*
 * Presents the phone's health store as a device and keeps the Validic session in step with the
 * member. Adding it goes in order: requestPermissions notes what was granted, then connect starts
 * the session and subscribes to exactly that. Apart from this, the constructor follows the
 * member's account and chosen devices, and starts or ends the session when they change. Both ways
 * put their work on the same promise chain, so session changes never overlap.
 */
import { consoleLog } from '@core/utils';
import { type HealthDataType, healthStore } from '@platform/healthStore';
import { system } from '@platform/system';
import { ValidicCore, ValidicHealthConnect, ValidicHealthKit } from '@platform/vendors';
import { initializeValidicSession, subscribeToHealthStore } from '@sdks/myhealthdashboard/contract';

import type { Engagement } from '../../core/Engagement';
import { TAVRIN_ANALYTICS } from '../../tags';
import type { Connection, VendorUser } from '../data/connections';
import { type DeviceLabels, MetricType } from '../data/metrics';

enum SpecialDeviceAnalyticsEvent {
  localDataReceived = 'Device Integration - Local Data Received',
  submittedRecord = 'Device Integration – Validic – Submitted Record',
  failedToSubmitRecord = 'Device Integration – Validic – Failed to Submit Record',
  sessionStopped = 'Device Integration – Validic – Session Stopped',
  sessionStarted = 'Device Integration – Validic – Session Started',
  permissionsRequested = 'Device Integration – Local Permissions Requested',
  permissionsResult = 'Device Integration – Local Permissions Result',
}

/**
 * The record type demands a metric for each health data type, and supportedMetrics is drawn from
 * its values.
 */
const metricOf: Record<HealthDataType, MetricType> = {
  nutrition: MetricType.Calories,
  sleep: MetricType.Sleep,
  steps: MetricType.Steps,
  weight: MetricType.Weight,
};

/**
 * Together the two lists make up the supported metrics.
 */
export interface PermissionsResult {
  approved: MetricType[];
  declined: MetricType[];
}

/**
 * What differs between one phone platform's health store and the other's.
 */
interface Traits {
  deviceType: string;
  getName: (labels: DeviceLabels) => string;
  getTooltipBody: (labels: DeviceLabels) => string;
}

/** How far back the phone's past data is sent. */
const DAYS_OF_HISTORY = 30;

/** The phone's own health store, offered as one more device. */
export class SpecialDevice {
  readonly supportedMetrics = Object.values(metricOf);
  /** Connected, and not yet chosen for anything. */
  private isNew = false;
  /**
   * Filled by requestPermissions and read by connect, so it is empty until permission has been
   * asked for in this run of the app.
   */
  private granted: readonly HealthDataType[] = [];
  /**
   * The end of the chain of session changes. Each new change is hung on it and takes its place.
   */
  private session: Promise<void> = Promise.resolve();

  constructor(
    private readonly engagement: Engagement,
    private readonly traits: Traits,
  ) {
    // The vendor's session follows the member, and the member's choice of devices.
    engagement.services.subscribe(({ deviceIntegrationService }) => {
      const { $selectedDeviceTypes, $validicUserData } = deviceIntegrationService;
      // Compared by identity below. Until another map is published the choice counts as unknown,
      // and the session is left alone rather than ended for want of a chosen device.
      const unknown = $selectedDeviceTypes.getValue();
      const follow = () => {
        const account = $validicUserData.getValue();
        const chosen = $selectedDeviceTypes.getValue();
        if (!account || chosen === unknown || engagement.config.contextLink.emulated) return;
        const isChosen = [...chosen.values()].includes(this.deviceType);
        // Just after connect no metric has this device yet, and ending the session then would undo
        // the connection. Once it has been chosen the mark is cleared, so a later change to other
        // devices does end the session.
        if (!isChosen && this.isNew) return;
        this.isNew = false;
        const change = isChosen ? this.keepSession(account) : this.stopSession();
        change.catch((error: unknown) => consoleLog.warn('Failed to follow the health data', error));
      };
      $validicUserData.subscribe(follow);
      $selectedDeviceTypes.subscribe(follow);
    });
  }

  get deviceType(): string {
    return this.traits.deviceType;
  }

  getName(labels: DeviceLabels): string {
    return this.traits.getName(labels);
  }

  makeConnection(labels: DeviceLabels): Connection {
    return {
      displayName: this.getName(labels),
      isConnected: false,
      isSpecial: true,
      tagline: '',
      type: this.deviceType,
    };
  }

  getTooltipTitle({ specialDeviceTooltipTitle }: DeviceLabels): string {
    return specialDeviceTooltipTitle;
  }

  getTooltipBody(labels: DeviceLabels): string {
    return this.traits.getTooltipBody(labels);
  }

  /** Shows the phone's own question where it is still needed. */
  async requestPermissions(): Promise<PermissionsResult> {
    this.trackAction(SpecialDeviceAnalyticsEvent.permissionsRequested, this.supportedMetrics);
    this.granted = await healthStore.requestAccess();
    const approved = this.granted.map((type) => metricOf[type]);
    this.trackAction(SpecialDeviceAnalyticsEvent.permissionsResult, approved);
    // If steps and sleep were granted, calories and weight are the declined ones.
    return { approved, declined: this.supportedMetrics.filter((metric) => !approved.includes(metric)) };
  }

  /** Has what was granted sent up for this member from now on. */
  async connect(account: VendorUser): Promise<void> {
    // Set before the first wait, so that an account or summary published meanwhile does not end
    // the new session.
    this.isNew = true;
    await this.keepSession(account);
    // Reached only once the session has started. If that fails, connect rejects and nothing is
    // subscribed to.
    await subscribeToHealthStore(this.granted);
  }

  openSettings(): void {
    healthStore.openSettings().catch((error: unknown) => consoleLog.warn('Failed to open the health store', error));
  }

  async fetchHistoricData(): Promise<void> {
    try {
      const vendor = system.isIOS ? ValidicHealthKit : ValidicHealthConnect;
      await vendor.fetchHistory(DAYS_OF_HISTORY);
      this.trackAction(SpecialDeviceAnalyticsEvent.localDataReceived);
      this.trackAction(SpecialDeviceAnalyticsEvent.submittedRecord);
    } catch (error) {
      // The failure stops here: the promise resolves either way, and the caller cannot tell the
      // difference.
      consoleLog.warn('Failed to send past health data', error);
      this.trackAction(SpecialDeviceAnalyticsEvent.failedToSubmitRecord);
    }
  }

  private trackAction(event: SpecialDeviceAnalyticsEvent, metrics?: readonly MetricType[]): void {
    // The metrics field is left out when no list is given. An empty list still sends it, as an
    // empty string.
    const data = { deviceType: this.deviceType, ...(metrics && { metrics: metrics.join(',') }) };
    this.engagement.track(TAVRIN_ANALYTICS.SCREEN.MANAGE_DEVICES, event, data);
  }

  /** One after the other, or two calls at once would both end the last session. */
  private keepSession(account: VendorUser): Promise<void> {
    // The catch lets this change run even if the one before it failed. That failure still reaches
    // whoever holds the earlier promise.
    this.session = this.session.catch(() => undefined).then(() => this.startSession(account));
    return this.session;
  }

  private stopSession(): Promise<void> {
    this.session = this.session
      .catch(() => undefined)
      .then(async () => {
        // Without a current user there is no session to end, and no event to report.
        if (!(await ValidicCore.getCurrentUser())) return;
        await ValidicCore.endSession();
        this.trackAction(SpecialDeviceAnalyticsEvent.sessionStopped);
      });
    return this.session;
  }

  private async startSession({ accessToken, orgId, userId }: VendorUser): Promise<void> {
    // Has to be read before the session is set up, since afterwards the current user may be the
    // new one.
    const last = await ValidicCore.getCurrentUser();
    await initializeValidicSession({
      validicMobileToken: accessToken,
      validicOrgId: orgId,
      validicUserId: userId,
    });
    // Setting up again for the same member is not reported as a new start.
    if (last?.userID !== userId) this.trackAction(SpecialDeviceAnalyticsEvent.sessionStarted);
  }
}
