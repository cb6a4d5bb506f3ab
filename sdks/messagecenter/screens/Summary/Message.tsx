/*
 * Draws one row of the message list, with sender, marks, date and subject. Its actions can be
 * reached in two ways, by swiping the row to the left or through the menu button, and both depend
 * on the same list from useMessageActions. The row changes nothing itself: it passes the message
 * to the parent's handlers, with the new status if a swipe action was chosen.
 */
import { memo } from 'react';
import { View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import type { SharedValue } from 'react-native-reanimated';

import { formatLabel } from '@core/format';
import { Icon, LuxonDateFormat, type MessageCenter } from '@core/models';
import { Text, Touchable, useHasLargeText, useSwipeGuard } from '@ui';

import type { MessageSummary } from '../../contract';
import { useMessageActions } from '../../hooks/useMessageActions';
import { useMessageCenterContextOnly } from '../../MessageCenterContext';
import { getMessageDetailDate, getSenderName } from '../../utils';
import { SwipeableAction } from './SwipeableAction';

interface MessageProps {
  folder: MessageCenter.FolderType;
  message: MessageSummary;
  onMorePress: (message: MessageSummary) => void;
  onPress: (message: MessageSummary) => void;
  onStatusChange: (message: MessageSummary, status: MessageCenter.MessageStatus) => void;
}

/**
 * Memoized with a shallow comparison, so a row is skipped only if the parent keeps its handlers
 * and the message object the same between renders. The handlers take the message as an argument,
 * which lets all rows share them.
 */
export const Message = memo(function Message({ folder, message, onMorePress, onPress, onStatusChange }: MessageProps) {
  const {
    content,
    getIcon,
    styles: { message: styles },
  } = useMessageCenterContextOnly();
  const { flagged, hasAttachments, subject } = message;
  const actions = useMessageActions(folder, flagged);
  const hasLargeText = useHasLargeText();
  const texts = content.summary.row;

  // Only an explicit false counts as unread; a message without a read status gets neither dot nor
  // bold subject.
  const isUnread = message.read === false;
  const sender = getSenderName(message.from, content);
  const date = getMessageDetailDate(message.received, LuxonDateFormat.MM_DD_YY, content.common);
  // The icon alone would say nothing to a screen reader, so it is wrapped in an image with a
  // label.
  const mark = (label: string, icon: Icon, style?: typeof styles.flagged) => (
    <View aria-label={label} role="img">
      {getIcon(icon, { style: [styles.mark, style] })}
    </View>
  );

  // The two belong together: the props let the guard follow the swipe, and the wrapper keeps the
  // touch that ends a swipe from counting as a press. Every press handler inside the row has to go
  // through it.
  const { swipeProps, unlessSwiped } = useSwipeGuard();

  // The row is closed before the status changes, so it does not stay open if it remains in the
  // list, as after flagging.
  const renderActions = (_progress: unknown, translation: SharedValue<number>, swipeable: SwipeableMethods) => (
    <SwipeableAction
      actions={actions}
      onActionPress={(status) => {
        swipeable.close();
        onStatusChange(message, status);
      }}
      translation={translation}
    />
  );

  // Without actions the swipe is disabled and the menu button left out, and the summary takes a
  // style of its own. With large text the sender gets its own line and the limits of one line for
  // the sender and two for the subject are lifted, so that nothing is cut off.
  return (
    <Swipeable {...swipeProps} enabled={actions.length > 0} overshootRight={false} renderRightActions={renderActions}>
      <View style={styles.container}>
        <Touchable
          onPress={unlessSwiped(() => onPress(message))}
          style={[styles.summary, actions.length === 0 && styles.summaryAlone]}
          testID="messagecenter.messageSummary.message"
        >
          <View style={[styles.line, hasLargeText && styles.wrappedLine]}>
            <View style={[styles.line, hasLargeText ? styles.ownLine : styles.grow]}>
              {isUnread && <View aria-label={texts.unread} role="img" style={styles.dot} />}
              <Text bodySmall numberOfLines={hasLargeText ? undefined : 1} style={[styles.grow, styles.secondary]}>
                {sender}
              </Text>
            </View>
            {hasAttachments && mark(texts.attachments, Icon.ATTACH)}
            {flagged && mark(texts.flagged, Icon.FILLED_STAR, styles.flagged)}
            <Text caption style={styles.secondary}>
              {date}
            </Text>
          </View>
          <Text bold={isUnread} numberOfLines={hasLargeText ? undefined : 2}>
            {subject}
          </Text>
        </Touchable>
        {actions.length > 0 && (
          <Touchable
            aria-label={formatLabel(texts.moreActions, { subject })}
            onPress={unlessSwiped(() => onMorePress(message))}
            style={styles.more}
          >
            {getIcon(Icon.MENU_KEBAB, { style: styles.moreIcon })}
          </Touchable>
        )}
      </View>
    </Swipeable>
  );
});
