/*
 * Sends the device's push token to the registration service of a commercial business context. A
 * token already stored goes out at once, and later ones arrive through the listener. When the
 * business context changes, the effect drops the old listener and registers again with the new
 * context's service.
 */
import { useEffect } from 'react';

import { Business } from '@core/models';

import { getStoredToken, NotificationEvent, pushNotificationsService } from '../../push';
import { useTavrinContext } from '../../state';

/** Registers a commercial member's device for push, and again with every new token. */
export function useRegisterDevice(): void {
  const { businessContext } = useTavrinContext();

  useEffect(() => {
    const { business, logger } = businessContext;
    if (business !== Business.COMMERCIAL) return undefined;
    const service = businessContext.getPushDeviceRegistrationService();
    if (!service) {
      logger.warn('Push device registration service is not available');
      return undefined;
    }

    const storedToken = getStoredToken();
    if (storedToken) void service.registerDevice(storedToken);
    return pushNotificationsService.addListener(
      NotificationEvent.PUSH_TOKEN,
      ({ token }) => void service.registerDevice(token),
    ).remove;
  }, [businessContext]);
}
