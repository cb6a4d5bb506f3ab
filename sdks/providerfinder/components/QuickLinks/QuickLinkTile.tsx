/*
 * Draws a quick link as a card with icon and name, and a like button beside it when feedback is
 * wanted.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { Card, Text, Touchable, useHasLargeText } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import { iconByContentId } from './iconByContentId';
import type { QuickLink } from './quickLink';

interface QuickLinkTileProps {
  /** Absent where nobody asks what the member thinks of the link. */
  onFeedbackPress?: () => void;
  /**
   * Opening the link is left to the caller, as the tile itself neither navigates nor tracks.
   */
  onPress: () => void;
  quickLink: QuickLink;
}

export function QuickLinkTile({ onFeedbackPress, onPress, quickLink: { link } }: QuickLinkTileProps) {
  const { content, getIcon, styles, testId } = useProviderFinderContext('quickLinksCategory');
  const hasLargeText = useHasLargeText();
  // The feedback button is a sibling of the tile, not inside it, so pressing it doesn't open the
  // link. A link without a `contentId`, or with one the map doesn't know, gets the stethoscope.
  // The test id falls back to the link's name.
  return (
    <View style={styles.cardWrapper}>
      <Touchable aria-label={link.name} onPress={onPress} testID={testId(`tile.${link.contentId ?? link.name}`)}>
        <Card styles={hasLargeText ? styles.largeCard : styles.card}>
          {getIcon(iconByContentId.get(link.contentId ?? '') ?? Icon.STETHOSCOPE, { style: styles.icon })}
          <Text bodySmall style={styles.description}>
            {link.name}
          </Text>
        </Card>
      </Touchable>
      {onFeedbackPress && (
        <Touchable
          aria-label={formatLabel(content.feedback, { name: link.name })}
          onPress={onFeedbackPress}
          style={styles.feedback}
        >
          {getIcon(Icon.LIKE, { style: styles.feedbackIcon })}
        </Touchable>
      )}
    </View>
  );
}
