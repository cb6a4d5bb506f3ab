/*
 * Draws the card scan as a link and three layers, of which the stage from useIdCardScan opens at
 * most one at a time. The link leads to an explanation, that to the camera, and a captured photo
 * to the review, where it is used or taken again. A successful read goes to onCardRead and closes
 * the flow, while a failed one keeps the review open with an error.
 */
import { Image } from 'react-native';

import { Icon } from '@core/models';
import { CameraView, Drawer, FullScreenModal, InlineAlert, Link, Text } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';
import { ScanIdCardInformationDrawer } from './drawers';
import { FlowStage, useIdCardScan, type IdCardScanProps } from './useIdCardScan';

/** Fills the form from a photo of the member's card: explanation, camera, review. */
export function IdCardScan(props: IdCardScanProps) {
  const { content, getIconNode, styles, theme } = useAuthContextOnly();
  // Every way out uses close and not setStage, because close also invalidates a crop or an upload
  // still under way.
  const { close, image, onImageCapture, onUsePhotoPress, setStage, stage, upload } = useIdCardScan(props);
  const labels = content.validateMemberInfo.scan;
  // Used for the first photo and for a retake. An earlier upload error is cleared by the next
  // capture, not here.
  const openCamera = () => setStage(FlowStage.CAMERA);
  const isUploading = upload === 'running';

  // The camera is mounted only during its own stage, while the drawers stay mounted and switch
  // their visibility. Retake is disabled during an upload because opening the camera does not
  // invalidate that upload: the old photo's result would still fill the form and close the camera.
  return (
    <>
      <Link
        icon={getIconNode(Icon.CAMERA)}
        label={labels.link}
        onPress={() => setStage(FlowStage.INFORMATION)}
        styles={{ container: styles.validateMemberInfo.scanLink }}
        testID="auth.scanIdCard.link"
      />
      <ScanIdCardInformationDrawer
        onScanLinkClose={close}
        onYesScanPress={openCamera}
        visible={stage === FlowStage.INFORMATION}
      />
      {stage === FlowStage.CAMERA && (
        <FullScreenModal
          backgroundColor={theme.colorScheme.black}
          edgeToEdge
          label={labels.cameraTitle}
          onRequestClose={close}
        >
          <CameraView
            helperText={labels.cameraHelp}
            onClosePress={close}
            onImageCapture={onImageCapture}
            title={labels.cameraTitle}
          />
        </FullScreenModal>
      )}
      <Drawer
        buttons={[
          {
            loading: isUploading,
            onPress: onUsePhotoPress,
            testID: 'auth.scanIdCard.usePhoto',
            title: labels.usePhoto,
          },
          { disabled: isUploading, inverted: true, onPress: openCamera, title: labels.retake },
        ]}
        onRequestClose={close}
        title={labels.reviewTitle}
        visible={stage === FlowStage.REVIEW}
      >
        {upload === 'failed' ? (
          <InlineAlert type="error">{labels.uploadError}</InlineAlert>
        ) : (
          <Text body>{labels.reviewHelp}</Text>
        )}
        <Image
          accessible
          aria-label={labels.photo}
          resizeMode="contain"
          source={{ uri: image }}
          style={styles.validateMemberInfo.photo}
        />
      </Drawer>
    </>
  );
}
