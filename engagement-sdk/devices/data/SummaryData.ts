import type { MetricType } from './metrics';

export interface HealthMetric {
  lastUpdated?: string;
  value?: number;
}

/** The latest value of each metric. */
export class Measurements {
  constructor(private readonly byType: ReadonlyMap<MetricType, HealthMetric>) {}

  getMeasurement(type: MetricType): HealthMetric | undefined {
    return this.byType.get(type);
  }
}

/** A new device that could measure what another one is chosen for. */
export interface ConflictedDevice {
  deviceDisplayName: string;
  deviceType: string;
  metricTypes: readonly MetricType[];
}

/** What the member's devices measure, and which of them counts. */
export class SummaryData {
  constructor(
    readonly measurements: Measurements,
    readonly availableDeviceTypes: ReadonlyMap<MetricType, readonly string[]>,
    /** Has an entry for every metric. */
    readonly selectedDeviceTypes: ReadonlyMap<MetricType, string | undefined>,
    readonly conflictedDeviceTypes: readonly ConflictedDevice[],
  ) {}

  get hasConnectedDevices(): boolean {
    return [...this.availableDeviceTypes.values()].some((types) => types.length > 0);
  }

  /** Some metric has devices, and none of them is chosen. */
  get needsFixingEdgeCase(): boolean {
    return [...this.availableDeviceTypes].some(([metric, types]) => types.length > 0 && !this.deviceForMetric(metric));
  }

  /** The chosen device of each metric, or else its first one. */
  getFixedMetricMapping(): [MetricType, string][] {
    return [...this.selectedDeviceTypes].flatMap(([metric, selected]): [MetricType, string][] => {
      const device = selected || this.availableDeviceTypes.get(metric)?.[0];
      return device ? [[metric, device]] : [];
    });
  }

  hasDeviceType(deviceType: string): boolean {
    return (
      [...this.selectedDeviceTypes.values()].includes(deviceType) ||
      [...this.availableDeviceTypes.values()].some((types) => types.includes(deviceType))
    );
  }

  deviceForMetric(metric: MetricType): string | undefined {
    return this.selectedDeviceTypes.get(metric) || undefined;
  }

  hasDeviceForMetric(metric: MetricType): boolean {
    return this.deviceForMetric(metric) !== undefined;
  }

  trackedHealthMetrics(): [MetricType, HealthMetric][] {
    return [...this.selectedDeviceTypes.keys()].flatMap((metric): [MetricType, HealthMetric][] => {
      const measurement = this.healthMetricForType(metric);
      return measurement ? [[metric, measurement]] : [];
    });
  }

  healthMetricForType(metric: MetricType): HealthMetric | undefined {
    return this.measurements.getMeasurement(metric);
  }
}
