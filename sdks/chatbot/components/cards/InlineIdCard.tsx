/*
 * Shows an ID card in the conversation, with buttons to enlarge it, turn it over, share it and
 * read more. useInlineIdCard holds which face is shown and supplies the handlers, IdCardFaces
 * animates the turn and IdCardActions draws the sharing icons. The row for more appears only when
 * the hook returns a handler for it.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Text, Touchable } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';
import type { ChatIdCard } from '../../services/types';
import { IdCardActions } from './IdCardActions';
import { IdCardFaces } from './IdCardFaces';
import { useInlineIdCard } from './useInlineIdCard';

export function InlineIdCard({ idCard }: { idCard: ChatIdCard }) {
  const context = useChatbotContextOnly();
  const { content, getIcon } = context;
  const { onMorePress, onOpenPress, setShowingFront, showingFront } = useInlineIdCard(context, idCard);
  // Handed on whole to IdCardActions, which reads icon and iconTouchable from it.
  const { styles } = context.styles.blockKit.inlineIdCard;
  const labels = content.blockKit.inlineIdCard;

  // The turn button is a sibling of the touchable around the faces, not a child, so turning the
  // card doesn't also enlarge it. No onLeave is passed here, so the sharing buttons only track and
  // navigate.
  return (
    <View style={styles.container} testID="chatbot.blockkit.inlineIdCard">
      <View>
        <Touchable
          aria-label={labels.enlarge}
          onPress={onOpenPress}
          style={styles.imageContainer}
          testID="chatbot.blockkit.inlineIdCard.open"
        >
          <IdCardFaces idCard={idCard} showingFront={showingFront} />
        </Touchable>
        <Touchable
          aria-label={labels.turn}
          onPress={() => setShowingFront(!showingFront)}
          style={styles.flipTouchable}
          testID="chatbot.blockkit.inlineIdCard.turn"
        >
          <View style={styles.flipContainer}>{getIcon(Icon.REFRESH, { style: styles.flipIcon })}</View>
        </Touchable>
      </View>
      <View style={styles.iconButtonAreaContainer}>
        <Text style={styles.shareText}>{labels.share}</Text>
        <View style={styles.iconButtonFormatContainer}>
          <IdCardActions idCard={idCard} styles={styles} />
        </View>
        {onMorePress && (
          <Touchable aria-label={labels.moreLabel} onPress={onMorePress} role="link" style={styles.moreTouchable}>
            <Text style={styles.moreText}>{labels.more}</Text>
            {getIcon(Icon.ANGLE_RIGHT, { style: styles.moreIcon })}
          </Touchable>
        )}
      </View>
    </View>
  );
}
