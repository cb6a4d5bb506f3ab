/*
 * Draws a badge with a title and, where given, an icon, a status and a description. The type
 * selects the style sheet, while the structure stays the same for both. With large text the icon
 * moves above the words instead of beside them. Only a badge with an `onPress` becomes touchable.
 */
import { Image, View, type ImageSourcePropType } from 'react-native';

import { Touchable, useHasLargeText, type Overrides } from '@ui';

import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';
import { BodyCopy, Caption, H5 } from '../Typography/Typography';
import type { BadgeSheet } from './badgeStyles';

export enum BadgeType {
  /** The reward tile of the dashboard. */
  BADGE_1,
  /** The badge of a reward drawer. */
  BADGE_2,
}

interface BadgeProps {
  description?: string;
  icon?: ImageSourcePropType;
  onPress?: () => void;
  status?: string;
  styleOverrides?: Overrides<BadgeSheet>;
  title: string;
  type: BadgeType;
}

/**
 * Laid over the sheet's root container, whose row direction it overrides.
 */
const stacked = { alignItems: 'flex-start', flexDirection: 'column' } as const;

/**
 * A new badge type needs an entry here, since the component looks its sheet up without a fallback.
 */
const selectSheets = {
  [BadgeType.BADGE_1]: ({ badges }: StyleTree) => badges.badge1,
  [BadgeType.BADGE_2]: ({ badges }: StyleTree) => badges.badge2,
};

export function Badge({ description, icon, onPress, status, styleOverrides, title, type }: BadgeProps) {
  const styles = useStyles(selectSheets[type], styleOverrides);
  const isStacked = useHasLargeText();
  // Beside the icon the words take the remaining width through `flex: 1`. Stacked, the same value
  // would act on the height, so it is dropped.
  const content = (
    <View style={[styles.rootContainer, isStacked && stacked]}>
      {icon ? (
        <View style={styles.iconContainer}>
          <Image resizeMode="contain" source={icon} style={[{ height: 50, width: 50 }, styles.icon]} />
        </View>
      ) : null}
      <View style={{ flex: isStacked ? undefined : 1, gap: 4 }}>
        <View style={styles.headContainer}>
          <H5 style={styles.title}>{title}</H5>
          {status ? <Caption styleOverrides={{ caption: styles.status }}>{status}</Caption> : null}
        </View>
        {description ? <BodyCopy style={styles.description}>{description}</BodyCopy> : null}
      </View>
    </View>
  );

  // Both branches use the same outer style, so a badge keeps its box whether or not it can be
  // pressed.
  if (!onPress) return <View style={styles.buttonContainer}>{content}</View>;
  return (
    <Touchable onPress={onPress} style={styles.buttonContainer}>
      {content}
    </Touchable>
  );
}
