/*
 * Draws the foot of the chat from what useChatbotInput returns: the pending file, a notice once
 * the text has reached its limit, and the field with its Send button. The hook holds the text and
 * does the sending, while this component works out what is locked. A press on the frame around the
 * field focuses it.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Input, Text, Touchable } from '@ui';

import { ChatAttachment } from './ChatAttachment';
import { type ChatbotInputProps, useChatbotInput } from './useChatbotInput';

/** The foot of the chat: what the member writes and, above it, the file that they are about to send. */
export function ChatbotInput(props: ChatbotInputProps) {
  const input = useChatbotInput(props);
  const { attachment, content, getIcon, iconStyle, inputProps, inputValue, isChatAttachmentUploading, styles } = input;
  // Locks the frame and the Send button. The field itself is locked only during an upload, so the
  // member can already write while the chat is not ready for input, and send once it is.
  const isLocked = !input.inputReady || isChatAttachmentUploading;

  return (
    <View onLayout={input.onLayoutChange} style={styles.chat.inputField.container}>
      {attachment && (
        <ChatAttachment
          key={attachment.id}
          attachment={attachment}
          isChatAttachmentUploading={isChatAttachmentUploading}
          progressValue={input.uploadProgressValue}
        />
      )}
      {/* A longer text has lost its end. */}
      {input.isFull && (
        <Text aria-live="polite" bodySmall role="status">
          {content.chat.inputLimit}
        </Text>
      )}
      <Touchable
        accessible={false}
        activeOpacity={1}
        disabled={isLocked}
        focusable={false}
        onPress={() => input.textInputRef.current?.focus()}
        role="none"
        style={styles.chat.inputField.inputWrapper}
      >
        <Input
          {...inputProps}
          ref={input.textInputRef}
          editable={inputProps.editable && !isChatAttachmentUploading}
          styles={styles.chat.inputField.input}
        />
        <Touchable
          aria-disabled={isLocked}
          aria-label={content.chat.inputSubmitButtonLabel}
          disabled={isLocked}
          hitSlop={5}
          onPress={() => void input.submitInput(inputValue)}
          pressRetentionOffset={{ bottom: 5, left: 5, right: 5, top: 400 }}
          style={styles.chat.inputField.inputIconContainer}
          testID="chatbot.chatInputSubmit"
        >
          {getIcon(Icon.SEND, { style: iconStyle })}
        </Touchable>
      </Touchable>
    </View>
  );
}
