/*
 * Shows one face of the vaccination card enlarged over the full screen. The parent owns the
 * selected side: closing and switching faces are both reported through callbacks, and the new side
 * comes back as a prop.
 */
import { Image, View } from 'react-native';

import { type HealthPass, Icon } from '@core/models';
import { FullScreenModal, renderIcon, Touchable } from '@ui';

import { VaccineCardImageContainer } from '../../components/VaccineCardImageContainer';
import { useHealthPassContext } from '../../HealthPassContext';
import { type CardImages, sideOf } from '../../services/types';

interface ZoomableHealthPassProps {
  cardImages: CardImages;
  /**
   * Called by the close button and by the modal's own close request, so both ways out do the same.
   */
  onIconPress: () => void;
  onImagePress: (face: HealthPass.CardFace) => void;
  sideSelected: HealthPass.CardFace;
}

export function ZoomableHealthPass({ cardImages, onIconPress, onImagePress, sideSelected }: ZoomableHealthPassProps) {
  const {
    content,
    getIcon,
    styles: { zoomableHealthPass: styles },
    theme,
  } = useHealthPassContext();
  const side = sideOf(sideSelected);
  // The entry may also be a HealthPassImageError or absent. Only a string can serve as an image
  // source, so either of those renders nothing.
  const [uri, label] = [cardImages[side], content.vaccineCardImage[side].photo];
  // A reload can take the photo away while it is open.
  if (typeof uri !== 'string') return null;

  // The thumbnails for switching faces appear when both sides have an entry; with one there is
  // nothing to switch to.
  return (
    <FullScreenModal backgroundColor={theme.colorScheme.darkestGray} label={label} onRequestClose={onIconPress}>
      <Touchable
        aria-label={content.healthPassCard.closeEnlargedHealthPassAccessibilityLabel}
        onPress={onIconPress}
        style={styles.close}
        testID="healthPass.enlarged.close"
      >
        {renderIcon(getIcon(Icon.DELETE), styles.closeIcon)}
      </Touchable>
      <View style={styles.body}>
        <Image accessible aria-label={label} resizeMode="contain" source={{ uri }} style={styles.image} />
        {cardImages.front && cardImages.back ? (
          <VaccineCardImageContainer cardImages={cardImages} onImagePress={onImagePress} selectedImage={sideSelected} />
        ) : null}
      </View>
    </FullScreenModal>
  );
}
