import { BaseDeviceIntegrationViewModel } from '../BaseDeviceIntegrationViewModel';
import type { Connection, DeviceConnectionsData } from '../data/connections';
import type { SummaryData } from '../data/SummaryData';
import { type ApiFailure, hasFailed } from '../services/ApiFailure';
import { metricCategories, metricTypesInCategory } from './metricCategories';

/** The page that shows the card. */
export type DeviceSourceCardLocation = 'actionPlan' | 'dashboard';

type DeviceSourceCardState =
  | { connectionsData: DeviceConnectionsData; kind: 'allDevices' }
  | { errorResponse: ApiFailure; kind: 'networkError' }
  | { hasConnectedDevices: boolean; kind: 'addDevice' }
  | { kind: 'healthTracking'; summaryData: SummaryData }
  | { kind: 'loading' };

export class DeviceSourceCardViewModel extends BaseDeviceIntegrationViewModel<DeviceSourceCardState> {
  private location: DeviceSourceCardLocation = 'dashboard';
  private specialConnections: readonly Connection[] = [];

  getInitialState(): DeviceSourceCardState {
    return { kind: 'loading' };
  }

  /** Without `specialConnections`, as on a retry, the last ones still count. */
  refresh(
    location: DeviceSourceCardLocation,
    nutritionOn: boolean,
    specialConnections = this.specialConnections,
  ): Promise<void> {
    this.location = location;
    this.specialConnections = specialConnections;
    return this.load(nutritionOn, false);
  }

  reloadData(nutritionOn: boolean): Promise<void> {
    return this.load(nutritionOn, true);
  }

  private async load(nutritionOn: boolean, refresh: boolean): Promise<void> {
    const [summary, connections] = await this.loadSummaryAndConnectionsData(refresh);
    if (hasFailed(summary)) this.uiState.next({ errorResponse: summary, kind: 'networkError' });
    else if (hasFailed(connections)) this.uiState.next({ errorResponse: connections, kind: 'networkError' });
    else {
      const all = connections.withExtraConnections(summary, this.specialConnections);
      this.uiState.next(this.choose(summary, all, nutritionOn));
    }
  }

  private choose(summary: SummaryData, all: DeviceConnectionsData, nutritionOn: boolean): DeviceSourceCardState {
    const hasConnectedDevices = all.hasConnectedDevices();
    if (this.location === 'actionPlan' && hasConnectedDevices) return { connectionsData: all, kind: 'allDevices' };
    const listed = metricCategories.flatMap((category) => metricTypesInCategory(category, nutritionOn));
    const isTracked = listed.some((type) => summary.healthMetricForType(type) || summary.hasDeviceForMetric(type));
    if (this.location === 'dashboard' && isTracked) return { kind: 'healthTracking', summaryData: summary };
    return { hasConnectedDevices, kind: 'addDevice' };
  }
}
