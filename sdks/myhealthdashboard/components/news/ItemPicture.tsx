/*
 * Draws a topic's picture in a frame, with a play mark over it when the content type ends in
 * "video". The drawing appears when the topic has no picture, or once useAccessibleImageProps has
 * given up on both the listed picture and the article's own.
 */
import { Image, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';

import { Icon } from '@core/models';
import { Circle } from '@ui';

import { myHealthDashboardIllustration } from '../../illustrations';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { HealthNewsTopic } from '../../services/news/types';
import { useAccessibleImageProps } from './useAccessibleImageProps';

interface ItemPictureProps {
  /**
   * Replaces the default frame altogether, so it has to bring its own size.
   */
  style?: StyleProp<ImageStyle>;
  topic: HealthNewsTopic;
}

/** The picture of an item, or a drawing in its place. A video is marked as one. */
export function ItemPicture({ style, topic }: ItemPictureProps) {
  const { getIcon, getIllustration, theme } = useMyHealthDashboardContext('healthNewsListItem');
  const { accessibleImageProps, imageNotFound } = useAccessibleImageProps({ topic });
  // Picture and drawing share this frame, so a picture that fails leaves the space it takes
  // unchanged.
  const frame = style ?? layout.picture;

  return (
    <View>
      {topic.image && !imageNotFound ? (
        <Image
          {...accessibleImageProps({
            source: { uri: topic.image },
            style: [{ backgroundColor: theme.colorScheme.lightGray }, frame],
          })}
        />
      ) : (
        <View style={frame}>{getIllustration(myHealthDashboardIllustration.NO_IMAGE)}</View>
      )}
      {topic.contentType.endsWith('video') && (
        <View style={layout.mark}>
          <Circle size="small">
            {getIcon(Icon.PLAY_ROUND, { fill: theme.colorScheme.white, height: 18, width: 18 })}
          </Circle>
        </View>
      )}
    </View>
  );
}

/**
 * The ratio sets the height from the width: a picture 114 wide is 86 high. The mark is placed
 * absolutely and takes no room from the picture.
 */
const layout = StyleSheet.create({
  mark: { left: 8, position: 'absolute', top: 8 },
  picture: { aspectRatio: 57 / 43, overflow: 'hidden', width: '100%' },
});
