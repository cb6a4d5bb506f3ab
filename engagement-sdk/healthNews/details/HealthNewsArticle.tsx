/*
 * Reads an item as an article and shows its text in the common page frame. If the item turns out
 * to be a video, the screen draws nothing and gives way to the video route with the same
 * parameters.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { EngagementRoutes } from '../../contract';
import { getEngagement } from '../../core/Engagement';
import { viewModelOf } from '../../core/useViewModel';
import { ArticleText } from './ArticleText';
import { ContentPage } from './ContentPage';
import { type ScreenProps, useNewsItem } from './useNewsItem';

/**
 * Defined outside the component, so `useNewsItem` gets the same function at each render.
 */
const readArticle = (id: string, author?: string) => viewModelOf('healthNewsDetails').readArticle(id, author);

export function HealthNewsArticle(props: ScreenProps) {
  const page = useNewsItem(props, { contentType: 'article', read: readArticle });
  const params = props.route?.params;
  // A search calls everything that it finds an article.
  const isVideo = page.item?.contentType === 'video';
  const isFocused = useIsFocused();
  // Waits for the focus, so a page lying under another doesn't navigate. `isFocused` is a
  // dependency so that the change happens once the focus comes.
  useEffect(() => {
    if (isVideo && isFocused)
      getEngagement().navigateReplace({ params: { ...params }, routeName: EngagementRoutes.HEALTH_NEWS_DETAIL_VIDEO });
  }, [isFocused, isVideo, params]);
  if (isVideo) return null;

  return (
    <ContentPage page={page} testID="healthNews.article">
      {page.item && <ArticleText article={page.item} />}
    </ContentPage>
  );
}
