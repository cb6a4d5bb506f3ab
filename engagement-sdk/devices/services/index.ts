/*
 * Pairs the device integration and self-reporting services with functions that make a new one from
 * the given scope.
 */
import type { ServiceScope } from '../../core/types';
import { SelfReportingService } from '../../selfReported/SelfReportingService';
import { DeviceIntegrationService } from './DeviceIntegrationService';

export const deviceServices = {
  deviceIntegrationService: (scope: ServiceScope) => new DeviceIntegrationService(scope),
  selfReportingService: (scope: ServiceScope) => new SelfReportingService(scope),
};
