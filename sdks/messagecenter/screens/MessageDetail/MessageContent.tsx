/*
 * Draws a thread entry as a header with avatar, sender and date, then the body, then its
 * attachments if there are any. The body takes one of two ways: with a known HTML tag in it, it
 * goes through the HTML renderer, otherwise it is shown as selectable text with its entities
 * decoded. The message's uid is only passed through, as the attachment section needs it for
 * downloads.
 */
import { View } from 'react-native';

import { decodeEntities } from '@core/content';
import { Icon, localeOf, LuxonDateFormat } from '@core/models';
import { Text } from '@ui';
import { MarkdownRenderer } from '@ui/markdown';

import type { ThreadEntry } from '../../contract';
import { useMessageCenterContextOnly } from '../../MessageCenterContext';
import { getMessageDetailDate, getSenderName } from '../../utils';
import { MessageDetailAttachmentSection } from './MessageDetailAttachmentSection';

// Only a known tag counts, so that plain text such as "a < b" or "<no subject>" is shown as it was typed.
const HTML_TAG =
  /<\/?(?:a|b|body|br|div|em|font|h[1-6]|hr|html|i|img|li|ol|p|script|span|strong|style|table|u|ul)(?:\s+[\w-]+\s*=[^<>]*)?\s*\/?>/i;

/** One entry of a conversation. */
export function MessageContent({ entry, msgUid }: { entry: ThreadEntry; msgUid: string }) {
  const {
    content,
    getIcon,
    language,
    styles: { messageDetail: styles, page },
  } = useMessageCenterContextOnly();
  const { attachmentsInfo, body, date, from } = entry;
  // The name is compared with the raw one below: if it comes back unchanged the avatar shows a
  // person, if it was replaced the avatar shows the support icon.
  const sender = getSenderName(from.from, content);
  const day = getMessageDetailDate(date, LuxonDateFormat.MM_DD_YYYY, content.common);
  // No-break spaces keep the parts of the time together, so that a narrow line cannot break inside
  // it.
  const time = date.setLocale(localeOf(language)).toFormat(LuxonDateFormat.H_MM_A).replaceAll(' ', '\u00a0');

  // An invalid Luxon date would be formatted as an error text, so the date line stays empty then.
  // The tag pattern has no "g" flag, so testing it keeps no position from one render to the next.
  return (
    <View style={styles.entry} testID="messageCenter.messageDetail.message">
      <View style={styles.entryHeader}>
        <View style={styles.avatar}>
          {getIcon(sender === from.from ? Icon.USER_MALE_CIRCLE : Icon.CUSTOMER_SUPPORT, { style: styles.avatarIcon })}
        </View>
        <View style={styles.grow}>
          <Text h5>{sender}</Text>
          <Text caption style={page.secondary}>
            {date.isValid && `${day} · ${time}`}
          </Text>
        </View>
      </View>
      {HTML_TAG.test(body) ? (
        <MarkdownRenderer html={body} renderOptions={{ headerScope: 3 }} />
      ) : (
        <Text selectable>{decodeEntities(body)}</Text>
      )}
      {attachmentsInfo.length > 0 && <MessageDetailAttachmentSection attachments={attachmentsInfo} msgUid={msgUid} />}
    </View>
  );
}
