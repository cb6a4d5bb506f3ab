import { DateTime } from 'luxon';

import type { StoredAccount } from '@sdks/auth/contract';

const MAX_INVITATIONS = 3;

/** A member is invited on a screen of its own at first, then by a drawer at most once a week, three times in all. */
export function getDueInvitation(account: Omit<StoredAccount, 'username'>): 'drawer' | 'interstitial' | undefined {
  const { biometricLoginEnabled, biometricPromptCount = 0, lastBiometricLoginPrompt } = account;
  if (biometricLoginEnabled) return undefined;
  if (lastBiometricLoginPrompt === undefined) return 'interstitial';
  if (biometricPromptCount >= MAX_INVITATIONS) return undefined;
  return DateTime.now() > DateTime.fromMillis(lastBiometricLoginPrompt).plus({ weeks: 1 }) ? 'drawer' : undefined;
}
