/*
 * Draws one bubble: its text, then the links, then the attachment. Whether the user speaks decides
 * the styles and also the links, which are drawn for the other side only. BubbleLinks sends both
 * kinds of link through useEmbeddedLinks, which drops the unusable ones and prepares label and
 * action for the rest.
 */
import { View } from 'react-native';

import { callPhoneNumber } from '@core/device';
import { Chat, Icon } from '@core/models';
import { Text, Touchable, useHasLargeText } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';
import type { ChatBubbleBlock, EmbeddedLink } from '../../services/types';
import { MAX_TEXT_SCALE } from '../../styles/shared';
import { getSpeaker } from '../../utils/spokenChat';
import { ChatAttachmentDownload } from '../attachments/ChatAttachmentDownload';
import { ChatAttachmentUpload } from '../attachments/ChatAttachmentUpload';

/** Gives only the links that lead somewhere. */
function useEmbeddedLinks() {
  const { canFollowTag, tagNavigation } = useChatbotContextOnly();
  // A function and not a list, so one call of the hook serves both links and textLinks.
  return (links: EmbeddedLink[] = []) =>
    links.flatMap(({ link = '', text, title, type }) => {
      const isPhone = type === Chat.EmbeddedLinkType.PHONE;
      // A phone link needs only a number, any other one a tag that can be followed. The empty list
      // makes flatMap leave the link out.
      if (!link || !(isPhone || canFollowTag(link))) return [];
      // The label falls back from text to title to the link itself, also past empty strings. The
      // title is passed on only beside a text, since alone it is already the label and would show
      // twice.
      return {
        icon: isPhone ? Icon.PHONE : Icon.EXTERNAL_LINK,
        label: text || title || link,
        onPress: () => (isPhone ? callPhoneNumber(link) : void tagNavigation(link)),
        title: text ? title : undefined,
      };
    });
}

function BubbleLinks({ links, textLinks }: Pick<ChatBubbleBlock, 'links' | 'textLinks'>) {
  const { getIcon, styles } = useChatbotContextOnly();
  const { botBubble } = styles.blockKit.chatBubble;
  const usable = useEmbeddedLinks();

  // The first kind shows an icon and, if there is one, a title above; textLinks show their label
  // only.
  return (
    <>
      {usable(links).map(({ icon, label, onPress, title }, index) => (
        <View key={index}>
          {title ? <Text style={botBubble.text}>{title}</Text> : null}
          <Touchable role="link" aria-label={label} onPress={onPress} style={botBubble.linkContainer}>
            {getIcon(icon, { style: botBubble.linkIcon })}
            <Text style={botBubble.link}>{label}</Text>
          </Touchable>
        </View>
      ))}
      {usable(textLinks).map(({ label, onPress }, index) => (
        <Touchable key={index} aria-label={label} onPress={onPress} role="link" style={botBubble.textLinkContainer}>
          <Text style={botBubble.textLinkText}>{label}</Text>
        </Touchable>
      ))}
    </>
  );
}

/**
 * For large text, where a narrow bubble would leave few words to a line. It comes after the
 * container in the style list, so its values win.
 */
const WIDE = { maxWidth: '100%', paddingHorizontal: 12 } as const;

interface ChatBubbleProps {
  chatBubble: ChatBubbleBlock;
  index: number;
}

export function ChatBubble({ chatBubble, index }: ChatBubbleProps) {
  const { content, styles } = useChatbotContextOnly();
  const { chatBubble: looks } = styles.blockKit;
  const { attachment, isUser, links, text, textLinks } = chatBubble;
  const { container, text: textStyle } = isUser ? looks.userBubble : looks.botBubble;
  const isRequest = attachment?.requestType === Chat.ChatAttachmentRequestTypeEnum.RequestAttachment;
  const hasLargeText = useHasLargeText();
  // What is not a request is taken as a file to download. The choice is made even without an
  // attachment, but drawn only with one. The name starts with a capital because JSX takes a
  // lower-case one for a built-in element.
  const AttachmentItem = isRequest ? ChatAttachmentUpload : ChatAttachmentDownload;

  return (
    <View style={[container, hasLargeText && WIDE]} testID={`chatbot.blockkit.chatBubble.${index}`}>
      <Text
        // Who speaks is otherwise seen only by side and color.
        aria-label={`${getSpeaker(chatBubble, content)}: ${text}`}
        maxFontSizeMultiplier={MAX_TEXT_SCALE}
        role="group"
        style={textStyle}
      >
        {text}
      </Text>
      {!isUser && <BubbleLinks links={links} textLinks={textLinks} />}
      {attachment && <AttachmentItem chatAttachment={chatBubble} index={index} />}
    </View>
  );
}
