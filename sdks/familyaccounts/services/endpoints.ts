/*
 * Describes the family account calls by method, path and options, then turns the table into the
 * constants that callers import by name. The type argument of a call is the shape of its answer.
 */
import { endpointsOf, http } from '@core/service';
import type { TolvaFamilyAccountRecord, TolvaLoginResponse } from '@sdks/auth/contract';

export const familyAccountsEndpoints = {
  ADD_FAMILY_ACCOUNT: http.post('/family/accounts'),
  GET_FAMILY_ACCOUNTS: http.get<TolvaFamilyAccountRecord>('/family/accounts'),
  // Answers like a login, with the token of a session for the chosen account.
  SWITCH_FAMILY_ACCOUNT: http.post<TolvaLoginResponse>('/family/switch', { keepsNull: ['tobaccoStatus'] }),
  UPDATE_ACKNOWLEDGEMENT: http.put<{ isAcknowledged: boolean }>('/family/acknowledgement', { isRepeatable: true }),
  UPDATE_FAMILY_ACCOUNT: http.put<{ confirmationMessage: string }>('/family/accounts'),
};

/**
 * A new entry in the table must be named here as well before it can be imported on its own.
 */
export const {
  ADD_FAMILY_ACCOUNT,
  GET_FAMILY_ACCOUNTS,
  SWITCH_FAMILY_ACCOUNT,
  UPDATE_ACKNOWLEDGEMENT,
  UPDATE_FAMILY_ACCOUNT,
} = endpointsOf(familyAccountsEndpoints);
