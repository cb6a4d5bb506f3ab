/*
 * Lays out the message screen from the state that useMessageDetail hands over, and keeps next to
 * no logic of its own. Until details arrive it shows a loading or an error screen; after that the
 * subject, the reply form if open, the thread and the notices share one scroll view. The reply
 * state decides what surrounds them: "writing" shows the form and hides the icon bar, "sent" pins
 * a success alert and brings the bar back.
 */
import { View } from 'react-native';

import {
  InlineAlert,
  InputScroll,
  Link,
  LongList,
  PageAlert,
  ScreenError,
  ScreenLoading,
  Text,
  useHasLargeText,
} from '@ui';

import { CareOpportunity } from './CareOpportunity';
import { MessageContent } from './MessageContent';
import { MessageDetailIconBar } from './MessageDetailIconBar';
import { ReplyForm } from './ReplyForm';
import { UMGANoticeMessage } from './UMGANoticeMessage';
import { useMessageDetail } from './useMessageDetail';

export function MessageDetail() {
  const {
    actions,
    content,
    details,
    error,
    messageKey,
    onFollowUpPress,
    onIconPress,
    onReplyClose,
    onReplyPress,
    onReplySent,
    reload,
    reply,
    replyFormRef,
    replyRef,
    scrollView,
    styles,
    thread,
  } = useMessageDetail();
  // A second row of buttons would leave little room for the message, so they scroll with it.
  const inline = useHasLargeText();

  // A reload that fails takes away neither a reply being written nor the word that it was sent.
  if (!details) return error ? <ScreenError error={error} onRetry={reload} /> : <ScreenLoading />;

  // False while a reply is written, so neither place below renders a bar and the form's own
  // buttons are the only ones in reach.
  const iconBar = reply !== 'writing' && (
    <MessageDetailIconBar
      actions={actions}
      inline={inline}
      onIconPress={onIconPress}
      onReplyPress={onReplyPress}
      replyRef={replyRef}
    />
  );
  // The thread comes newest first, so keys count down: three entries get "3", "2", "1". After a
  // reply the new one on top gets "4" and the others keep their keys, so they are not mounted
  // anew. The bar is placed once, either as the last item that scrolls or below the scroll view.
  return (
    <View style={styles.page.container}>
      <InputScroll
        pinned={reply === 'sent' && <PageAlert onDismiss={onReplyClose} title={content.replySent} type="success" />}
        ref={scrollView}
      >
        <Text h2 role="heading">
          {details.subject}
        </Text>
        {reply === 'writing' && (
          <ReplyForm
            claimId={details.claimId}
            messageKey={messageKey}
            onCancel={onReplyClose}
            onSent={onReplySent}
            startRef={replyFormRef}
          />
        )}
        <LongList
          items={thread}
          // Counted from the oldest, as a reply comes on top.
          keyOf={(_entry, index) => String(thread.length - index)}
          renderItem={(entry) => <MessageContent entry={entry} msgUid={details.uid} />}
        />
        {details.umgaNoticeDetails && <UMGANoticeMessage fileId={details.umgaNoticeDetails.umgaNoticeFileId} />}
        {details.ruleId ? <CareOpportunity msgUid={details.uid} ruleId={details.ruleId} /> : null}
        {details.isExpired && (
          <InlineAlert>
            <Text>{content.expired}</Text>
            {onFollowUpPress && <Link label={content.followUp} onPress={onFollowUpPress} />}
          </InlineAlert>
        )}
        {inline && iconBar}
      </InputScroll>
      {!inline && iconBar}
    </View>
  );
}
