/*
 * Shows the picture at the head of an activity and lays a pressable ribbon icon over it, handing
 * each press to the caller.
 */
import { Image, View } from 'react-native';

import { useImages, useStyles } from '../../core/hooks';
import { RibbonIcon } from '../../healthNews/details/RibbonIcon';
import { FallbackPicture } from './FallbackPicture';

interface ImageIconHeaderProps {
  image?: string;
  onPressIcon: () => void;
}

/** The picture of an activity, with a ribbon that tells what it earns. */
export function ImageIconHeader({ image, onPressIcon }: ImageIconHeaderProps) {
  // Drawn at once when there is no image address, an empty one included. An address that fails to
  // load is dealt with in FallbackPicture, which swaps in this same picture.
  const { missingImagebackground } = useImages().png;
  const styles = useStyles().actionPlans.multiDay;
  return (
    <View style={styles.headerPictureContainer}>
      {image ? (
        <FallbackPicture style={styles.headerPicture} uri={image} />
      ) : (
        <Image aria-hidden source={missingImagebackground} style={[styles.headerPicture, { width: '100%' }]} />
      )}
      <View style={styles.headerIcon}>
        <RibbonIcon onPress={onPressIcon} />
      </View>
    </View>
  );
}
