/*
 * Turns two kinds of chat block into ChatButton lists. A button group keeps the page size that
 * came with each section, while a survey question becomes a bubble followed by its responses, all
 * on one page.
 */
import { Fragment } from 'react';
import { View } from 'react-native';

import { Chat } from '@core/models';
import { Text } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';
import type { ButtonGroupBlock, SurveyQuestionBlock } from '../../services/types';
import { ChatBubble } from './ChatBubble';
import { ChatButton } from './ChatButton';

export function ButtonGroup({ buttonGroup, index }: { buttonGroup: ButtonGroupBlock; index: number }) {
  const { styles } = useChatbotContextOnly().styles.blockKit.buttonGroup;
  // The position is part of the key, so two sections with the same title stay apart.
  return buttonGroup.sections.map(({ buttons, title }, position) => (
    <Fragment key={`section-${position}-${title}`}>
      <Text role="heading" style={styles.text} testID={`chatbot.blockkit.buttonGroup.${index}.${title}`}>
        {title}
      </Text>
      <ChatButton bulletPoint chatButton={buttons.buttons} pageSize={buttons.pageSize} />
    </Fragment>
  ));
}

interface SurveyQuestionProps {
  index: number;
  question: SurveyQuestionBlock;
}

export function SurveyQuestion({ index, question }: SurveyQuestionProps) {
  const { stylesheet } = useChatbotContextOnly().styles.chat;
  const bubble = { isUser: false, text: question.question, type: Chat.BlockKitItemType.CHAT_BUBBLE } as const;
  // The type is Button, so a press sends the text and value to the bot; a Navigation type would
  // have the value followed as a tag. With five responses the page size is also five, so no row
  // for more appears.
  const buttons = question.responses.map(({ text, value }) => ({
    text,
    type: Chat.BlockKitChatButtonTypes.Button,
    value,
  }));
  return (
    <>
      <View style={stylesheet.animatedContainer}>
        <ChatBubble chatBubble={bubble} index={index} />
      </View>
      <ChatButton chatButton={buttons} pageSize={buttons.length} surveyFormat />
    </>
  );
}
