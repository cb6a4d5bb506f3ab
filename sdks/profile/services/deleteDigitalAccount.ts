/*
 * Deletes a digital account through one of two endpoints, and settles the case where the request
 * may have worked although its answer never came. A lost answer leads to exactly one more call,
 * whose refusal can then prove that the account is gone.
 */
import { hasStatus, isAnswerLost } from '@core/errors';
import type { ServiceEndpoint, ServiceProvider } from '@core/service';

import { DELETE_DIGITAL_ACCOUNT, OKTA_DELETE_DIGITAL_ACCOUNT } from './endpoints';

export interface DeleteDigitalAccountService {
  deleteDigitalAccount(): Promise<void>;
}

const isGone = (error: unknown): boolean => [401, 404, 410].some((status) => hasStatus(error, status));

function deleteThrough(serviceProvider: ServiceProvider, endpoint: ServiceEndpoint): DeleteDigitalAccountService {
  const remove = () => serviceProvider.callService(endpoint);
  return {
    async deleteDigitalAccount() {
      try {
        await remove();
      } catch (error) {
        // A 401 on this first call is thrown, since nothing suggests yet that a deletion caused
        // it.
        if (!isAnswerLost(error)) throw error;
        // The account may be gone already, and its session with it.
        await remove().catch((refusal: unknown) => {
          // A second lost answer proves nothing, so it is thrown too.
          if (!isGone(refusal)) throw refusal;
        });
      }
    },
  };
}

export const getDeleteDigitalAccountServiceCommercial = (serviceProvider: ServiceProvider) =>
  deleteThrough(serviceProvider, OKTA_DELETE_DIGITAL_ACCOUNT);

export const getDeleteDigitalAccountServiceTolva = (serviceProvider: ServiceProvider) =>
  deleteThrough(serviceProvider, DELETE_DIGITAL_ACCOUNT);
