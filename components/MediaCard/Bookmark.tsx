/*
 * Draws a round toggle for saving content. It keeps no state, so a press alone changes nothing on
 * screen. The one value `selected` picks the circle's style, the icon's style and the pressed
 * state told to assistive technology.
 */
import { StyleSheet, View, type AccessibilityRole } from 'react-native';

import { Touchable } from '@ui';

import { Icon } from '../Icon/Icon';
import { IconNames } from '../Icon/IconNames';
import { useTexts } from '../texts';
import { centered, square } from '../theming/shapes';
import type { MediaCardSheet } from './mediaCardStyles';

export interface BookmarkProps {
  accessibilityLabel?: string;
  accessibilityRole?: AccessibilityRole;
  /** Told the new state, which the caller then hands back in `selected`. */
  onIconPress?: (selected: boolean) => void;
  /**
   * Counts as false when left out, so a press then reports true.
   */
  selected?: boolean;
}

export function Bookmark({
  accessibilityLabel,
  accessibilityRole = 'button',
  onIconPress,
  selected = false,
  styles,
}: BookmarkProps & { styles: MediaCardSheet }) {
  const texts = useTexts();
  // The area of 40 and a slop of 2 on each side give 44 to press, more than the visible circle of
  // 34. An empty label is kept, since `??` falls back just for null and undefined.
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel ?? texts.save}
      accessibilityRole={accessibilityRole}
      aria-pressed={selected}
      hitSlop={2}
      onPress={() => onIconPress?.(!selected)}
      style={layout.area}
    >
      <View style={selected ? styles.iconSelected : styles.iconUnselected}>
        <Icon
          name={IconNames.BOOKMARK_RIBBON}
          size={21}
          style={selected ? styles.iconContentSelected : styles.iconContentUnselected}
        />
      </View>
    </Touchable>
  );
}

/**
 * Read when the component renders, by which time the module has run to its end, so it can stand
 * below its use.
 */
const layout = StyleSheet.create({ area: { ...centered, ...square(40) } });
