import { useState } from 'react';
import { Image, type ImageStyle } from 'react-native';

import { useImages } from '../../core/hooks';

/** A picture, or a drawn one where it cannot be loaded. */
export function FallbackPicture({ style, uri }: { style: ImageStyle; uri: string }) {
  const { missingImagebackground } = useImages().png;
  const [failed, setFailed] = useState<string>();
  return (
    <Image
      aria-hidden
      onError={() => setFailed(uri)}
      resizeMode="cover"
      source={failed === uri ? missingImagebackground : { uri }}
      style={style}
    />
  );
}
