/*
 * Shows a round button with an upward arrow that scrolls its surroundings to the top and then
 * informs the caller.
 */
import { View } from 'react-native';

import { Touchable, useScrollToTop, type Overrides } from '@ui';

import { Icon } from '../Icon/Icon';
import { IconNames } from '../Icon/IconNames';
import type { StyleTree } from '../theming/createStyles';
import { centered } from '../theming/shapes';
import { useColorScheme, useStyles } from '../theming/TavrinComponents';

interface MoveToTopProps {
  accessibilityLabel?: string;
  /**
   * Not drawn: it serves as the spoken label unless `accessibilityLabel` is given. That default
   * works because `label` is taken from the props before it.
   */
  label: string;
  onPress?: () => void;
  styleOverrides?: Overrides<StyleTree['moveToTop']>;
  /** Scrolls the `ScrollView` of `@ui` that the button lies in. */
  useDefaultBehavior?: boolean;
}

const selectSheet = (tree: StyleTree) => tree.moveToTop;

export function MoveToTop({
  label,
  accessibilityLabel = label,
  onPress,
  styleOverrides,
  useDefaultBehavior = true,
}: MoveToTopProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  const { primary } = useColorScheme();
  // Called whether or not it is needed, since a hook must not depend on a condition.
  const scrollToTop = useScrollToTop();

  // Scrolling starts before the caller's handler runs. With `useDefaultBehavior` set to false the
  // handler is all that happens, and without one a press does nothing.
  const move = () => {
    if (useDefaultBehavior) scrollToTop();
    onPress?.();
  };

  // The sheet's `icon` comes last in the list, so it can replace the colour and the radius set
  // here.
  return (
    <View style={styles.rootContainer}>
      <Touchable accessibilityLabel={accessibilityLabel} hitSlop={2} onPress={move}>
        <View style={[{ ...centered, backgroundColor: primary, borderRadius: 20 }, styles.icon]}>
          <Icon color="white" name={IconNames.ARROWS_LONG_UP} />
        </View>
      </Touchable>
    </View>
  );
}
