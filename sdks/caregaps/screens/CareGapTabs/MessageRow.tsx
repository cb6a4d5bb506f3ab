/*
 * Renders one care gap as a row in one of three forms around the same summary: plain, pressable
 * with an arrow, or pressable inside a swipe that uncovers an archive button. The handlers passed
 * in decide which.
 */
import { View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

import { Icon } from '@core/models';
import { Text, Touchable, useHasLargeText, useSwipeGuard } from '@ui';

import { useCareGapContext } from '../../CareGapContext';
import type { CareGapMessage } from '../../services/types';
import { iconOf } from '../../utils/messages';

interface MessageRowProps {
  message: CareGapMessage;
  /** Offered by a swipe. */
  onArchive?: () => void;
  /**
   * Left out for a row that does not open. Such a row is plain and has no swipe either, even when
   * `onArchive` is given.
   */
  onPress?: () => void;
  /**
   * An empty string leaves the second line out.
   */
  subtitle: string;
}

export function MessageRow({ message, onArchive, onPress, subtitle }: MessageRowProps) {
  const { content, getIcon, styles: sheets } = useCareGapContext();
  const styles = sheets.careGapMessagesModal;
  // Both parts belong to one guard: `swipeProps` go on the `Swipeable` and `unlessSwiped` wraps
  // the row's press, so they must come from the same call.
  const { swipeProps, unlessSwiped } = useSwipeGuard();
  // With large text the picture gives up its room to the words.
  const showsPicture = !useHasLargeText();
  const testID = `careGap.tabs.row.${message.messageId}`;

  const summary = (
    <>
      {showsPicture && getIcon(iconOf(message), { style: styles.sectionImage })}
      <View style={styles.texts}>
        <Text h5 style={styles.text}>
          {message.title}
        </Text>
        {subtitle ? <Text bodySmall>{subtitle}</Text> : null}
      </View>
    </>
  );
  if (!onPress) {
    return (
      <View style={styles.row} testID={testID}>
        {summary}
      </View>
    );
  }

  const row = (
    <Touchable onPress={unlessSwiped(onPress)} style={styles.row} testID={testID}>
      {summary}
      {getIcon(Icon.ANGLE_RIGHT, { style: styles.arrow })}
    </Touchable>
  );
  if (!onArchive) return row;

  // The label adds the title, because the visible text alone would sound the same on each row to a
  // screen reader. The two animation values are not needed.
  const renderArchive = (_progress: unknown, _translation: unknown, swipeable: SwipeableMethods) => (
    <Touchable
      aria-label={`${content.careGapCard.archive}, ${message.title}`}
      onPress={() => {
        // Closed first, so that the row is not left half open if it stays in the list, as it does
        // when the update fails.
        swipeable.close();
        onArchive();
      }}
      style={styles.swipeAction}
    >
      {getIcon(Icon.ARCHIVED, { style: styles.swipeIcon })}
      <Text caption style={styles.swipeText}>
        {content.careGapCard.archive}
      </Text>
    </Touchable>
  );
  return (
    <Swipeable {...swipeProps} overshootRight={false} renderRightActions={renderArchive}>
      {row}
    </Swipeable>
  );
}
