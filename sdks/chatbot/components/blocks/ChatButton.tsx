/*
 * Draws choices as touchable rows, with one more row at the end when they don't all fit on a page.
 * useChatButton filters and slices the records and supplies both press handlers, so this component
 * holds no state and only lays out what it gets back. The two flags work independently:
 * bulletPoint adds a circle and puts the subtext on screen, while surveyFormat changes the styles
 * of the wrapper and the rows.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Text, Touchable } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';
import type { ChatButtonRecord } from '../../services/types';
import { MAX_TEXT_SCALE } from '../../styles/shared';
import { useChatButton } from './useChatButton';

interface ChatButtonProps {
  /** Marks each choice as free or taken. */
  bulletPoint?: boolean;
  chatButton: ChatButtonRecord[];
  pageSize: number;
  /** Lets the choices share their rows. */
  surveyFormat?: boolean;
}

export function ChatButton({ bulletPoint = false, chatButton, pageSize, surveyFormat = false }: ChatButtonProps) {
  const { content, getIcon, styles: allStyles } = useChatbotContextOnly();
  const { styles } = allStyles.blockKit.chatButton;
  // onMorePress is undefined when one page holds everything, and its absence is what hides the
  // last row.
  const { buttons, onMorePress, onPress } = useChatButton({ chatButton, pageSize });

  return (
    <View style={surveyFormat ? styles.surveyWrapper : styles.animatedContainer}>
      {buttons.map((button, index) => {
        // A record without a disabled flag can be pressed. Subtext is drawn only beside bullets,
        // so without them it is added to the spoken label instead and isn't lost to a screen
        // reader.
        const { disabled = false, subtext, text } = button;
        return (
          <Touchable
            key={`${index}-${text}`}
            aria-disabled={disabled}
            aria-label={subtext && !bulletPoint ? `${text} ${subtext}` : undefined}
            disabled={disabled}
            onPress={() => onPress(button)}
            style={[styles.container, surveyFormat && styles.surveyButtonAdditional]}
            testID={`chatbot.blockkit.chatButton.${text}`}
          >
            <View style={styles.buttonContainer}>
              {bulletPoint && <View style={disabled ? styles.circleNotAvailable : styles.circleAvailable} />}
              <Text maxFontSizeMultiplier={MAX_TEXT_SCALE} style={styles.text}>
                {text}
              </Text>
            </View>
            {bulletPoint && subtext ? <Text style={styles.subtext}>{subtext}</Text> : null}
          </Touchable>
        );
      })}
      {onMorePress && (
        <Touchable
          aria-label={content.blockKit.chatButton.more}
          onPress={onMorePress}
          style={[styles.container, styles.more]}
          testID="chatbot.blockkit.chatButton.more"
        >
          <Text maxFontSizeMultiplier={MAX_TEXT_SCALE} style={styles.text}>
            {content.blockKit.chatButton.more}
          </Text>
          {getIcon(Icon.ANGLE_RIGHT, { style: styles.moreIcon })}
        </Touchable>
      )}
    </View>
  );
}
