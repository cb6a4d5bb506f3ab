/*
 * Renders the question field with its animation and send button. The text is owned by the parent:
 * each edit goes out through onTextChange and comes back as value. The button and the keyboard's
 * send key share one handler, which takes no text and so relies on the parent's current value.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { NativeTextInput } from '@platform/text';
import { BorderGradient, PopRock, Touchable, useHasLargeText } from '@ui';

import { useAssistant } from '../useAssistant';

// The question travels in the address of the answer's page.
const MAX_QUESTION_LENGTH = 300;

interface GenAiTextInputProps {
  onSearchButtonPress: () => void;
  onTextChange: (text: string) => void;
  value: string;
}

export function GenAiTextInput({ onSearchButtonPress, onTextChange, value }: GenAiTextInputProps) {
  // The redesign changes the blur, the corner radius and the send icon's style, while the field
  // behaves the same in both layouts.
  const { colors, content, getIcon, isRedesigned, styles, theme } = useAssistant('genAiTextInput');
  // Large text needs the whole line.
  const hasLargeText = useHasLargeText();
  // Blank text counts as empty, so three spaces leave the button dimmed and disabled. The value
  // itself is not trimmed here.
  const isEmpty = value.trim() === '';
  // Large text removes the animation to free its width and switches to the short placeholder. The
  // aria-label keeps the full placeholder, so screen readers get the same name either way.
  return (
    <View style={styles.container}>
      <BorderGradient
        blur={!isRedesigned}
        borderRadius={(isRedesigned ? 20 : 14) * theme.scale}
        gradientColors={colors.gradients.form}
      >
        <View style={styles.inputArea}>
          {!hasLargeText && (
            <PopRock
              bound={styles.popRockBound}
              particles={{ [colors.blueDark]: 4, [colors.blueLight]: 3 }}
              particleSize={5}
              styles={styles.popRock}
            />
          )}
          <NativeTextInput
            aria-label={content.placeholder}
            enterKeyHint="send"
            maxLength={MAX_QUESTION_LENGTH}
            onChangeText={onTextChange}
            onSubmitEditing={onSearchButtonPress}
            placeholder={hasLargeText ? content.shortPlaceholder : content.placeholder}
            placeholderTextColor={colors.gray}
            style={styles.textInput}
            testID="dashboard.genAiTextInput"
            underlineColorAndroid="transparent"
            value={value}
          />
          <Touchable
            aria-label={content.accessibilityText.send}
            disabled={isEmpty}
            onPress={onSearchButtonPress}
            style={[styles.sendButton, isEmpty && styles.sendButtonDisabled]}
          >
            {getIcon(Icon.SEND, { style: isRedesigned ? styles.enterIconArrowRedesigned : styles.enterIconArrow })}
          </Touchable>
        </View>
      </BorderGradient>
    </View>
  );
}
