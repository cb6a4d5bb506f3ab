/*
 * Shows one card picture, either as a plain image or as a button that holds the image. The
 * presence of onPress decides which: the swiper passes it to open the full screen, and the full
 * screen view leaves it out. In both forms one element carries the label and the test ID.
 */
import type { Ref } from 'react';
import type { HostInstance } from 'react-native';

import { ScalableImage, Touchable } from '@ui';

import { useIDCardContext } from '../IDCardContext';

interface ImageContainerProps {
  accessibilityLabel: string;
  height?: number;
  /**
   * Leaving this out counts as false, so the border is drawn unless a caller turns it off.
   */
  isTransientCard?: boolean;
  onPress?: () => void;
  /**
   * Attached to the button only. Without onPress the ref stays empty.
   */
  ref?: Ref<HostInstance>;
  testID?: string;
  uri: string;
  width?: number;
}

export function ImageContainer({
  accessibilityLabel,
  isTransientCard,
  onPress,
  ref,
  testID,
  uri,
  ...size
}: ImageContainerProps) {
  const styles = useIDCardContext().styles.idCard;
  // The rest props hold whichever of width and height the caller passed: the swiper gives a width,
  // the full screen view a height. A false style is ignored by React Native, so it simply means no
  // border. The const assertion keeps resizeMode as the literal 'contain' instead of a plain
  // string.
  const image = {
    ...size,
    resizeMode: 'contain',
    source: { uri },
    style: !isTransientCard && styles.cardBorder,
  } as const;
  if (!onPress)
    return <ScalableImage {...image} accessible aria-label={accessibilityLabel} role="img" testID={testID} />;
  // The button speaks the label, so the image inside is hidden from screen readers. Otherwise the
  // picture would be a second stop for the same thing.
  return (
    <Touchable ref={ref} aria-label={accessibilityLabel} onPress={onPress} testID={testID}>
      <ScalableImage {...image} aria-hidden />
    </Touchable>
  );
}
