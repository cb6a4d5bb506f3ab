import { memo } from 'react';
import { View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import type { SharedValue } from 'react-native-reanimated';

import { formatLabel } from '@core/format';
import { Icon, LuxonDateFormat, type MessageCenter } from '@core/models';
import { Text, Touchable } from '@ui';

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

export const Message = memo(function Message({ folder, message, onMorePress, onPress, onStatusChange }: MessageProps) {
  const {
    content,
    getIcon,
    styles: { message: styles },
  } = useMessageCenterContextOnly();
  const { flagged, hasAttachments, subject } = message;
  const actions = useMessageActions(folder, flagged);
  const texts = content.summary.row;

  const isUnread = message.read === false;
  const sender = getSenderName(message.from, content);
  const date = getMessageDetailDate(message.received, LuxonDateFormat.MM_DD_YY, content.common);
  const spoken = [
    isUnread && texts.unread,
    subject,
    sender,
    date,
    flagged && texts.flagged,
    hasAttachments && texts.attachments,
  ];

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

  return (
    <Swipeable enabled={actions.length > 0} overshootRight={false} renderRightActions={renderActions}>
      <View style={styles.container}>
        <Touchable
          aria-label={spoken.filter(Boolean).join(', ')}
          onPress={() => onPress(message)}
          style={[styles.summary, actions.length === 0 && styles.summaryAlone]}
          testID="messagecenter.messageSummary.message"
        >
          <View style={styles.line}>
            {isUnread && <View style={styles.dot} />}
            <Text bodySmall numberOfLines={1} style={[styles.grow, styles.secondary]}>
              {sender}
            </Text>
            {hasAttachments && getIcon(Icon.ATTACH, { style: styles.mark })}
            {flagged && getIcon(Icon.FILLED_STAR, { style: [styles.mark, styles.flagged] })}
            <Text caption style={styles.secondary}>
              {date}
            </Text>
          </View>
          <Text bold={isUnread} numberOfLines={2}>
            {subject}
          </Text>
        </Touchable>
        {actions.length > 0 && (
          <Touchable
            aria-label={formatLabel(texts.moreActions, { subject })}
            onPress={() => onMorePress(message)}
            style={styles.more}
          >
            {getIcon(Icon.MENU_KEBAB, { style: styles.moreIcon })}
          </Touchable>
        )}
      </View>
    </Swipeable>
  );
});
