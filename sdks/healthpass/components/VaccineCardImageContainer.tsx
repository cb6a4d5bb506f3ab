/*
 * Renders the two faces of a vaccination card in a row, each as a photo, an invitation to add one,
 * an error tile or an empty space. The images come in as props, while texts, styles and the
 * refresh flag come from the context. A press on a photo or an invitation goes to the caller with
 * its face. A press on an error tile instead asks the shared state for a refresh, and needsRefresh
 * then makes the tile spin.
 */
import { Image, View } from 'react-native';

import { HealthPass } from '@core/models';
import { Text, Touchable } from '@ui';

import { useHealthPassContext } from '../HealthPassContext';
import { type CardImages, sideOf } from '../services/types';
import { HEALTH_PASS_TAGS } from '../tags';
import { AddPhotoIllustration } from './AddPhotoIllustration';
import { VaccineCardErrorThumbnail } from './VaccineCardErrorThumbnail';

interface ImageContainerProps {
  /**
   * The two label props replace the default label of a photo or an invitation; an error tile uses
   * its own reload label.
   */
  accessibilityLabelBack?: string;
  accessibilityLabelFront?: string;
  /** A face without a photo gets a tile that invites one. */
  cameraGuides?: boolean;
  /**
   * Each side holds an image address, an Error when its photo failed to load, or nothing.
   */
  cardImages: CardImages;
  /** Without it the tiles only show. */
  onImagePress?: (face: HealthPass.CardFace) => void;
  /** The face shown in the enlarged view. */
  selectedImage?: HealthPass.CardFace;
}

const { BACK, FRONT } = HealthPass.CardFace;

function CameraGuideOverlay({ testID }: { testID: string }) {
  return (
    <View testID={testID}>
      <AddPhotoIllustration width={120} />
    </View>
  );
}

/** The front and back photos, side by side. */
export function VaccineCardImageContainer({
  accessibilityLabelBack,
  accessibilityLabelFront,
  cameraGuides,
  cardImages,
  onImagePress,
  selectedImage,
}: ImageContainerProps) {
  const {
    content,
    metrics,
    setState,
    state,
    styles: { vaccineCardImage: styles },
  } = useHealthPassContext();

  // The flag covers the whole pass, not one face, so if both photos failed, both error tiles spin
  // after a single press.
  const reload = () => {
    metrics.trackAction(HEALTH_PASS_TAGS.ACTIONS.LANDING_REFRESH_PHOTO_BUTTON);
    setState({ needsRefresh: true });
  };

  // Picks what a face shows. FRONT, for example, gives the side front, which selects the image,
  // the labels and test ids such as healthPass.front.error. The Error check comes before the photo
  // branch because an Error is truthy and would otherwise be used as an image address.
  function renderFace(face: HealthPass.CardFace, accessibilityLabel?: string) {
    const side = sideOf(face);
    const [image, labels, testID] = [cardImages[side], content.vaccineCardImage[side], `healthPass.${side}`];
    // The empty view keeps its half of the row, so a lone photo doesn't stretch to full width.
    if (!image && !cameraGuides) return <View style={styles.face} />;
    return (
      <View style={styles.face}>
        {image instanceof Error ? (
          <VaccineCardErrorThumbnail
            accessibilityLabel={labels.reload}
            isLoading={state.needsRefresh}
            onPress={reload}
            testID={`${testID}.error`}
          />
        ) : (
          <Touchable
            aria-label={accessibilityLabel ?? (image ? labels.photo : labels.add)}
            disabled={!onImagePress}
            onPress={() => onImagePress?.(face)}
            style={[styles.tile, face === selectedImage && styles.selected]}
            testID={testID}
          >
            {image ? (
              <Image aria-hidden source={{ uri: image }} style={styles.photo} testID={`${testID}.photo`} />
            ) : (
              <CameraGuideOverlay testID={`${testID}.guide`} />
            )}
          </Touchable>
        )}
        <Text caption style={[styles.label, selectedImage && styles.enlargedLabel]}>
          {labels.label}
        </Text>
      </View>
    );
  }

  // The front comes first, which also sets the reading order for screen readers.
  return (
    <View style={styles.row}>
      {renderFace(FRONT, accessibilityLabelFront)}
      {renderFace(BACK, accessibilityLabelBack)}
    </View>
  );
}
