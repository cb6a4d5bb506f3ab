/*
 * Draws a row of icon buttons under a message: reply first, if it is allowed, then the actions in
 * the order given. Both kinds are brought to one shape with icon, title and press handler, so that
 * a single loop renders them.
 */
import type { Ref } from 'react';
import { type HostInstance, View } from 'react-native';

import { Icon } from '@core/models';
import { Text, Touchable } from '@ui';

import type { MessageAction } from '../../hooks/useMessageActions';
import { useMessageCenterContextOnly } from '../../MessageCenterContext';

interface MessageDetailIconBarProps {
  actions: MessageAction[];
  /** Scrolls with the message, and so has no edge of its own. */
  inline: boolean;
  onIconPress: (action: MessageAction) => void;
  /**
   * Left out when the message cannot be answered; the reply button is then missing, not disabled.
   */
  onReplyPress?: () => void;
  /**
   * Attached to the button with the reply icon alone, so that the parent can move focus back
   * there.
   */
  replyRef: Ref<HostInstance>;
}

export function MessageDetailIconBar({
  actions,
  inline,
  onIconPress,
  onReplyPress,
  replyRef,
}: MessageDetailIconBarProps) {
  const {
    content,
    getIcon,
    styles: { messageDetailIconBar: styles },
  } = useMessageCenterContextOnly();
  // Each action keeps its own icon and title and gains a handler that hands the whole action back,
  // since the parent needs both its name and its status.
  const bottomTabIcons = [
    ...(onReplyPress ? [{ iconName: Icon.REPLY, onPress: onReplyPress, title: content.actions.reply }] : []),
    ...actions.map((action) => ({ ...action, onPress: () => onIconPress(action) })),
  ];
  // Without this an empty bar would still draw its background and shadow when fixed.
  if (bottomTabIcons.length === 0) return null;

  return (
    <View style={[styles.bar, !inline && styles.fixedBar]}>
      {bottomTabIcons.map(({ iconName, onPress, title }, position) => (
        // By position, so that the flag keeps the screen reader's focus as it changes.
        <Touchable
          key={position}
          onPress={onPress}
          ref={iconName === Icon.REPLY ? replyRef : undefined}
          style={styles.button}
          testID={iconName}
        >
          {getIcon(iconName, { style: [styles.icon, iconName === Icon.FILLED_STAR && styles.flaggedIcon] })}
          <Text caption style={styles.title}>
            {title}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}
