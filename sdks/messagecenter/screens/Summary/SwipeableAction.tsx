import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import type { MessageCenter } from '@core/models';
import { Pressable } from '@platform/pressable';
import { Text } from '@ui';

import type { MessageAction } from '../../hooks/useMessageActions';
import { useMessageCenterContextOnly } from '../../MessageCenterContext';

/** The buttons keep their width. The row's menu has the same actions at the member's text size. */
const MAX_TITLE_SCALE = 1.1;

interface SwipeableActionProps {
  actions: MessageAction[];
  onActionPress: (status: MessageCenter.MessageStatus) => void;
  /** How far the row has been moved. */
  translation: SharedValue<number>;
}

/** The buttons behind a swiped row. A screen reader or a keyboard reaches the same actions by the row's menu. */
export function SwipeableAction({ actions, onActionPress, translation }: SwipeableActionProps) {
  const {
    getIcon,
    styles: { swipeableAction: styles },
  } = useMessageCenterContextOnly();
  const width = actions.length * styles.iconContainer.width;
  const animatedTransition = useAnimatedStyle(() => ({ transform: [{ translateX: translation.get() + width }] }));

  return (
    <Animated.View aria-hidden style={[styles.container, animatedTransition]}>
      {actions.map(({ iconName, name, status, title }) => (
        <Pressable
          key={iconName}
          onPress={() => onActionPress(status)}
          style={[styles.iconContainer, styles[name]]}
          tabIndex={-1}
          testID={iconName}
        >
          {getIcon(iconName, { style: styles.icon })}
          <Text bodySmall maxFontSizeMultiplier={MAX_TITLE_SCALE} style={styles.title}>
            {title}
          </Text>
        </Pressable>
      ))}
    </Animated.View>
  );
}
