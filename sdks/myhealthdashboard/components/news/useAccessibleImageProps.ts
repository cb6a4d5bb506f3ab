import { useState } from 'react';
import type { ImageProps, ImageStyle, StyleProp } from 'react-native';

import { Engagement } from '@core/models';
import { consoleLog } from '@core/utils';

import { useMyHealthDashboardContextOnly } from '../../MyHealthDashboardContext';
import type { ContentImage, HealthNewsTopic } from '../../services/news/types';

const WIDE = 16 / 9;

/** The picture of an item in a list. One that cannot be loaded gives way to the picture of the article itself. */
export function useAccessibleImageProps({ topic }: { topic: HealthNewsTopic }) {
  const { engagementContentService } = useMyHealthDashboardContextOnly();
  const [imageNotFound, setImageNotFound] = useState(false);
  const [fallbackImage, setFallbackImage] = useState<ContentImage>();

  async function onError() {
    if (fallbackImage) return setImageNotFound(true);
    try {
      const { image } = await engagementContentService.getArticle({
        healthwise: topic.author === Engagement.HealthNewsAuthor.HEALTHWISE,
        id: topic.id,
      });
      return image ? setFallbackImage(image) : setImageNotFound(true);
    } catch (error) {
      consoleLog.warn('Error fetching article for image', error);
      return setImageNotFound(true);
    }
  }

  /** The row or tile around the picture is the control, so a screen reader passes the picture by. */
  const accessibleImageProps = ({ source, style }: { source: { uri: string }; style?: StyleProp<ImageStyle> }) =>
    ({
      accessibilityIgnoresInvertColors: true,
      'aria-hidden': true,
      onError: () => void onError(),
      resizeMode: 'cover',
      // Without its own size, which would win over the frame's.
      source: { uri: fallbackImage?.uri ?? source.uri },
      style: style ?? { aspectRatio: WIDE, width: '100%' },
    }) satisfies ImageProps;

  return { accessibleImageProps, imageNotFound };
}
