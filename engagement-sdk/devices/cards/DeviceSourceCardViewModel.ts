/*
 * Loads the member's devices and decides which card they call for. Both public methods end in
 * load, which publishes either the failure or the state picked by choose. Call refresh first,
 * since it stores the page that a later reloadData relies on.
 */
import { EngagementFeatures } from '../../contract';
import { type ApiFailure, hasFailed } from '../../core/ApiFailure';
import { BaseDeviceIntegrationViewModel } from '../BaseDeviceIntegrationViewModel';
import type { DeviceConnectionsData } from '../data/connections';
import type { SummaryData } from '../data/SummaryData';
import { getSpecialConnections } from '../special/specialDevices';
import { metricCategories, MetricCategory, metricTypesInCategory } from './metricCategories';

/** The page that shows the card. */
export type DeviceSourceCardLocation = 'actionPlan' | 'dashboard';

type DeviceSourceCardState =
  | { connectionsData: DeviceConnectionsData; kind: 'allDevices' }
  | { errorResponse: ApiFailure; kind: 'networkError' }
  | { hasConnectedDevices: boolean; kind: 'addDevice' }
  | { kind: 'healthTracking'; summaryData: SummaryData }
  | { kind: 'loading' };

export class DeviceSourceCardViewModel extends BaseDeviceIntegrationViewModel<DeviceSourceCardState> {
  /**
   * Kept between calls because reloadData is not told the page.
   */
  private location: DeviceSourceCardLocation = 'dashboard';

  getInitialState(): DeviceSourceCardState {
    return { kind: 'loading' };
  }

  refresh(location: DeviceSourceCardLocation, nutritionOn: boolean): Promise<void> {
    this.location = location;
    return this.load(nutritionOn, false);
  }

  reloadData(nutritionOn: boolean): Promise<void> {
    return this.load(nutritionOn, true);
  }

  private async load(nutritionOn: boolean, refresh: boolean): Promise<void> {
    const devices = await this.latest(() => this.getDevices(refresh));
    // No result means no new state: what is on screen stays.
    if (!devices) return;
    if (hasFailed(devices)) this.uiState.next({ errorResponse: devices, kind: 'networkError' });
    else {
      const [summary, connections] = devices;
      // Added before the choice, so that a health store known to the summary counts as a connected
      // device.
      const all = connections.withExtraConnections(summary, getSpecialConnections(this.engagement));
      this.uiState.next(this.choose(summary, all, nutritionOn));
    }
  }

  /**
   * Each page has its own card and both fall back on the invitation. On the dashboard, a connected
   * device with no measurement and no chosen metric gives 'addDevice' with hasConnectedDevices
   * true, and a press on that card then opens the landing page.
   */
  private choose(summary: SummaryData, all: DeviceConnectionsData, nutritionOn: boolean): DeviceSourceCardState {
    const hasConnectedDevices = all.hasConnectedDevices();
    if (this.location === 'actionPlan' && hasConnectedDevices) return { connectionsData: all, kind: 'allDevices' };
    const hasDental = this.engagement.hasFeature(EngagementFeatures.DENTAL_HEALTH_ASSESSMENT_BADGES);
    const categories = hasDental ? [...metricCategories, MetricCategory.Dental] : metricCategories;
    const listed = categories.flatMap((category) => metricTypesInCategory(category, nutritionOn));
    // Either is enough: a value without a chosen device, or a chosen device that has sent no value
    // yet.
    const isTracked = listed.some((type) => summary.healthMetricForType(type) || summary.hasDeviceForMetric(type));
    if (this.location === 'dashboard' && isTracked) return { kind: 'healthTracking', summaryData: summary };
    return { hasConnectedDevices, kind: 'addDevice' };
  }
}
