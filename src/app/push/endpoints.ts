import { endpointsOf, http } from '@core/service';

export interface Installation {
  id: string;
}

export interface PushPreferences {
  globalEnable?: boolean;
  /** When the member last chose to be asked later. */
  preAskDate?: string;
}

export const pushEndpoints = {
  PUSH_REGISTER_DEVICE: http.post<Installation>('/members/{mcid}/push/installations'),
  UPDATE_PUSH_REGISTERED_DEVICE: http.put<Installation>('/members/{mcid}/push/installations/{installationId}'),
  GET_PUSH_DEVICE_REGISTRATION: http.get<Installation>('/members/{mcid}/push/installations/{installationId}'),
  GET_PUSH_NOTIFICATIONS_PREFERENCES: http.get<PushPreferences>('/members/{mcid}/push/preferences'),
  UPDATE_PUSH_NOTIFICATIONS_PREFERENCES: http.put('/members/{mcid}/push/preferences', { isRepeatable: true }),
  UPDATE_PUSH_PRE_ASK: http.put('/members/{mcid}/push/pre-ask'),
};

export const {
  GET_PUSH_NOTIFICATIONS_PREFERENCES,
  PUSH_REGISTER_DEVICE,
  UPDATE_PUSH_NOTIFICATIONS_PREFERENCES,
  UPDATE_PUSH_PRE_ASK,
  UPDATE_PUSH_REGISTERED_DEVICE,
} = endpointsOf(pushEndpoints);
