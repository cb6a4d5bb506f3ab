/*
 * Prepares the app for a walk; flags are set before sign-in, so that the member's session starts
 * with them.
 */
import type { App } from '../support/App';
import { settle } from './checks';
import type { TourWalk } from './types';

/**
 * Two stops give 90,000 + 30,000 = 120,000.
 */
export const timeFor = (walk: TourWalk) => 90_000 + walk.stops.length * 15_000;

export async function startWalk(app: App, { flags, member }: TourWalk): Promise<void> {
  if (member && flags) await app.sandbox.setFlags(member, flags);
  await app.simulate({ animations: false });
  await (member ? app.signIn(member) : app.open());
  if (member) await settle(app.page);
}
