import type { ServiceEndpoint, ServiceProvider } from '@core/service';

import { DELETE_DIGITAL_ACCOUNT, OKTA_DELETE_DIGITAL_ACCOUNT } from './endpoints';

export interface DeleteDigitalAccountService {
  deleteDigitalAccount(): Promise<void>;
}

function deleteThrough(serviceProvider: ServiceProvider, endpoint: ServiceEndpoint): DeleteDigitalAccountService {
  return {
    async deleteDigitalAccount() {
      await serviceProvider.callService(endpoint);
    },
  };
}

export const getDeleteDigitalAccountServiceCommercial = (serviceProvider: ServiceProvider) =>
  deleteThrough(serviceProvider, OKTA_DELETE_DIGITAL_ACCOUNT);

export const getDeleteDigitalAccountServiceTolva = (serviceProvider: ServiceProvider) =>
  deleteThrough(serviceProvider, DELETE_DIGITAL_ACCOUNT);
