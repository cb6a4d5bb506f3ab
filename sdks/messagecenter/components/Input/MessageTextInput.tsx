import type { ReactNode } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Field, Input, Text } from '@ui';

import { useMessageCenterContextOnly } from '../../MessageCenterContext';

const MAX_MESSAGE_LENGTH = 3000;

interface MessageTextInputProps {
  /** Drawn under the text, beside the counter. */
  children?: ReactNode;
  label: string;
  message: string;
  onMessageTextChange: (text: string) => void;
  short?: boolean;
}

function DynamicTextInputCounter(lengths: { maxMessageLength: number; messageLength: number }) {
  const { content, styles } = useMessageCenterContextOnly();
  return (
    <Text
      aria-label={formatLabel(content.compose.characterLimitAccessibilityLabel, lengths)}
      aria-live="polite"
      caption
      role="group"
      style={styles.messageTextInput.counter}
    >
      {formatLabel(content.compose.characterLimit, lengths)}
    </Text>
  );
}

export function MessageTextInput({ children, label, message, onMessageTextChange, short }: MessageTextInputProps) {
  const {
    content,
    styles: { messageTextInput: styles },
  } = useMessageCenterContextOnly();
  return (
    <>
      <Field label={label} required styles={{ container: styles.field }}>
        <Input
          maxLength={MAX_MESSAGE_LENGTH}
          multiline
          onChangeText={onMessageTextChange}
          placeholder={content.compose.placeholder}
          style={[styles.input, short && styles.shortInput]}
          testID="text input"
          value={message}
        />
      </Field>
      <View style={styles.footer}>
        {children}
        <DynamicTextInputCounter maxMessageLength={MAX_MESSAGE_LENGTH} messageLength={message.length} />
      </View>
    </>
  );
}
