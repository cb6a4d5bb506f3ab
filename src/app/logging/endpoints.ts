import { endpointsOf, http } from '@core/service';

export const loggingEndpoints = {
  // Logs are sent before login and after logout too, and must never end a session with a 401 of their own.
  LOG: http.post('/public/logs', { cold: true, noAuthentication: true, allowedInEmulation: true }),
};

export const { LOG } = endpointsOf(loggingEndpoints);
