/*
 * Makes a whole card one press target, with the children on the left and a chevron on the right.
 * The sheet is split between two components: `container` styles the touchable around the card,
 * while `card` overrides the container of the `Card` itself.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useThemeStyles } from '../../hooks/useThemeStyles';
import { ChevronRightIcon } from '../../icons/drawings';
import type { Overrides } from '../../theming/types';
import { Card } from '../Card/Card';
import { Touchable } from '../Touchable/Touchable';
import { cardLinkStyles, type CardLinkSheet } from './cardLinkStyles';

interface CardLinkProps {
  accessibilityLabel?: string;
  /**
   * Choose `button` when the press acts in place instead of leading elsewhere.
   */
  accessibilityRole?: 'button' | 'link';
  children?: ReactNode;
  onPress?: () => void;
  styles?: Overrides<CardLinkSheet>;
  /**
   * The default is the same for every card link, so pass one where several share a screen.
   */
  testID?: string;
}

export function CardLink({
  accessibilityLabel,
  accessibilityRole = 'link',
  children,
  onPress,
  styles: overrides,
  testID = 'commonUI.cardLink',
}: CardLinkProps) {
  const styles = useThemeStyles(cardLinkStyles, overrides);
  return (
    <Touchable
      aria-label={accessibilityLabel}
      onPress={onPress}
      role={accessibilityRole}
      style={styles.container}
      testID={testID}
    >
      <Card styles={{ container: styles.card }}>
        <View style={styles.contentContainer}>{children}</View>
        <ChevronRightIcon style={styles.icon} />
      </Card>
    </Touchable>
  );
}
