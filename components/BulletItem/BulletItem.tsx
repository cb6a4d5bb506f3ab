/*
 * Lays out one point of a list as a row, with a bullet icon and the text next to it. The row is a
 * single accessible element, and its level sets the left padding. The icon's size and top margin
 * are multiplied by the system font scale here.
 */
import type { ReactNode } from 'react';
import { useWindowDimensions, View, type AccessibilityRole } from 'react-native';

import type { Overrides } from '@ui';

import { Icon } from '../Icon/Icon';
import { IconNames } from '../Icon/IconNames';
import { useTexts } from '../texts';
import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';
import { BodyCopy } from '../Typography/Typography';

interface BulletItemProps {
  accessibilityLabel?: string;
  accessibilityRole?: AccessibilityRole;
  children?: ReactNode;
  /** How deep the point is indented. */
  level?: number;
  styleOverrides?: Overrides<StyleTree['typography']['bulletItem']>;
  testID?: string;
}

/**
 * The padding for each level: level 2 is indented by 36.
 */
const INDENT = 18;

const selectSheet = ({ typography }: StyleTree) => typography.bulletItem;

/**
 * What remains in traits, the label, the role and the test ID, goes to the row. The icon has a
 * test ID of its own, made from the level.
 */
export function BulletItem({ children, level = 0, styleOverrides, ...traits }: BulletItemProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  const texts = useTexts();
  const { fontScale } = useWindowDimensions();
  // The margin has no fallback and must be numeric, since it is multiplied below. At a font scale
  // of 1.5 the default size of 6 becomes 9 and the margin of 10 becomes 15.
  const { fontSize = 6, marginTop } = styles.bullet;
  return (
    <View accessible {...traits} style={[styles.rootContainer, { paddingLeft: level * INDENT }]}>
      <View style={styles.bulletContainer}>
        <Icon
          accessibilityLabel={texts.bullet}
          name={IconNames.BULLET}
          // The bullet stays beside the first line.
          style={[styles.bullet, { fontSize: fontSize * fontScale, marginTop: Number(marginTop) * fontScale }]}
          testID={`bulletItem_${level}`}
        />
      </View>
      <View style={styles.bulletTextContainer}>
        <BodyCopy>{children}</BodyCopy>
      </View>
    </View>
  );
}
