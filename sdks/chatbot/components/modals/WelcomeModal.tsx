/*
 * Draws the welcome screen over a background image: an icon, a heading, a subtitle and a start
 * button, with the wording taken from the chatbot content. The button calls closeModal without the
 * flag, so starting the chat does not count as a dismissal.
 */
import { ScrollView, View } from 'react-native';

import { Button, Text } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';
import { ChatbotImageAsset } from '../../illustrations';
import type { ModalProps } from './types';

/** Greets a member who opens the chat for the first time. */
export function WelcomeModal({ closeModal }: ModalProps) {
  const { content, getImage, styles: allStyles } = useChatbotContextOnly();
  const { buttonOverrides, styles } = allStyles.modals.welcomeModal;
  const { start, subtitle, title } = content.modal.welcome;

  // The background image stands outside the ScrollView and so stays in place while the text
  // scrolls. The tabIndex of 0 lets the keyboard reach the scroll area itself.
  return (
    <View style={styles.container} testID="chatbot.modal.welcome">
      {getImage(ChatbotImageAsset.WELCOME_BACKGROUND, { style: styles.backgroundImage })}
      <ScrollView contentContainerStyle={styles.contentContainer} tabIndex={0}>
        {getImage(ChatbotImageAsset.WELCOME_ICON, { style: styles.icon })}
        <Text role="heading" style={styles.mainHeader}>
          {title}
        </Text>
        <Text style={styles.subHeader}>{subtitle}</Text>
        <View style={styles.buttonContainerBottom}>
          <Button onPress={() => closeModal()} styles={buttonOverrides} title={start} />
        </View>
      </ScrollView>
    </View>
  );
}
