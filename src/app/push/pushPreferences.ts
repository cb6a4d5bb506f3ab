import type { ServiceEndpoint, ServiceProvider } from '@core/service';

import {
  GET_PUSH_NOTIFICATIONS_PREFERENCES,
  type PushPreferences,
  UPDATE_PUSH_NOTIFICATIONS_PREFERENCES,
  UPDATE_PUSH_PRE_ASK,
} from './endpoints';
import { mcidOf, type PushHost } from './PushHost';

export interface PushPreferencesService {
  getPushPreferences(): Promise<PushPreferences | undefined>;
  updatePushPreferences(preferences: { enabled: boolean }): Promise<void>;
  /** Records that the member wants to be asked again later. */
  updatePreAsk(): Promise<void>;
}

export function getPushPreferencesServiceCommercial(
  businessContext: PushHost,
  serviceProvider: ServiceProvider,
): PushPreferencesService {
  async function callForMember<T>(endpoint: ServiceEndpoint<T>, body?: object): Promise<T | undefined> {
    const mcid = mcidOf(businessContext);
    return mcid ? serviceProvider.callService(endpoint.setParams({ mcid }), body) : undefined;
  }

  async function record(endpoint: ServiceEndpoint, body?: object): Promise<void> {
    // A representative answers for their own phone, not for the member's.
    if (!businessContext.state.current.memberContext.emulation) await callForMember(endpoint, body);
  }

  return {
    getPushPreferences: () => callForMember(GET_PUSH_NOTIFICATIONS_PREFERENCES),
    updatePushPreferences: ({ enabled }) => record(UPDATE_PUSH_NOTIFICATIONS_PREFERENCES, { globalEnable: enabled }),
    updatePreAsk: () => record(UPDATE_PUSH_PRE_ASK),
  };
}

/** The Tolva back end keeps no push preferences. */
export function getPushPreferencesServiceTolva(): PushPreferencesService {
  const nothing = async () => undefined;
  return { getPushPreferences: nothing, updatePushPreferences: nothing, updatePreAsk: nothing };
}
