/*
 * Declares the kinds of illustration card and one set of props wide enough for all of them. Nearly
 * everything is optional, because a card draws just the parts it knows.
 */
import type { ImageSourcePropType } from 'react-native';

import type { Overrides } from '@ui';

import type { StyleTree } from '../theming/createStyles';

/**
 * The values count from 0, so `LARGE_HORIZONTAL` is falsy: compare with a member instead of
 * testing for truth. A new member in the middle shifts the numbers after it.
 */
export enum IllustrationCardType {
  LARGE_HORIZONTAL,
  LARGE_HORIZONTAL2,
  SMALL_VERTICAL,
  LARGE_HORIZONTAL_CENTER,
  LARGE_HORIZONTAL_LEFT,
  LARGE_HORIZONTAL_RIGHT,
}

interface CardButton {
  accessibilityText?: string;
  onPress?: () => void;
  testId?: string;
  /** The button is there only with a text. */
  text?: string;
}

type Sheets = StyleTree['illustrationCards'];

export interface IllustrationCardProps {
  /** Spoken for the title. */
  accessibilityLabel?: string;
  backgroundImage?: ImageSourcePropType;
  buttonAccessibilityText?: string;
  buttonText?: string;
  completed?: boolean;
  content?: string;
  header?: string;
  iconAccessibilityText?: string;
  onPressButton?: () => void;
  percentComplete?: number;
  secondaryButton?: CardButton;
  /**
   * The intersection accepts the style names of all four sheets, so the compiler does not object
   * to a name that the chosen card does not use.
   */
  styleOverrides?: Overrides<
    Sheets['largeHorizontal'] & Sheets['largeHorizontal2'] & Sheets['largeHorizontalCenter'] & Sheets['smallVertical']
  >;
  testId?: string;
  thirdButton?: CardButton;
  title?: string;
  topText?: string;
}
