/*
 * Draws one action item: a colored bar, a text that acts as a link and, if the record can be
 * dismissed, a close button. It keeps no state, and both presses go to the record's own handlers.
 */
import { useRef, type RefObject } from 'react';
import { View, type HostInstance } from 'react-native';

import { CloseIcon } from '../../icons/drawings';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';
import type { ActionItemSheet } from './actionItemsCardStyles';

export interface ActionItemRecord {
  accessibilityLabel?: string;
  /**
   * Without it there is no close button. The item does not hide itself, so the caller has to pass
   * a list without it.
   */
  onDismiss?: () => void;
  /** Given the pressed element, so that the screen reader's focus can be brought back to it. */
  onPress: (pressed: RefObject<HostInstance | null>) => void;
  /**
   * Serves as the React key in ActionItemsCard and fills the dismiss label, so the items of one
   * card need different texts.
   */
  text: string;
}

interface ActionItemProps {
  actionItem: ActionItemRecord;
  dismissAccessibilityLabel: string;
  styles: ActionItemSheet;
}

export function ActionItem({ actionItem, dismissAccessibilityLabel, styles }: ActionItemProps) {
  // Attached to the touchable around the text, since that is the element a screen reader can
  // focus.
  const textRef = useRef<HostInstance>(null);

  return (
    <View style={styles.container} testID="actionItemCard.item">
      <View style={styles.bar} />
      <View style={styles.contentContainer}>
        <Touchable
          ref={textRef}
          aria-label={actionItem.accessibilityLabel}
          onPress={() => actionItem.onPress(textRef)}
          role="link"
          style={styles.textContainer}
          testID="actionItemCard.item.text"
        >
          <Text caption2 styles={styles.text}>
            {actionItem.text}
          </Text>
        </Touchable>
        {actionItem.onDismiss && (
          <Touchable
            aria-label={dismissAccessibilityLabel}
            onPress={actionItem.onDismiss}
            style={styles.dismissButton}
            testID="actionItemCard.item.dismiss"
          >
            <CloseIcon style={styles.dismissIcon} />
          </Touchable>
        )}
      </View>
    </View>
  );
}
