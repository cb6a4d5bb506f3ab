/*
 * Draws a card with an icon, a title and a body of bullets, styled from the zeroDataBlock sheet
 * and the caller's overrides. The title is also its own accessibility label and test ID, so
 * rewording it changes what tests have to look up.
 */
import type { ComponentType, ReactNode } from 'react';
import { View } from 'react-native';

import type { Overrides } from '@ui';

import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';
import { BodyCopy, H5 } from '../Typography/Typography';

interface ZeroDataBlockProps {
  Icon: ComponentType;
  /** What the member can do. */
  bullets: ReactNode;
  styleOverrides?: Overrides<StyleTree['zeroDataBlock']>;
  title: string;
}

/**
 * Kept at module level, so that each render hands useStyles the same function.
 */
const selectSheet = (tree: StyleTree) => tree.zeroDataBlock;

export function ZeroDataBlock({ Icon, bullets, styleOverrides, title }: ZeroDataBlockProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  return (
    <View style={styles.rootContainer}>
      <Icon />
      <H5 accessibilityLabel={title} styleOverrides={{ h5: styles.title }} testID={title}>
        {title}
      </H5>
      <BodyCopy styleOverrides={{ bodyCopy: styles.bullets }}>{bullets}</BodyCopy>
    </View>
  );
}
