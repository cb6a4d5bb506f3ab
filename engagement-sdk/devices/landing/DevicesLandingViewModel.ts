/*
 * Holds the state behind the device landing page: the summary and connections of the member's
 * devices, the reward activity of the open tab, a notice and the drawer flag. Both a load and a
 * change of preferred device end in one private step, which fetches the devices and the activity
 * together and publishes a ready or an error state. That step reloads for the tab code remembered
 * from the last load, so a load must come before other actions make sense. Small changes go
 * through a helper that has effect only in the ready state.
 */
import { consoleLog } from '@core/utils';

import { EngagementFeatures } from '../../contract';
import { type ApiFailure, hasFailed } from '../../core/ApiFailure';
import type { RewardsCmsContent, StepConversionData } from '../../documents/types/rewards';
import { TAVRIN_ANALYTICS } from '../../tags';
import { sprintf } from '../../utils/sprintf';
import { BaseDeviceIntegrationViewModel } from '../BaseDeviceIntegrationViewModel';
import type { DeviceConnectionsData } from '../data/connections';
import {
  APPLE_HEALTH_DEVICE_TYPE,
  type DeviceLabels,
  HEALTH_CONNECT_DEVICE_TYPE,
  MetricType,
  metricTypeToName,
} from '../data/metrics';
import type { SummaryData } from '../data/SummaryData';
import { makeNotice, type Notice } from '../notices';
import { getSpecialConnections } from '../special/specialDevices';

/** What the member can earn by the habit of the open tab. */
interface TrackingPreferenceActivity {
  /** The tab that it belongs to. */
  activityCode: string;
  /**
   * Links three lists: it comes from the tracker entry, and is matched with a tag's code and with
   * a program's activityCode.
   */
  activityId: string;
  /** The text of the link to the report. */
  activityLink: string;
  activityTag: string;
  /** The chart says what was reported by hand. */
  isReportedLog: boolean;
  isSmartRewardsActivity: boolean;
  /**
   * Needs the MYREWARDS feature, a tracker entry for the tab and a matching program that says so.
   */
  selfReported: boolean;
  stepConversionData?: StepConversionData;
}

/**
 * Stands in both when no reward feature is on and when reward content fails to load, so the device
 * data can still be shown.
 */
const noActivity: TrackingPreferenceActivity = {
  activityCode: '',
  activityId: '',
  activityLink: '',
  activityTag: '',
  isReportedLog: false,
  isSmartRewardsActivity: false,
  selfReported: false,
};

/**
 * The notice and the drawer flag live only here, so in the loading and error states there is
 * neither.
 */
interface Ready {
  connectionsData: DeviceConnectionsData;
  historicDrawerShown: boolean;
  pageAlert?: Notice;
  status: 'ready';
  summaryData: SummaryData;
  trackingPreferenceActivity: TrackingPreferenceActivity;
  updating: boolean;
}

export type DevicesLandingState = Ready | { error: ApiFailure; status: 'error' } | { status: 'loading' };

/**
 * Tries the connection's own name first, then the label of the two health stores, and last the raw
 * type. A type that is unknown to the connections and is no health store is therefore shown as it
 * is.
 */
function displayNameForDevice(connectionsData: DeviceConnectionsData, type: string, labels: DeviceLabels): string {
  const known = connectionsData.find(type)?.displayName;
  if (known) return known;
  if (type === HEALTH_CONNECT_DEVICE_TYPE) return labels.healthConnect;
  return type === APPLE_HEALTH_DEVICE_TYPE ? labels.appleHealth : type;
}

export class DevicesLandingViewModel extends BaseDeviceIntegrationViewModel<DevicesLandingState> {
  /**
   * Kept so that a reload after a change of device fetches the activity of the same tab. Empty
   * until the first load.
   */
  private activityCode = '';

  getInitialState(): DevicesLandingState {
    return { status: 'loading' };
  }

  /** `activityCode` is the category of the open tab. */
  async load(refresh: boolean, activityCode: string): Promise<void> {
    // Has to come before doLoad, which carries the current notice over into the new state.
    this.clearPageAlert();
    this.activityCode = activityCode;
    await this.doLoad(refresh);
  }

  setHistoricDataDrawer(historicDrawerShown: boolean): void {
    this.change({ historicDrawerShown });
  }

  /**
   * Saves the choice, sets a notice for success or failure, and then reloads in both cases, so the
   * selection shown comes from fetched data and not from the tap.
   */
  async setDeviceForMetric(metric: MetricType, deviceType: string): Promise<void> {
    const { labels } = this;
    const name = metricTypeToName(labels, metric).toLowerCase();
    this.setUpdating();
    try {
      await this.devicesRepository.setMetricDevices([[metric, deviceType]]);
      this.setPageAlert(labels.manageDevicesSuccessTitle, sprintf(labels.manageDevicesMappingUpdateSuccess, name));
    } catch {
      const body = sprintf(labels.manageDevicesMappingUpdateFailure, name);
      this.setPageAlert(labels.manageDevicesErrorTitle, body, 'error');
    }
    // Calls doLoad and not load, because load would clear the notice that was just set.
    await this.doLoad(true);
  }

