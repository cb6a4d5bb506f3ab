/*
 * Names the three tabs and picks the texts that depend on them. A tab's name with `Messages` added
 * is the key of its list in the loaded answer, so a new tab needs such a list too.
 */
import { CareGapStatus } from '@core/models';

import type { CareGapContent } from '../../content';
import type { CareGapMessage } from '../../services/types';
import { isClosed } from '../../utils/messages';

export const TABS = ['available', 'archived', 'completed'] as const;

export type CareGapTab = (typeof TABS)[number];

export function tabTexts(tab: CareGapTab, { noCareGapTabResults, tabData }: CareGapContent) {
  return {
    archived: { empty: tabData.noArchiveItems, subtitlePrefix: tabData.archivedText },
    available: { empty: tabData.noAvailableItems, subtitlePrefix: tabData.bookmarkText },
    completed: { empty: noCareGapTabResults.description, subtitlePrefix: tabData.completedText },
  }[tab];
}

export function subTitleDescription(tab: CareGapTab, message: CareGapMessage, content: CareGapContent): string {
  // Tested before the status, so a closed message says so on whichever tab it appears.
  if (isClosed(message)) return content.tabData.noLongerItem;
  if (message.status === CareGapStatus.OPEN) return '';
  // The date follows the prefix directly, so any space between them has to be in the content.
  // Without a date the prefix stands alone.
  return tabTexts(tab, content).subtitlePrefix + (message.lastUpdatedDate ?? '');
}
