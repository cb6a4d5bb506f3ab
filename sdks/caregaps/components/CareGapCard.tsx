/*
 * Draws one suggestion with its icon, texts and up to three answer buttons. The message's status
 * and the presence of a link decide which buttons appear. A press hands the chosen action to
 * onItemPress, and the card itself neither sends nor stores the answer.
 */
import { View } from 'react-native';

import { CareGapStatus } from '@core/models';
import { Button, Card, Circle, Text, useHasLargeText } from '@ui';

import { useCareGapContext } from '../CareGapContext';
import type { CareGapAction } from '../hooks/useCareGapResults';
import type { CareGapMessage } from '../services/types';
import { findCallToAction, iconOf } from '../utils/messages';

// Any larger, and a long word no longer fits the card on a small phone.
const MAX_TITLE_SCALE = 1.4;

interface CareGapCardProps {
  careGapDetails: CareGapMessage;
  /**
   * Applies to every button on the card at once.
   */
  disabled: boolean;
  flat?: boolean;
  onItemPress: (action: CareGapAction) => void;
}

export function CareGapCard({ careGapDetails, disabled, flat, onItemPress }: CareGapCardProps) {
  const context = useCareGapContext();
  const content = context.content.careGapCard;
  const styles = context.styles.careGapCard;
  // Large text gets the small card.
  const size = useHasLargeText() ? 'small' : 'large';
  const { body, ctaText, messageId, status, title } = careGapDetails;

  // Undefined means the message leads nowhere, and the acknowledging button is then left out.
  const leadsOn = findCallToAction(context.navigationHandler, careGapDetails) !== undefined;
  // These are the candidates; the filter below drops the one that equals the current status. A
  // bookmarked message with a link therefore offers acknowledging and archiving. The label uses ||
  // rather than ??, so a ctaText of only spaces trims to an empty string and falls back to the
  // learn-more text.
  const buttons: { action: CareGapAction; inverted?: boolean; title: string }[] = [
    { action: CareGapStatus.ACKNOWLEDGED, title: ctaText?.trim() || content.learnMore },
    { action: CareGapStatus.BOOKMARKED, inverted: true, title: content.bookmark },
    { action: CareGapStatus.ARCHIVED, inverted: true, title: content.archive },
  ];

  return (
    <Card flat={flat} size={size} testID={`careGap.card.${messageId}`}>
      <View style={styles.content}>
        <Circle color={context.theme.colorScheme.primary} innerSize={40} size={70}>
          {context.getIcon(iconOf(careGapDetails), { style: styles.icon })}
        </Circle>
        <Text h2 maxFontSizeMultiplier={MAX_TITLE_SCALE} role="heading" style={styles.title}>
          {title}
        </Text>
        <Text h5 style={styles.body}>
          {body}
        </Text>
        <View style={styles.buttons}>
          {buttons
            .filter(({ action }) => action !== status && (action !== CareGapStatus.ACKNOWLEDGED || leadsOn))
            .map(({ action, ...button }) => (
              <Button
                key={action}
                accessibilityLabel={`${button.title}: ${title}`}
                compact
                disabled={disabled}
                onPress={() => onItemPress(action)}
                {...button}
              />
            ))}
        </View>
      </View>
    </Card>
  );
}
