/*
 * Holds the state and the actions behind the message screen. The route names the message, its
 * details are loaded from there, and an unread one is then marked as read. Reply, flag and folder
 * actions all start here: a sent reply reloads the details, a flag changes local state, and a move
 * to another folder leaves the screen. Emulation switches off marking as read, replying and
 * following up.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { HostInstance } from 'react-native';

import { useAnalyticsOnFocus, useApi } from '@core/hooks';
import { MessageCenter } from '@core/models';
import { SortOptions, sortWithDate } from '@core/utils';
import { type ScrollViewHandle, useAccessibility, useFocusAfterRemoval } from '@ui';

import { useUpdateStatus } from '../../components/UpdateStatusWrapper';
import { type MessageCenterParamList, Screen } from '../../contract';
import { type MessageAction, useMessageActions } from '../../hooks/useMessageActions';
import { useMessageCenterContext } from '../../MessageCenterContext';
import { MESSAGE_CENTER_TAGS } from '../../tags';

const { ACTIONS, STATES } = MESSAGE_CENTER_TAGS;

/**
 * Keyed by action name, so an action with a new name needs its tag here as well.
 */
const actionTags = {
  archive: ACTIONS.MESSAGE_DETAILS_ARCHIVE,
  delete: ACTIONS.MESSAGE_DETAILS_DELETE,
  flag: ACTIONS.MESSAGE_DETAILS_FLAG,
  inbox: ACTIONS.MESSAGE_DETAILS_INBOX,
  unflag: ACTIONS.MESSAGE_DETAILS_UNFLAG,
};

export function useMessageDetail() {
  const { content, logger, messageCenterService, metrics, navigation, state, styles } = useMessageCenterContext();
  const { folderType, messageSummary } = useRoute<RouteProp<MessageCenterParamList, Screen.MESSAGE_DETAIL>>().params;
  const { isChatTranscript, origin: msgOrigin, uid: msgUid } = messageSummary;
  const { data: details, error, updater: reload } = useApi(messageCenterService.getDetails, [{ msgOrigin, msgUid }]);
  // The summary comes from the route and does not change with a press, so the flag is tracked here
  // after its first value.
  const [isFlagged, setIsFlagged] = useState(messageSummary.flagged);
  // Undefined means that no reply is under way. "writing" shows the form, "sent" the success
  // alert.
  const [reply, setReply] = useState<'sent' | 'writing'>();
  const scrollView = useRef<ScrollViewHandle>(null);
  const replyFormRef = useRef<HostInstance>(null);
  const { setAccessibilityFocus } = useAccessibility();
  const { emptyRef: replyRef } = useFocusAfterRemoval(reply ? 1 : 0);
  const actions = useMessageActions(folderType, isFlagged);
  const updateStatus = useUpdateStatus();
  useAnalyticsOnFocus({ tag: STATES.MESSAGE_DETAILS });

  // A representative who looks at the account must neither read nor answer the member's messages for them.
  const canWrite = !state.memberContext.emulation;
  // Compared with false strictly, so details still loading or without a read status trigger
  // nothing.
  const marksAsRead = canWrite && details?.read === false;
  // Depends on this flag and not on the details, so a reload that changes only the thread does not
  // send the status again. The summary is fetched only once the update has succeeded. A failure is
  // just logged, since the message can be read regardless.
  useEffect(() => {
    if (!marksAsRead) return;
    messageCenterService
      .updateMessageStatus({
        isChatTranscriptMessage: isChatTranscript,
        msgOrigin,
        msgUid,
        status: MessageCenter.MessageStatus.READ,
      })
      .then(() => messageCenterService.getSummary())
      .catch((failure: unknown) => logger.warn('Failed to mark a message as read', { error: failure }));
  }, [isChatTranscript, logger, marksAsRead, messageCenterService, msgOrigin, msgUid]);

  // The screen changes only after the update is confirmed. Any other result leaves flag and screen
  // as they were, though the press has been tracked already.
  async function onIconPress({ name, status }: MessageAction) {
    metrics.trackAction(actionTags[name]);
    if ((await updateStatus(messageSummary, status)) !== 'UPDATED') return;
    if (name === 'flag' || name === 'unflag') setIsFlagged(name === 'flag');
    else leave(name === 'archive');
  }

  // Archiving returns to the summary with a success banner; deleting or moving to the inbox simply
  // goes back.
  function leave(isArchived: boolean) {
    const banner = { alertType: 'success', ...content.summary.archivedSuccessMessage } as const;
    if (isArchived) navigation.popTo(Screen.SUMMARY, { banner });
    else navigation.goBack();
  }

  // The form opens near the top of the page, so a member who has scrolled down is brought up to
  // it. The ref itself is passed on, not its current value, because the form is not mounted yet.
  function onReplyPress() {
    setReply('writing');
    scrollView.current?.scrollTo({ y: 0 });
    setAccessibilityFocus(replyFormRef);
  }

  // The alert does not wait for the reload, which is there to fetch the thread with the new reply.
  function onReplySent() {
    setReply('sent');
    void reload();
  }

  // Still undefined while the details load, so the reply button appears only when they allow it.
  const canReply = canWrite && details?.replyEnabled && folderType !== MessageCenter.FolderType.DELETED;

  // The thread is copied before sorting, so the loaded details keep their own order. The
  // asynchronous handlers are wrapped to return nothing, as the buttons do not wait for them.
  return {
    actions,
    content: content.messageDetail,
    details,
    error,
    messageKey: { msgOrigin, msgUid },
    onFollowUpPress: canWrite ? () => navigation.navigate(Screen.COMPOSE_MESSAGE, { messageId: msgUid }) : undefined,
    onIconPress: (action: MessageAction) => void onIconPress(action),
    onReplyClose: () => setReply(undefined),
    onReplyPress: canReply ? onReplyPress : undefined,
    onReplySent,
    reload: () => void reload(),
    reply,
    replyFormRef,
    replyRef,
    scrollView,
    styles,
    thread: sortWithDate([...(details?.thread ?? [])], ({ date }) => date, SortOptions.DESCENDING),
  };
}
