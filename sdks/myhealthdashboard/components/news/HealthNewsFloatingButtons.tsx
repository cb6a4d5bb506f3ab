/*
 * Shows the round buttons for an item of health news, and the popup that asks before a saved item
 * is removed. The hook holds the state and the handlers; the component turns them into a list of
 * label, icon, state and handler, and draws one button for each.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { FloatingActionButton, Popup } from '@ui';

import { type FloatingButtonsProps, useHealthNewsFloatingButtons } from './useHealthNewsFloatingButtons';

/** Likes, dislikes and saves an item. In lists it only saves. */
export function HealthNewsFloatingButtons({
  hideFeedback = false,
  ...props
}: FloatingButtonsProps & { hideFeedback?: boolean }) {
  const {
    confirmUnsave,
    content,
    getIcon,
    isReadOnly,
    likeState,
    onBookmarkPress,
    onConfirmUnsaveDismiss,
    onConfirmUnsavePress,
    onThumbDownPress,
    onThumbUpPress,
    savedState,
    styles,
  } = useHealthNewsFloatingButtons(props);
  const { contentType = 'article', title } = props.item;

  // `likeState` has three cases: true marks the first button, false the second, and without a
  // value neither is marked. Comparing with true and false keeps a missing opinion from looking
  // like a dislike.
  const feedback = [
    [content.articleLikeAccessibilityLabel, Icon.THUMB_UP, likeState === true, onThumbUpPress],
    [content.articleDislikeAccessibilityLabel, Icon.THUMB_DOWN, likeState === false, onThumbDownPress],
  ] as const;
  // The title tells the buttons of a list apart for a screen reader, which would otherwise read
  // the same label for each item.
  const bookmark = [
    // In a list each item has this button.
    hideFeedback ? `${content.articleBookmarkAccessibilityLabel}: ${title}` : content.articleBookmarkAccessibilityLabel,
    Icon.BOOKMARK_RIBBON,
    savedState,
    onBookmarkPress,
  ] as const;
  // A type such as 'dental-article' is looked up as 'article'. A type without a text takes the one
  // for articles, so the title of the popup always has a word to fill in.
  const { [contentType.replace('dental-', '')]: typeName = content.contentTypes.article }: Record<string, string> =
    content.contentTypes;

  return (
    <View style={styles.container}>
      {[...(hideFeedback ? [] : feedback), bookmark].map(([label, icon, isOn, onPress]) => (
        <FloatingActionButton
          key={icon}
          accessibilityLabel={label}
          checked={isOn}
          disabled={isReadOnly}
          inverted={!isOn}
          onPress={onPress}
          size="medium"
          styles={{ container: styles.buttonContainer }}
        >
          {getIcon(icon, { style: isOn ? styles.icon : styles.iconInverted })}
        </FloatingActionButton>
      ))}
      <Popup
        buttons={[
          { onPress: onConfirmUnsaveDismiss, style: 'cancel', text: content.unsaveDismissButton },
          { onPress: onConfirmUnsavePress, text: content.unsaveConfirmButton },
        ]}
        message={content.unsavePopupBody}
        onRequestClose={onConfirmUnsaveDismiss}
        title={formatLabel(content.unsavePopupTitle, { contentType: typeName })}
        visible={confirmUnsave}
      />
    </View>
  );
}