  /** The devices to choose from for a metric; none where there is no choice. */
  getDevicesForTrackingPreferences(
    metric: MetricType,
  ): { deviceType: string; displayName: string; isSelected: boolean }[] {
    const { state } = this;
    if (state.status !== 'ready') return [];
    const { connectionsData, summaryData } = state;
    const chosen = summaryData.deviceForMetric(metric);
    // A device must be both available for the metric and connected. A metric with no entry gives
    // an empty list.
    const candidates = (summaryData.availableDeviceTypes.get(metric) ?? []).filter(
      (type) => connectionsData.find(type)?.isConnected,
    );
    // One connected device with a choice already made leaves nothing to decide, so the list is
    // empty. One connected device with no choice made still gives one unselected row, so that the
    // member can pick it.
    if (candidates.length === 1 && chosen) return [];
    return candidates.map((deviceType) => ({
      deviceType,
      displayName: displayNameForDevice(connectionsData, deviceType, this.labels),
      isSelected: deviceType === chosen,
    }));
  }

  /** Apple Health sends steps only while the app is open. */
  shouldShowMissingStepsMessage(metric: MetricType): boolean {
    const { state } = this;
    if (state.status !== 'ready' || metric !== MetricType.Steps) return false;
    const available = state.summaryData.availableDeviceTypes.get(metric) ?? [];
    // True when Apple Health is the chosen device, or when it is the sole available one even if
    // none is chosen. With Apple Health and a second device available and the second one chosen,
    // the result is false.
    return (
      state.summaryData.deviceForMetric(metric) === APPLE_HEALTH_DEVICE_TYPE ||
      (available.length === 1 && available[0] === APPLE_HEALTH_DEVICE_TYPE)
    );
  }

  get pageAlert(): Notice | undefined {
    return this.state.status === 'ready' ? this.state.pageAlert : undefined;
  }

  clearPageAlert(): void {
    this.change({ pageAlert: undefined });
  }

  /**
   * Has no effect unless the state is ready, since change drops it otherwise.
   */
  setPageAlert(headline: string, body: string, type?: Notice['type']): void {
    this.change({ pageAlert: makeNotice(headline, body, type) });
  }

  private async doLoad(refresh: boolean): Promise<void> {
    this.setUpdating();
    // loadActivity turns its own failures into noActivity, so trouble with rewards does not turn
    // the whole page into an error.
    const page = await this.latest(() => Promise.all([this.loadActivity(this.activityCode), this.getDevices(refresh)]));
    // Without a result the state stays untouched and nothing is tracked.
    if (!page) return;
    if (hasFailed(page)) this.uiState.next({ error: page, status: 'error' });
    else {
      const [trackingPreferenceActivity, [summary, connections]] = page;
      // The drawer flag and the notice are read after the wait, so a drawer opened or a notice set
      // while loading is kept. Coming from the loading or error state, they start as false and
      // undefined.
      this.uiState.next({
        connectionsData: connections.withExtraConnections(summary, getSpecialConnections(this.engagement)),
        historicDrawerShown: this.state.status === 'ready' && this.state.historicDrawerShown,
        pageAlert: this.pageAlert,
        status: 'ready',
        summaryData: summary,
        trackingPreferenceActivity,
        updating: false,
      });
    }
    const { SCREEN, STATE } = TAVRIN_ANALYTICS;
    this.track(SCREEN.ACTIVITY_TRACKER, STATE.ACTIVITY_TRACKER, undefined, 'trackState');
  }

  /**
   * Finds the tracker entry for the tab and follows its id. An entry with activityCode "A" and
   * activityId "12" takes the tag whose code is "12", then asks about the program whose
   * activityCode is "12". With no entry the texts stay empty and incentives are not fetched. The
   * await on isSelfReported sits inside the try, so a failure there also ends in noActivity.
   */
  private async loadActivity(activityCode: string): Promise<TrackingPreferenceActivity> {
    const { engagement } = this;
    const hasRewards = engagement.hasFeature(EngagementFeatures.MYREWARDS);
    const isSmartRewardsActivity =
      engagement.hasFeature(EngagementFeatures.SMART_REWARDS) || engagement.hasFeature(EngagementFeatures.CHALLENGES);
    if (!hasRewards && !isSmartRewardsActivity) return noActivity;
    try {
      const content = await this.services.rewardsContentService.getContent();
      const { myRewards } = content;
      const tracker = myRewards.activityTracker.find((entry) => entry.activityCode === activityCode);
      return {
        activityCode,
        activityId: tracker?.activityId ?? '',
        activityLink: tracker?.link ?? '',
        activityTag: myRewards.tags?.find(({ code }) => code === tracker?.activityId)?.tag ?? '',
        isReportedLog: isSmartRewardsActivity && myRewards.isReportedLog,
        isSmartRewardsActivity,
        selfReported: hasRewards && tracker !== undefined && (await this.isSelfReported(content, tracker.activityId)),
        stepConversionData: myRewards.stepConversionData,
      };
    } catch (error) {
      consoleLog.warn('Failed to load the reward activity', error);
      return noActivity;
    }
  }

  /**
   * The program's activityCode is compared with the tracker's id, not with the code of the tab. No
   * matching program counts as not self-reported.
   */
  private async isSelfReported(content: RewardsCmsContent, activityId: string): Promise<boolean> {
    const { programs } = await this.services.bhrService.getBhrIncentives(content);
    return programs.find(({ activityCode }) => activityCode === activityId)?.isSelfReported ?? false;
  }

  /**
   * Keeps a ready page in place and only marks it as updating. From any other state it goes back
   * to loading, which also drops an earlier error.
   */
  private setUpdating(): void {
    if (this.state.status === 'ready') this.change({ updating: true });
    else this.uiState.next({ status: 'loading' });
  }

  /**
   * An explicit undefined among the changes overwrites the old value in the spread; clearPageAlert
   * relies on that.
   */
  private change(changes: Partial<Ready>): void {
    if (this.state.status === 'ready') this.uiState.next({ ...this.state, ...changes });
  }
}
