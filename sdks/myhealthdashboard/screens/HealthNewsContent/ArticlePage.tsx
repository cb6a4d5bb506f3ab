import { Image, View } from 'react-native';

import { formatLabel } from '@core/format';
import { ScrollView, Text } from '@ui';
import { MarkdownRenderer } from '@ui/markdown';

import { HealthNewsHeader } from '../../components/news/HealthNewsHeader';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { ContentImage, HealthNewsArticle } from '../../services/news/types';
import { HealthNewsVideo } from './HealthNewsVideo';

export function PagePicture({ image }: { image?: ContentImage }) {
  const { styles } = useMyHealthDashboardContext('healthNewsArticle');
  const aspectRatio = image?.width && image.height ? image.width / image.height : 3 / 2;
  return image ? (
    <Image aria-hidden source={{ uri: image.uri }} style={{ aspectRatio, width: '100%' }} />
  ) : (
    <View style={styles.noImageContainer} />
  );
}

/** An article or a video with its text. */
export function ArticlePage({ item }: { item: HealthNewsArticle }) {
  const { content, styles } = useMyHealthDashboardContext('healthNewsArticle');
  const isVideo = Boolean(item.brightcoveVideoId ?? item.dentalVideoUri ?? item.source);
  const author = item.contentProvider ?? item.author;

  return (
    <ScrollView testID="healthNews.article">
      {isVideo ? (
        <HealthNewsVideo item={item} />
      ) : (
        <HealthNewsHeader item={item}>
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
    </ScrollView>
  );
}
