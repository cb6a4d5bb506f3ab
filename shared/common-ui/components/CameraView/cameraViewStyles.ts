/*
 * Holds the camera screen's measures and sheet, and the sheet for reviewing a photo. The exported
 * fractions set the flex weights and side widths of the overlay, and `CAMERA_FRAME` offers the
 * same numbers for cropping, so the window on screen and the cropped area stay in step. Sizes in
 * points are multiplied by the theme's `scale`; the fractions are not.
 */
import { Dimensions, StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

import { centered, MIN_TOUCH_TARGET } from '../../theming/metrics';

/** The window that frames a card, as fractions of the screen. A feature crops the photo by the same fractions. */
export const CAMERA_TOP_MARGIN = 0.3;
/**
 * Flex weight of the middle band. The three weights add up to 0.3 + 0.35 + 0.35 = 1, so each one
 * is also that band's share of the overlay's height.
 */
export const CAMERA_PREVIEW_HEIGHT = 0.35;
/**
 * What remains below the window. When one of the three weights changes, another must make up for
 * it, or the weights no longer equal the fractions used for cropping.
 */
export const CAMERA_BOTTOM_MARGIN = 0.35;
/**
 * Taken off both sides as a width of 10%, which leaves the window 1 - 2 × 0.1 = 0.8 of the width.
 */
export const CAMERA_PREVIEW_MARGIN = 0.1;
/** The margins around the guide, by which a photo is cropped. */
export const CAMERA_FRAME = {
  bottom: CAMERA_BOTTOM_MARGIN,
  left: CAMERA_PREVIEW_MARGIN,
  right: CAMERA_PREVIEW_MARGIN,
  top: CAMERA_TOP_MARGIN,
};

/**
 * `cameraGuide` has just a top and a right border, so unturned it is the top-right bracket.
 * Turning it by -90° gives the top-left one, 180° the bottom-left and 90° the bottom-right; being
 * square, it keeps its place when turned. The close button's `zIndex` of 2 lifts it over the
 * overlay, which fills the screen at 1 and would otherwise cover it.
 */
export function cameraViewStyles({ colorScheme: { black, white }, scale }: Theme) {
  // Shared by the bands above and below the window. The black is solid here; the overlay's opacity
  // of 0.88 is what lets the camera shimmer through.
  const band = {
    alignItems: 'center',
    backgroundColor: black,
    justifyContent: 'space-evenly',
    paddingHorizontal: 30 * scale,
  } as const;
  // `line` is also the width of the capture ring. With the disc of 50 and its margin of 3, the
  // ring measures 50 + 2 × 3 + 2 × 5 = 66 across, times `scale`.
  const [line, radius] = [5 * scale, 5 * scale];
  return StyleSheet.create({
    camera: { ...StyleSheet.absoluteFill },
    cameraGuide: {
      borderColor: white,
      borderRightWidth: line,
      borderTopRightRadius: radius,
      borderTopWidth: line,
      height: 65 * scale,
      position: 'absolute',
      width: 65 * scale,
    },
    captureButton: {
      backgroundColor: white,
      borderRadius: 50 * scale,
      height: 50 * scale,
      margin: 3 * scale,
      width: 50 * scale,
    },
    captureButtonBorder: { borderColor: white, borderRadius: 50 * scale, borderWidth: line },
    closeIcon: { color: white, height: 29 * scale, width: 29 * scale },
    closeIconWrapper: {
      ...centered,
      height: MIN_TOUCH_TARGET,
      position: 'absolute',
      right: 12 * scale,
      width: MIN_TOUCH_TARGET,
      zIndex: 2,
    },
    container: { backgroundColor: black, flex: 1 },
    guideContainerI: { right: -1, top: -1 },
    guideContainerII: { left: -1, top: -1, transform: [{ rotate: '-90deg' }] },
    guideContainerIII: { bottom: -1, left: -1, transform: [{ rotate: '180deg' }] },
    guideContainerIV: { bottom: -1, right: -1, transform: [{ rotate: '90deg' }] },
    guideTitle: { color: white, textAlign: 'center' },
    helperText: { color: white, textAlign: 'center' },
    maskBottom: { ...band, flex: CAMERA_BOTTOM_MARGIN },
    maskCenter: { flex: CAMERA_PREVIEW_HEIGHT, flexDirection: 'row', zIndex: 1 },
    maskSpacer: { backgroundColor: black, width: `${CAMERA_PREVIEW_MARGIN * 100}%` },
    maskTop: { ...band, flex: CAMERA_TOP_MARGIN },
    maskWindow: { flex: 1, zIndex: 1 },
    overlayContainer: { ...StyleSheet.absoluteFill, opacity: 0.88, zIndex: 1 },
  });
}

/** The sheet of the screen on which a member reviews a photo before sending it. */
export const reviewPhotoStyles = ({ colorScheme, layout, scale }: Theme) => ({
  retakePhotoButton: { container: { marginHorizontal: 28 * scale } },
  uploadImageButton: { container: { marginBottom: 30 * scale, marginHorizontal: 48 * scale, marginTop: 15 * scale } },
  ...StyleSheet.create({
    cameraIcon: { height: 29 * scale, width: 29 * scale },
    closeIcon: { color: colorScheme.primary, height: 29 * scale, width: 29 * scale },
    container: { flex: 1 },
    headerContainer: { alignItems: 'flex-end', flexDirection: 'row', marginVertical: 30 * scale },
    helperText: { marginBottom: 35 * scale, textAlign: 'center' },
    image: {
      borderRadius: 8 * scale,
      height: 0.3 * Dimensions.get('window').height * scale,
      marginBottom: 20 * scale,
      objectFit: 'contain',
      width: '100%',
    },
    imageContainer: { flex: 1 },
    loadingIndicator: { height: 75 * scale, marginTop: 150 * scale, width: 75 * scale },
    processingText: { marginTop: 100 * scale, textAlign: 'center' },
    title: { flex: 1, marginBottom: 0, textAlign: 'center' },
    wrapperContainer: { backgroundColor: colorScheme.white, flexGrow: 1, paddingHorizontal: layout.paddingHorizontal },
  }),
});
