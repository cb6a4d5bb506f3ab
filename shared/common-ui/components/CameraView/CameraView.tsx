/*
 * Shows the live camera under a dark overlay with a clear window, plus a close button, a capture
 * button and two popups. `useCameraView` owns the permission answer, the camera ref and the
 * capture and error states; the component turns them into what is drawn. Capture results and
 * errors leave through the callbacks in `options`, which are passed to the hook as they came. The
 * popups cover a refused permission and a failed capture.
 */
import { View } from 'react-native';

import { Camera } from '@platform/camera';
import { useInsets } from '@platform/safeArea';

import { useThemeStyles } from '../../hooks/useThemeStyles';
import { CloseIcon } from '../../icons/drawings';
import { useContent, type ContentOverrides } from '../../theming/ComponentsContext';
import { spacing } from '../../theming/metrics';
import { Popup } from '../Popup/Popup';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';
import { cameraViewStyles } from './cameraViewStyles';
import { useCameraView, type CameraOptions } from './useCameraView';

interface CameraViewProps extends CameraOptions {
  content?: ContentOverrides<'cameraView'>;
  helperText?: string;
  /**
   * Runs for the close button, for cancelling or dismissing the permission popup, and after the
   * settings have been opened.
   */
  onClosePress: () => void;
  title: string;
}

/** The texts do not scroll, and must leave room for the card and the button. */
const MAX_SCALE = 1.5;
/**
 * Each name picks the style that places and turns one bracket; `cameraGuide` draws the shared
 * shape.
 */
const CORNERS = ['guideContainerI', 'guideContainerII', 'guideContainerIII', 'guideContainerIV'] as const;

/** A full-screen camera, darkened around a card-shaped window. */
export function CameraView({ content: overrides, helperText, onClosePress, title, ...options }: CameraViewProps) {
  const content = useContent('cameraView', overrides);
  const styles = useThemeStyles(cameraViewStyles);
  // The close button is positioned absolutely, so it must add the top inset itself to stay clear
  // of the status bar.
  const { top } = useInsets();
  const {
    cameraRef,
    hasPermissions,
    isCameraError,
    isCapturing,
    onCameraErrorOkayPress,
    onCapturePress,
    onPermissionDeniedPopupSettingsPress,
  } = useCameraView(options);

  // Permission is asked for once per visit, so a member who goes to the settings starts afresh.
  const openSettings = () => {
    onPermissionDeniedPopupSettingsPress();
    onClosePress();
  };

  // `hasPermissions` has three states. While it is `undefined` the question is still open, and
  // neither camera nor permission popup appears; `true` mounts the camera and `false` opens the
  // popup. The comparison with `=== false` matters, as a plain negation would show the popup
  // before the member has answered. In the overlay, the top and bottom bands and the two spacers
  // have a black background while `maskWindow` has none, which leaves the camera clear there.
  // `isCapturing` disables the capture button so that a second press can't start another photo.
  return (
    <View style={styles.container}>
      {hasPermissions && <Camera ref={cameraRef} style={styles.camera} testID="cameraView.camera" />}
      <Touchable
        aria-label={content.close}
        onPress={onClosePress}
        style={[styles.closeIconWrapper, { top: top + spacing.u10 }]}
        testID="cameraView.close"
      >
        <CloseIcon style={styles.closeIcon} />
      </Touchable>
      <View style={styles.overlayContainer}>
        <View style={styles.maskTop}>
          <Text h3 maxFontSizeMultiplier={MAX_SCALE} role="heading" styles={styles.guideTitle}>
            {title}
          </Text>
        </View>
        <View style={styles.maskCenter}>
          <View style={styles.maskSpacer} />
          <View style={styles.maskWindow}>
            {CORNERS.map((corner) => (
              <View key={corner} style={[styles.cameraGuide, styles[corner]]} />
            ))}
          </View>
          <View style={styles.maskSpacer} />
        </View>
        <View style={styles.maskBottom}>
          {helperText ? (
            <Text body maxFontSizeMultiplier={MAX_SCALE} styles={styles.helperText}>
              {helperText}
            </Text>
          ) : null}
          <Touchable
            aria-label={content.capture}
            disabled={isCapturing}
            onPress={() => void onCapturePress()}
            style={styles.captureButtonBorder}
            testID="cameraView.capture"
          >
            <View style={styles.captureButton} />
          </Touchable>
        </View>
      </View>
      <Popup
        buttons={[
          { onPress: onClosePress, style: 'cancel', text: content.cancel },
          { onPress: openSettings, text: content.settings },
        ]}
        message={content.permissionBody}
        onRequestClose={onClosePress}
        title={content.permissionTitle}
        visible={hasPermissions === false}
      />
      <Popup
        buttons={[{ onPress: onCameraErrorOkayPress, text: content.okay }]}
        message={content.errorBody}
        onRequestClose={onCameraErrorOkayPress}
        title={content.errorTitle}
        visible={isCameraError}
      />
    </View>
  );
}
