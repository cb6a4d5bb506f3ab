/*
 * Draws a brand's own picture for an asset, or the fallback if the brand has none. With neither,
 * nothing is drawn.
 */
import type { ReactNode } from 'react';
import { Image, type ImageStyle, StyleSheet } from 'react-native';

import { useCommunityResourcesContextOnly } from '../CommunityResourcesContext';
import type { CommunityResourcesImageAsset } from '../contract';

interface BrandImageProps {
  asset: CommunityResourcesImageAsset;
  /** Drawn for a brand that has no such picture. */
  fallback?: ReactNode;
  /** Without one the picture is its parent's background. */
  style?: ImageStyle;
}

const styles = StyleSheet.create({ background: { height: '100%', position: 'absolute', width: '100%' } });

export function BrandImage({ asset, fallback, style }: BrandImageProps) {
  const source = useCommunityResourcesContextOnly().imageOverrides(asset);
  if (!source) return fallback;
  // A picture with a style is shown whole within its box; a background fills its parent and may be
  // cropped. Both are decoration and hidden from screen readers.
  return (
    <Image
      alt=""
      aria-hidden
      resizeMode={style ? 'contain' : 'cover'}
      source={source}
      style={style ?? styles.background}
    />
  );
}
