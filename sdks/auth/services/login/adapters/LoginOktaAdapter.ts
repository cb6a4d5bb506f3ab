import queryString from 'query-string';

import * as Auth from '@core/models/auth';
import { AbstractAdapter } from '@core/service';
import { getStringProp } from '@core/utils';

import { generateRandomHexString } from '../../../utils/pkce';
import type { LoginRequest, LoginRequestBody } from '../types';

/** Both back ends take the same proof from the identity provider. */
export class LoginOktaAdapter extends AbstractAdapter {
  transformRequest(request: LoginRequest): LoginRequestBody {
    switch (request.source) {
      case Auth.Login.SourceType.BIOMETRIC:
        return { refreshToken: request.refreshToken, username: request.username };
      case Auth.Login.SourceType.AUTO:
        return { skipAuth: true, state: request.token };
      case Auth.Login.SourceType.KEYBOARD:
        return { codeVerifier: request.codeVerifier, ...readRedirect(request.url), nonce: generateRandomHexString(32) };
      default:
        throw new Error(`Unsupported source type: ${getStringProp(request, 'source')}`);
    }
  }
}

function readRedirect(url: string): { code: string; state: string } {
  // A parameter that is repeated is parsed as a list.
  const { code, state } = queryString.parseUrl(url).query;
  if (typeof code !== 'string' || typeof state !== 'string' || !code || !state) {
    throw new Error('Invalid code or state in Okta login request');
  }
  return { code, state };
}
