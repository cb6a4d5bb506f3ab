/*
 * Recognises challenges and brand codes in answer bodies of unknown shape, and picks out what the
 * commercial session handler keeps of them.
 */
import * as Auth from '@core/models/auth';
import { getStringProp, hasProp } from '@core/utils';

export interface TwoFactorContext {
  token?: string;
  webguid?: string;
  brandCd?: string[];
}

/**
 * Checks that there is an array, but not what its entries are. An empty one passes too.
 */
export function hasBrandCode(body: unknown): body is { brandCd: string[] } {
  return hasProp(body, 'brandCd') && Array.isArray(body.brandCd);
}

export function is2FAChallengeResponse(body: unknown): boolean {
  const threatType = getStringProp(body, 'threatType');
  return (
    threatType === Auth.MultifactorAction.AUTHENTICATE || threatType === Auth.MultifactorAction.STRICT_AUTHENTICATE
  );
}

export function toTwoFactorContext(body: unknown): TwoFactorContext {
  return {
    token: getStringProp(body, 'token'),
    webguid: getStringProp(body, 'webguid'),
    brandCd: hasBrandCode(body) ? body.brandCd : undefined,
  };
}
