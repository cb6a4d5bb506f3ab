import { useRef, useState } from 'react';
import { View } from 'react-native';

import { SortOptions, sortWithDate } from '@core/utils';
import {
  InlineAlert,
  InputScroll,
  Link,
  PageAlert,
  ScreenError,
  ScreenLoading,
  type ScrollViewHandle,
  Text,
} from '@ui';

import { CareOpportunity } from './CareOpportunity';
import { MessageContent } from './MessageContent';
import { MessageDetailIconBar } from './MessageDetailIconBar';
import { ReplyForm } from './ReplyForm';
import { UMGANoticeMessage } from './UMGANoticeMessage';
import { useMessageDetail } from './useMessageDetail';

export function MessageDetail() {
  const { actions, canReply, content, details, error, messageKey, onFollowUpPress, onIconPress, reload, styles } =
    useMessageDetail();
  const [reply, setReply] = useState<'sent' | 'writing'>();
  const scrollView = useRef<ScrollViewHandle>(null);

  if (error) return <ScreenError error={error} onRetry={reload} />;
  if (!details) return <ScreenLoading />;

  function onReplyPress() {
    setReply('writing');
    scrollView.current?.scrollTo({ y: 0 });
  }

  function onReplySent() {
    setReply('sent');
    reload();
  }

  const newestFirst = sortWithDate([...details.thread], ({ date }) => date, SortOptions.DESCENDING);
  return (
    <View style={styles.page.container}>
      {reply === 'sent' && <PageAlert onDismiss={() => setReply(undefined)} title={content.replySent} type="success" />}
      <InputScroll ref={scrollView}>
        <Text h2 role="heading">
          {details.subject}
        </Text>
        {reply === 'writing' && (
          <ReplyForm
            claimId={details.claimId}
            messageKey={messageKey}
            onCancel={() => setReply(undefined)}
            onSent={onReplySent}
          />
        )}
        {newestFirst.map((entry, index) => (
          <MessageContent key={newestFirst.length - index} entry={entry} msgUid={details.uid} />
        ))}
        {details.umgaNoticeDetails && <UMGANoticeMessage fileId={details.umgaNoticeDetails.umgaNoticeFileId} />}
        {details.ruleId ? <CareOpportunity msgUid={details.uid} ruleId={details.ruleId} /> : null}
        {details.isExpired && (
          <InlineAlert>
            <Text>{content.expired}</Text>
            {onFollowUpPress && <Link label={content.followUp} onPress={onFollowUpPress} />}
          </InlineAlert>
        )}
      </InputScroll>
      {reply !== 'writing' && (
        <MessageDetailIconBar
          actions={actions}
          onIconPress={onIconPress}
          onReplyPress={canReply ? onReplyPress : undefined}
        />
      )}
    </View>
  );
}
