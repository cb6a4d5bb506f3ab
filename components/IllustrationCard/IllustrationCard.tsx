/*
 * Picks a card layout by `type` and passes the remaining props on to it. A type or combination of
 * props that does not fit throws during render.
 */
import type { ComponentType } from 'react';

import { LargeHorizontal } from './LargeHorizontal';
import { LargeHorizontal2 } from './LargeHorizontal2';
import { LargeHorizontalCenter } from './LargeHorizontalCenter';
import { SmallVertical } from './SmallVertical';
import { type IllustrationCardProps, IllustrationCardType } from './types';

/**
 * `Partial` lets a card type go without a layout, and such a type ends in the first error below.
 */
const layouts: Partial<Record<IllustrationCardType, ComponentType<IllustrationCardProps>>> = {
  [IllustrationCardType.LARGE_HORIZONTAL]: LargeHorizontal,
  [IllustrationCardType.LARGE_HORIZONTAL2]: LargeHorizontal2,
  [IllustrationCardType.LARGE_HORIZONTAL_CENTER]: LargeHorizontalCenter,
  [IllustrationCardType.SMALL_VERTICAL]: SmallVertical,
};

/** A card whose texts and buttons lie on a picture. */
export function IllustrationCard({ type, ...props }: IllustrationCardProps & { type: IllustrationCardType }) {
  const Layout = layouts[type];
  if (!Layout) throw new Error('Unkown Illustation Card Type');
  // Compares the component and not the type, so the rule holds for whichever type is mapped to
  // `SmallVertical`.
  if (Layout === SmallVertical && (props.header || props.buttonText || props.onPressButton)) {
    throw new Error(
      'you are using the wrong illustration card. cannot create a small vertical illustration card with header or button text',
    );
  }
  return <Layout {...props} />;
}
