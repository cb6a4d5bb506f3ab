/*
 * Opens a list of claims from the tab bar, narrows it by search and opens one claim.
 */
import type { App } from './App';

export async function openClaimsList(app: App, claimType = 'medical'): Promise<void> {
  await app.pressId('app.tab.CLAIMS_TAB');
  await app.pressId(`claims.landing.${claimType}`);
}

export async function searchClaims(app: App, text: string): Promise<void> {
  await app.byId('claims.summary.searchClaimNumber').fill(text);
}

/** From a list of claims. */
export async function openClaim(app: App, claimNumber: string): Promise<void> {
  // Matches part of the text, so `12` also finds `3120`, and two hits fail.
  await app.byId('claims.summary.claim').filter({ hasText: claimNumber }).click();
  await app.byId('claims.details').waitFor();
}
