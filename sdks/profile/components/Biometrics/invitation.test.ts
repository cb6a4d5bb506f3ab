import { getDueInvitation } from './invitation';

const daysAgo = (days: number) => Date.now() - days * 24 * 60 * 60 * 1000;

test.each([
  [{}, 'interstitial'],
  [{ biometricPromptCount: 5 }, 'interstitial'],
  [{ biometricLoginEnabled: true }, undefined],
  [{ biometricPromptCount: 2, lastBiometricLoginPrompt: daysAgo(8) }, 'drawer'],
  [{ biometricPromptCount: 3, lastBiometricLoginPrompt: daysAgo(80) }, undefined],
  [{ biometricPromptCount: 1, lastBiometricLoginPrompt: daysAgo(6) }, undefined],
])('case %#: the invitation that is due', (account, expected) => {
  expect(getDueInvitation(account)).toBe(expected);
});
