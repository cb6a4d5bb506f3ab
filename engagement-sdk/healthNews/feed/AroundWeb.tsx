import { useCallback } from 'react';

import { useContent, useEngagementSdk, useNavFocusEffect } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { TAVRIN_ANALYTICS } from '../../tags';
import { useBookmarks } from '../cards/useBookmarks';
import { NEWS_TAGS } from '../tags';
import { QUELLAN } from '../types';
import { NewsFeedSectionContainer } from './NewsFeedSectionContainer';

/** A partner's articles. Without them the section is left out. */
export function AroundWeb() {
  const [viewModel, { error, loading, topics }] = useViewModel('aroundWeb');
  const { aroundWebTitle, moreAroundWeb } = useContent().healthNews.healthNews;
  const { track } = useEngagementSdk();
  const { onIconPress, question } = useBookmarks((isWanted) =>
    track(TAVRIN_ANALYTICS.SCREEN.DASHBOARD, isWanted ? NEWS_TAGS.SAVE_ARTICLE : NEWS_TAGS.UNSAVE_ARTICLE),
  );
  useNavFocusEffect(useCallback(() => void viewModel.load(), [viewModel]));
  if (error || loading) return null;

  return (
    <>
      <NewsFeedSectionContainer
        author={QUELLAN}
        categoryId={QUELLAN}
        header={aroundWebTitle}
        linkText={moreAroundWeb}
        onIconPress={onIconPress}
        topics={topics}
      />
      {question}
    </>
  );
}
