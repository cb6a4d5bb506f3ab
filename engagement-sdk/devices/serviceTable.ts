/*
 * Makes a new device integration service from the given scope on each call.
 */
import type { ServiceScope } from '../core/types';
import { DeviceIntegrationService } from './services/DeviceIntegrationService';

export const deviceServices = {
  deviceIntegrationService: (scope: ServiceScope) => new DeviceIntegrationService(scope),
};
