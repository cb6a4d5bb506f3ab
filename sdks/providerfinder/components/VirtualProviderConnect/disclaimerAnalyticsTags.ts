/*
 * Maps a disclaimer's id to the tags for viewing, continuing and canceling it. The map is partial,
 * so readers must handle an id that has no entry.
 */
import { ProviderFinder } from '@core/models';

import { PROVIDER_FINDER_TAGS } from '../../tags';

const { ACTIONS, STATES } = PROVIDER_FINDER_TAGS;

/** By the id of the disclaimer. */
export const disclaimerAnalyticsTags: Partial<
  Record<string, Record<'cancelAction' | 'continueAction' | 'state', string>>
> = {
  [ProviderFinder.PFDisclaimer.HEADWAY]: {
    cancelAction: ACTIONS.HEADWAY_PHI_DISCLAIMER_CANCEL_BUTTON,
    continueAction: ACTIONS.HEADWAY_PHI_DISCLAIMER_CONTINUE_BUTTON,
    state: STATES.HEADWAY_PHI_DISCLAIMER,
  },
};
