import { showErrorModal } from '@core/events';
import { consoleLog } from '@core/utils';

import { getEngagement } from '../core/Engagement';
import { viewModelOf } from '../core/useViewModel';
import type { ContentDetail } from './types';

type Item = Pick<ContentDetail, 'contentType' | 'topicId'>;

const LISTS = [
  'healthNewsCard',
  'healthNewsFeed',
  'healthNewsTopicLandingPage',
  'aroundWeb',
  'whatsNewCard',
  'healthNewsSearchResults',
] as const;

function updateLists(topicId: string, isSaved: boolean): void {
  for (const name of LISTS) viewModelOf(name).update(topicId, isSaved);
}

/** Shows the bookmark on every list at once, and takes it back when the back end does not keep it. */
async function save(item: Item, isSaved: boolean): Promise<void> {
  const { topicId } = item;
  const details = viewModelOf('healthNewsDetails');
  if (details.saving.has(topicId)) return;
  details.saving.add(topicId);
  updateLists(topicId, isSaved);
  try {
    await details.save(item, isSaved);
    // A list may have been read anew meanwhile, from before the change.
    updateLists(topicId, isSaved);
    await viewModelOf('healthNewsSaved').reload();
  } catch (error) {
    consoleLog.warn('The bookmark was not kept', error);
    updateLists(topicId, !isSaved);
    // A representative has been told already.
    if (!getEngagement().config.contextLink.emulated) showErrorModal();
  } finally {
    details.saving.delete(topicId);
  }
}

const cache = { save };

/** What keeps the bookmark of an item the same wherever it shows. */
export const useHealthNewsCache = () => cache;
