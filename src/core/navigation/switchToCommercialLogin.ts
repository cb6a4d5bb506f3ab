import { AuthEvent, eventBus, NavigationEvent } from '../events';
import { AppUrl, Business } from '../models';
import { injectQueryParams } from '../utils';

/** The new plan is another account, so the login screen leaves out the stored ones. */
export function switchToCommercialLogin(): void {
  eventBus.emit(NavigationEvent.SET_INITIAL_URL, {
    appUrl: injectQueryParams(AppUrl.LOGIN, { hideStoredAccounts: true }),
  });
  eventBus.emit(AuthEvent.LOGOUT, { changeBusiness: Business.COMMERCIAL, userInteraction: true });
}
