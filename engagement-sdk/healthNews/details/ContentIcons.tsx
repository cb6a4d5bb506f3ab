/*
 * Draws the two bands that can stand at the foot of a news page: the like, dislike and bookmark
 * icons, and the button to the next step. Neither band holds state. The parent passes in what is
 * selected and reacts to the presses, so an icon changes only once new props arrive.
 */
import { Button, ButtonType, IconNames, merge, ToggleableIcon } from '@components';
import { View } from 'react-native';

import type { Overrides } from '@ui';

import { useContent, useStyles } from '../../core/hooks';
import type { SdkStyles } from '../../styles';
import { Liked } from '../types';

type Band = SdkStyles['healthNews']['band'];

interface BottomIconContainerProps {
  bookmarked: boolean;
  liked: Liked;
  onPressBookmark: () => void;
  onPressThumbsDown: () => void;
  onPressThumbsUp: () => void;
  styleOverrides?: Overrides<Band>;
}

/** What the member thinks of an item, and whether they keep it. */
export function BottomIconContainer(props: BottomIconContainerProps) {
  const { bookmarked, liked, onPressBookmark, onPressThumbsDown, onPressThumbsUp, styleOverrides } = props;
  const texts = useContent().healthNews.healthNews;
  // The caller's overrides are merged with the band's own styles, so they need to name only what
  // differs.
  const styles = merge(useStyles().healthNews.band, styleOverrides);
  // Each row holds icon, label, selected state and handler, in the order in which the map below
  // unpacks them; `as const` keeps the type of each place. The icon also serves as the key, so it
  // may appear only once. As `liked` is a single value, the two thumbs can't both be selected.
  const icons = [
    [IconNames.THUMB_UP, texts.like, liked === Liked.UP, onPressThumbsUp],
    [IconNames.THUMB_DOWN, texts.dislike, liked === Liked.DOWN, onPressThumbsDown],
    [IconNames.BOOKMARK_RIBBON, texts.save, bookmarked, onPressBookmark],
  ] as const;
  return (
    <View style={styles.container}>
      {icons.map(([icon, accessibilityLabel, selected, onPress]) => (
        <ToggleableIcon
          accessibilityLabel={accessibilityLabel}
          icon={icon}
          key={icon}
          onPress={onPress}
          selected={selected}
        />
      ))}
    </View>
  );
}

interface NextStepContainerProps {
  onPress: () => void;
  styleOverrides?: Overrides<Band>;
}

/** The way on for a member whose action plan led here. */
export function NextStepContainer({ onPress, styleOverrides }: NextStepContainerProps) {
  const { nextStep } = useContent().healthNews.details;
  const styles = merge(useStyles().healthNews.band, styleOverrides);
  return (
    <View style={styles.container}>
      <Button
        buttonText={nextStep}
        onPress={onPress}
        styleOverrides={styles.button}
        testID="healthNews.nextStep"
        type={ButtonType.SMALL_PRIMARY_ACTIVE}
      />
    </View>
  );
}
