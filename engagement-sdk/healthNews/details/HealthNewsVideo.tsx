/*
 * Shows the page of a video and opens the player over it when the member presses play. The item
 * comes from `useNewsItem`, the id of a hosted video from the `healthNewsVideo` view model.
 */
import { useState } from 'react';

import { useViewModel, viewModelOf } from '../../core/useViewModel';
import { ArticleText } from './ArticleText';
import { ContentPage } from './ContentPage';
import { type ScreenProps, useNewsItem } from './useNewsItem';
import { VideoPlayer, type VideoSource } from './VideoPlayer';

const readVideo = (id: string, author?: string) => viewModelOf('healthNewsVideo').setArticle(id, author);

export function HealthNewsVideo(props: ScreenProps) {
  // To have opened the page is not to have watched the video.
  const page = useNewsItem(props, { contentType: 'video', holdConsumption: true, read: readVideo });
  const [, { video }] = useViewModel('healthNewsVideo');
  const [details, { actionPlanActivity }] = useViewModel('healthNewsDetails');
  const [isPlaying, setIsPlaying] = useState(false);
  const { item } = page;
  // Takes the first source that is a string and skips the rest. It serves only where there is no
  // hosted id, and with neither, the page gets no play button.
  const address = Object.values(item?.sources ?? {}).find((source) => typeof source === 'string');
  const source: VideoSource = video ? { hostedId: video } : { address };

  const play = () => {
    setIsPlaying(true);
    // Only an item opened for an action plan activity is marked. A failure is dropped so that it
    // doesn't disturb the playing, and each new press on play sends the mark again.
    if (actionPlanActivity) details.markContentAsConsumed().catch(() => undefined);
  };

  return (
    <>
      <ContentPage onPlay={(video ?? address) ? play : undefined} page={page} testID="healthNews.article">
        {item && <ArticleText article={item} />}
      </ContentPage>
      {isPlaying && item ? (
        <VideoPlayer onClose={() => setIsPlaying(false)} source={source} title={item.title} />
      ) : null}
    </>
  );
}
