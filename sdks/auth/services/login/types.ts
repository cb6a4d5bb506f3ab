import type { Auth, MemberContext } from '@core/models';

import type { Credentials } from '../accounts/types';

type Source = typeof Auth.Login.SourceType;

export type LoginRequest = {
  /** When it is known beforehand, the device's fingerprint for it goes along. */
  username?: string;
} & (
  | { source: Source['KEYBOARD']; url: string; codeVerifier: string }
  | { source: Source['BIOMETRIC']; username: string; refreshToken: string }
  | { source: Source['AUTO']; token: string }
);

export type LoginRequestBody = { fingerprint?: string } & (
  | { code: string; codeVerifier: string; nonce: string; state: string }
  | { refreshToken: string; username: string }
  | { skipAuth: true; state: string }
);

/** A member context, with what only the login itself needs. */
export interface LoginResult extends MemberContext {
  credentials?: Credentials;
  partialRegistrationIndicators?: {
    isForceSetInitialTOU: boolean;
    isForceSetLatestTOU: boolean;
    isForceSetSecurityQnA: boolean;
  };
  termsOfUseVersion?: string;
  /** Takes an interrupted login up again. */
  resumeToken?: string;
}
