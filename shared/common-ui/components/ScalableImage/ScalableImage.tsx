/*
 * Finds a picture's natural size, scales it to the given box and reports the result through
 * `onSize`. Until that size is known, the image is drawn with the caller's style alone.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Image, type ImageProps, type ImageSourcePropType } from 'react-native';

import { consoleLog, getStringProp } from '@core/utils';

import { Touchable } from '../Touchable/Touchable';

interface Size {
  height: number;
  width: number;
}

interface ScalableImageProps extends Omit<ImageProps, 'height' | 'source' | 'width'>, Partial<Size> {
  onPress?: () => void;
  onSize?: (size: Size) => void;
  source: ImageSourcePropType;
}

/**
 * Takes the smaller factor so that neither side overflows: 400 by 200 in a box of 100 by 100 gives
 * 0.25 and 0.5, hence 100 by 50. A side left out sets no limit, and without a box the natural size
 * stays.
 */
function fit(natural: Size, box: Partial<Size>): Size {
  const factors = [box.width && box.width / natural.width, box.height && box.height / natural.height].filter(
    (factor) => typeof factor === 'number',
  );
  const factor = factors.length > 0 ? Math.min(...factors) : 1;
  return { height: natural.height * factor, width: natural.width * factor };
}

function useNaturalSize(source: ImageSourcePropType): Partial<Size> {
  const uri = getStringProp(source, 'uri');
  const [remote, setRemote] = useState<Size & { uri: string }>();

  useEffect(() => {
    if (uri) Image.getSize(uri, (width, height) => setRemote({ height, uri, width }), consoleLog.error);
  }, [uri]);

  // The size is stored with its uri, so that after a change of source the old picture's
  // measurements are not applied to the new one.
  if (uri) return remote?.uri === uri ? remote : {};
  return typeof source === 'number' ? (Image.resolveAssetSource(source) ?? {}) : {};
}

/** A picture that fills as much of a box as its aspect ratio allows. */
export function ScalableImage({
  height: boxHeight,
  onPress,
  onSize,
  style,
  width: boxWidth,
  ...props
}: ScalableImageProps) {
  const natural = useNaturalSize(props.source);
  const { height, width }: Partial<Size> =
    natural.width && natural.height
      ? fit({ height: natural.height, width: natural.width }, { height: boxHeight, width: boxWidth })
      : {};

  // Reads the latest `onSize` without making it a dependency, so a new callback alone causes no
  // second report.
  const report = useEffectEvent((size: Size) => onSize?.(size));
  useEffect(() => {
    if (height && width) report({ height, width });
  }, [height, width]);

  const image = <Image {...props} style={[style, height !== undefined && { height, width }]} />;
  return onPress ? <Touchable onPress={onPress}>{image}</Touchable> : image;
}
