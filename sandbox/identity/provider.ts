import { generateKeyPairSync, randomBytes } from 'node:crypto';

import Provider from 'oidc-provider';

import { Business } from '@core/models';

import { findAccount } from '../members';
import { memoryAdapter } from './memoryAdapter';

export const CLIENT_IDS: Record<Business, string> = {
  [Business.COMMERCIAL]: 'tavrin-commercial',
  [Business.TOLVA]: 'tavrin-tolva',
};

export const redirectUri = (origin: string) => `${origin}/login/callback`;

const HOUR = 60 * 60;
const MONTH = 30 * 24 * HOUR;

export function createProvider(origin: string): Provider {
  const { privateKey } = generateKeyPairSync('ec', { namedCurve: 'P-256' });

  return new Provider(`${origin}/oidc`, {
    clients: Object.values(CLIENT_IDS).map((id) => ({
      client_id: id,
      token_endpoint_auth_method: 'none',
      id_token_signed_response_alg: 'ES256',
      redirect_uris: [redirectUri(origin)],
      grant_types: ['authorization_code', 'refresh_token'],
    })),
    adapter: memoryAdapter,
    jwks: { keys: [privateKey.export({ format: 'jwk' })] },
    cookies: { keys: [randomBytes(32).toString('hex')] },
    claims: { openid: ['sub'], profile: ['name'] },
    features: { devInteractions: { enabled: false }, revocation: { enabled: true } },
    pkce: { required: () => true },
    interactions: { url: (_context, { uid }) => `/login/${uid}` },
    ttl: { AccessToken: HOUR, IdToken: HOUR, Interaction: HOUR, Session: HOUR, Grant: MONTH, RefreshToken: MONTH },
    issueRefreshToken: () => true,
    rotateRefreshToken: true,
    expiresWithSession: () => false,
    clientBasedCORS: () => true,
    findAccount: (_context, username) =>
      findAccount(username)?.status === 'active'
        ? { accountId: username, claims: () => ({ sub: username }) }
        : undefined,
    // The app is the insurer's own, so there is no consent step.
    async loadExistingGrant({ oidc }) {
      const grant = new oidc.provider.Grant({ clientId: oidc.client?.clientId, accountId: oidc.session?.accountId });
      grant.addOIDCScope('openid profile offline_access');
      await grant.save();
      return grant;
    },
  });
}
