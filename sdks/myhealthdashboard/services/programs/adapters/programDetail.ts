/*
 * Rewrites the details of one program and hands those of other programs back as the same object.
 * For that one it finds three sections by title, fills the vendor's name into the first, and joins
 * the third to the second when the member has a reward. The result is a copy, so the content
 * passed in keeps its placeholders.
 */
import { AbstractAdapter } from '@core/service';

import type { DashboardServiceContext } from '../../serviceContext';
import type { ProgramDetailContent } from '../types';
import type { ProgramIndicators } from '../wire';

/** House calls, whose texts name the member's vendor and reward. */
const HOUSE_CALL_PROGRAM = 'HCP';

// The Spanish texts have Spanish titles.
const WHAT = ['What it is', 'En qué consiste'];
const COST = ['Cost', 'Costo'];
const COST_WITH_REWARD = ['Cost2'];

export class ProgramDetailAdapter extends AbstractAdapter<DashboardServiceContext> {
  transformResponse(
    content: ProgramDetailContent,
    programId: string,
    indicators?: ProgramIndicators,
  ): ProgramDetailContent {
    return programId === HOUSE_CALL_PROGRAM ? this.transformHCP(content, indicators) : content;
  }

  transformHCP(content: ProgramDetailContent, indicators: ProgramIndicators = {}): ProgramDetailContent {
    const { details = [] } = content;
    const find = (titles: string[]) => details.find(({ title }) => titles.includes(title));
    const [what, cost, costWithReward] = [find(WHAT), find(COST), find(COST_WITH_REWARD)];
    // The rewrite is all or nothing: with one of the three sections missing, the content comes
    // back as it was.
    if (!what || !cost || !costWithReward) return content;

    const { incentiveReward, incentiveStatus, vendorName } = indicators;
    const descriptions = new Map([
      // A function, so that a "$" in the name or the amount is no pattern.
      [what, vendorName ? what.description.replace('{VENDOR_NAME_PLACEHOLDER}', () => vendorName) : what.description],
    ]);
    // With a cost text "Free." and a reward text "Earn {INCENTIVE_REWARD_PLACEHOLDER}.", the
    // reward "$50" gives "Free. Earn $50.". Without a reward the cost keeps its own text, and the
    // reward section is dropped below either way.
    if (incentiveStatus && incentiveReward) {
      const reward = costWithReward.description.replace('{INCENTIVE_REWARD_PLACEHOLDER}', () => incentiveReward);
      descriptions.set(cost, `${cost.description} ${reward}`);
    }
    return {
      ...content,
      details: details
        .filter((section) => section !== costWithReward)
        .map((section) => ({ ...section, description: descriptions.get(section) ?? section.description })),
    };
  }
}
