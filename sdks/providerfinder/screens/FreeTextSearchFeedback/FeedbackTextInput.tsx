import { formatLabel } from '@core/format';
import { Input, Text } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';

interface FeedbackTextInputProps {
  feedbackText: string;
  maxInputLength: number;
  onTextChange: (text: string) => void;
  placeholder: string;
  testID: string;
}

export function FeedbackTextInput({
  feedbackText,
  maxInputLength,
  onTextChange,
  placeholder,
  testID,
}: FeedbackTextInputProps) {
  const { content, styles } = useProviderFinderContext('feedbackTextInput');
  const lengths = { inputLength: feedbackText.length, maxInputLength };
  return (
    <>
      <Input
        maxLength={maxInputLength}
        multiline
        onChangeText={onTextChange}
        placeholder={placeholder}
        style={styles.input}
        testID={testID}
        value={feedbackText}
      />
      <Text
        aria-label={formatLabel(content.characterLimitAccessibilityLabel, lengths)}
        caption
        role="group"
        style={styles.text}
      >
        {formatLabel(content.characterLimit, lengths)}
      </Text>
    </>
  );
}
