/*
 * Draws the page of an article or a video: its head, the author, the text and, for a member who
 * came from an action plan, a button for the next step. The item's fields decide between a video
 * preview and a picture. `useHealthNewsActionPlans` supplies the button's action and busy state,
 * and the video reports back once enough of it was watched.
 */
import { useState } from 'react';
import { Image, View } from 'react-native';

import { formatLabel } from '@core/format';
import { Button, InlineAlert, ScrollView, Text } from '@ui';
import { MarkdownRenderer } from '@ui/markdown';

import { HealthNewsHeader } from '../../components/news/HealthNewsHeader';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { ContentImage, HealthNewsArticle } from '../../services/news/types';
import { HealthNewsVideo } from './HealthNewsVideo';
import { useHealthNewsActionPlans } from './useHealthNewsActionPlans';

/**
 * Recipes use this picture too. Without an image an empty styled view stands in its place.
 */
export function PagePicture({ image }: { image?: ContentImage }) {
  const { styles, theme } = useMyHealthDashboardContext('healthNewsArticle');
  // A missing or zero width or height gives 3 / 2, so there is no division by zero. An image of
  // 800 by 400 gives 2.
  const aspectRatio = image?.width && image.height ? image.width / image.height : 3 / 2;
  return image ? (
    <Image
      aria-hidden
      source={{ uri: image.uri }}
      style={{ aspectRatio, backgroundColor: theme.colorScheme.lightGray, width: '100%' }}
    />
  ) : (
    <View style={styles.noImageContainer} />
  );
}

/** An article or a video with its text, and the way on when a step of the action plan led here. */
export function ArticlePage({ item }: { item: HealthNewsArticle }) {
  const { content, styles } = useMyHealthDashboardContext('healthNewsArticle');
  const { fromActionPlan, isBusy, onActivityNextStepPress } = useHealthNewsActionPlans({ image: item.image });
  // This only ever turns true, so a later, shorter viewing does not take the notice away. The
  // button for the next step does not depend on it.
  const [hasWatched, setHasWatched] = useState(false);
  // A video id or a dental address is enough by itself. Otherwise the content type must end in
  // 'video' and there must be a source: without one the item gets the article's head with its
  // picture.
  const isVideo = Boolean(
    item.brightcoveVideoId ?? item.dentalVideoUri ?? (item.contentType?.endsWith('video') && item.source),
  );
  const author = item.contentProvider ?? item.author;

  return (
    <ScrollView testID="healthNews.article">
      {isVideo ? (
        <HealthNewsVideo
          fromActionPlan={fromActionPlan}
          item={item}
          submitVideoWatchTime={fromActionPlan && (() => setHasWatched(true))}
        />
      ) : (
        <HealthNewsHeader fromActionPlan={fromActionPlan} item={item}>
          <PagePicture image={item.image} />
        </HealthNewsHeader>
      )}
      {author ? (
        <Text bodySmall style={styles.byline}>
          {formatLabel(content.by, { author })}
        </Text>
      ) : null}
      <View style={styles.horizontalRule} />
      {item.textWithHtml ? <MarkdownRenderer html={item.textWithHtml} renderOptions={{ headerScope: 3 }} /> : null}
      {fromActionPlan && (
        <View style={styles.footerButtonsContainer}>
          {hasWatched && <InlineAlert type="success">{content.watched}</InlineAlert>}
          <Button
            loading={isBusy}
            onPress={onActivityNextStepPress}
            testID="healthNews.nextStep"
            title={content.nextStep}
          />
        </View>
      )}
    </ScrollView>
  );
}
