import { MicroAppName } from '@models/lib/common';

import { system } from '@platform/system';

export interface RpcClientInfo {
  /** Scheme and host of the back end. */
  apiDomain: string;
  /** The service's path, such as "/api/claims". */
  endpoint: string;
  version?: string;
  tenant: string;
  microappName?: string;
  microappVersion?: string;
  client?: string;
}

const hostOf = (apiDomain: string) => apiDomain.replace(/^https?:\/\//, '').replace(/\/.*/, '');

/** How a micro app introduces itself. A call's own headers travel too, but cannot replace these. */
export function getRpcHeaders(info: RpcClientInfo, language: string, token?: string): Record<string, string> {
  return {
    ...(token && { authorization: `Bearer ${token}` }),
    'x-version': info.version ?? 'N/A',
    'x-tenant': info.tenant,
    'x-microapp': info.microappName ?? 'N/A',
    'x-microapp-version': info.microappVersion ?? 'N/A',
    'x-microapp-host': hostOf(info.apiDomain),
    'accept-language': language,
    // The ID card's service takes neither of these.
    ...(info.microappName !== MicroAppName.IDCARD && {
      ...(info.client && { 'x-client': info.client }),
      'x-platform': system.os,
    }),
  };
}
