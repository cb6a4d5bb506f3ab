import type { Logger } from '@core/host';
import { watchMember } from '@core/lifecycle';
import { appAnalytics, attribution, experienceAnalytics, surveys } from '@platform/vendors';

import { getAppsFlyerTag } from '../vendors/attribution';
import type { AnalyticsData } from './analyticsData';

export type EventKind = 'action' | 'state';

interface AnalyticsHost {
  readonly logger: Logger;
  mergeAnalyticsDefaults(data: object | undefined): Promise<AnalyticsData>;
  publishActionItemInteraction(tag: string): Promise<void>;
}

/** The service takes up to 40 letters, digits and underscores, starting with a letter. */
function formatTagForFirebase(tag: string): string {
  const words = tag.toLowerCase().match(/[a-z0-9]+/g) ?? [];
  const name = words.join('_');
  return (/^[a-z]/.test(name) ? name : `tag_${name}`).slice(0, 40);
}

async function trackAppsFlyer(tag: string): Promise<void> {
  const event = getAppsFlyerTag(tag);
  if (event) await attribution.logEvent(event);
}

/** Sends an event down every channel at once. One channel's failure is logged and stops no other. */
export async function deliverEvent(host: AnalyticsHost, kind: EventKind, tag: string, data?: object): Promise<void> {
  host.logger.debug(`tracking a ${kind}`, { tag, data });

  const deliveries = [
    async () => {
      const hasMemberLeft = watchMember();
      const merged = await host.mergeAnalyticsDefaults(data);
      await (kind === 'state'
        ? experienceAnalytics.trackState(tag, merged)
        : experienceAnalytics.trackAction(tag, merged));
      // The survey SDK keeps what it is told, so it is told nothing of a member who has left meanwhile.
      if (hasMemberLeft()) return;
      surveys.setCustomParameters({ ...merged, [kind === 'state' ? 'a.analyticState' : 'a.analyticAction']: tag });
    },
    async () => appAnalytics.logEvent(formatTagForFirebase(tag)),
    () => trackAppsFlyer(tag),
    () => host.publishActionItemInteraction(tag),
  ];
  await Promise.all(
    deliveries.map((deliver) =>
      deliver().catch((error: unknown) =>
        host.logger.error(`Error logging analytics ${kind}`, { error, tag, remote: true }),
      ),
    ),
  );
}
