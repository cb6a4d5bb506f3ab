import { EngagementRoutes } from '../../contract';
import { hasFailed } from '../../core/ApiFailure';
import { getViewModel } from '../../core/ViewModelCache';
import { BaseDeviceIntegrationViewModel } from '../BaseDeviceIntegrationViewModel';
import type { MetricType } from '../data/metrics';
import { AddRemoveDeviceViewModel } from '../manage/AddRemoveDeviceViewModel';
import type { Notice } from '../notices';

interface PrimaryTrackerState {
  busy: boolean;
  /** Why the choice was not saved. */
  error?: string;
  /** Whether the new device counts for each of them. */
  metrics: ReadonlyMap<MetricType, boolean>;
}

/** Which metrics a new device takes over from others. */
export class PrimaryTrackerViewModel extends BaseDeviceIntegrationViewModel<PrimaryTrackerState> {
  private deviceType = '';

  getInitialState(): PrimaryTrackerState {
    return { busy: false, metrics: new Map() };
  }

  initialize(deviceType: string, supportedMetrics: readonly MetricType[]): void {
    this.deviceType = deviceType;
    this.uiState.next({ busy: false, metrics: new Map(supportedMetrics.map((metric) => [metric, true])) });
  }

  toggleMetric(metric: MetricType): void {
    const { metrics } = this.state;
    this.setState({ metrics: new Map(metrics).set(metric, !metrics.get(metric)) });
  }

  /** Leads back to the list of devices, which says `pageAlert`. */
  async save(pageAlert?: Notice): Promise<void> {
    if (this.state.busy) return;
    this.setState({ busy: true, error: undefined });
    try {
      await this.devicesRepository.setMetricDevices(await this.getChoices());
    } catch {
      this.setState({ busy: false, error: this.labels.saveFailed });
      return;
    }
    this.setState({ busy: false });
    const list = getViewModel('addRemoveDevice');
    if (pageAlert && list instanceof AddRemoveDeviceViewModel) list.notices.emit(pageAlert);
    this.navigateBack({ from: [EngagementRoutes.MANAGE_DEVICE_CONFLICT] });
  }

  /** The back end asks again until it has been told of every metric, so the ones that stay are sent too. */
  private async getChoices(): Promise<[MetricType, string][]> {
    const summary = await this.loadSummary(false);
    return [...this.state.metrics].flatMap(([metric, isOn]): [MetricType, string][] => {
      const device = isOn ? this.deviceType : hasFailed(summary) ? undefined : summary.deviceForMetric(metric);
      return device ? [[metric, device]] : [];
    });
  }
}
