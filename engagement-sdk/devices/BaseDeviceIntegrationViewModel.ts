/*
 * Gives the device view models a common way to load the device summary and the connections.
 * Subclasses either take both results as they come, failures included, or go through getDevices
 * for the bare data. Who is looking decides how the summary is loaded: a representative gets the
 * plain one, and the member gets the one that also repairs.
 */
import { AbstractViewModel } from '../core/AbstractViewModel';
import { type ApiFailure, resultOf } from '../core/ApiFailure';
import type { DeviceConnectionsData } from './data/connections';
import type { DeviceLabels } from './data/metrics';
import type { SummaryData } from './data/SummaryData';
import type { DeviceIntegrationService } from './services/DeviceIntegrationService';
import { lookForHealthStore } from './special/specialDevices';

export abstract class BaseDeviceIntegrationViewModel<State extends object> extends AbstractViewModel<State> {
  get devicesRepository(): DeviceIntegrationService {
    return this.services.deviceIntegrationService;
  }

  /**
   * Read from the current content at each access, so texts follow a change of language.
   */
  get labels(): DeviceLabels {
    return this.engagement.content.getValue().deviceIntegration;
  }

  loadSummary(refresh: boolean): Promise<ApiFailure | SummaryData> {
    // A representative who looks at the account repairs nothing in it.
    if (this.isEmulatedUser) return this.devicesRepository.loadSummary(refresh);
    return this.devicesRepository.loadSummaryAndAutoFixEdgeCase(refresh);
  }

  async loadSummaryAndConnectionsData(
    refresh: boolean,
  ): Promise<[ApiFailure | SummaryData, ApiFailure | DeviceConnectionsData]> {
    // Awaited first, so the search for the phone's health store has ended before the two requests
    // start.
    await lookForHealthStore();
    // The two run side by side. An ApiFailure arrives as a value in its place, so one part can
    // fail and the other still be used.
    return Promise.all([this.loadSummary(refresh), this.devicesRepository.loadConnectionData()]);
  }

  /** For a page that needs both. */
  protected async getDevices(refresh: boolean): Promise<[SummaryData, DeviceConnectionsData]> {
    // Waits for both results before unwrapping them, the summary first.
    const [summary, connections] = await this.loadSummaryAndConnectionsData(refresh);
    return [resultOf(summary), resultOf(connections)];
  }
}
