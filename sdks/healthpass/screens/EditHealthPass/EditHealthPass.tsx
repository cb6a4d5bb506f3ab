/*
 * Draws the edit screen from what useEditHealthPass returns: a switch for the vaccine details, the
 * card photos and an error alert. Presses go back to the hook's handlers, and the new values come
 * down on the next render. Pressing a photo reaches the capture flow through a ref, so that flow
 * has to be mounted beside the scroll view for a press to do anything.
 */
import { View } from 'react-native';

import { LoadingIndicator, PageAlert, ScrollView, Text, ToggleSwitch } from '@ui';

import { CapturePhotoFlow } from '../../components/Capture/CapturePhotoFlow';
import { VaccineCardImageContainer } from '../../components/VaccineCardImageContainer';
import { useHealthPassContext } from '../../HealthPassContext';
import { useEditHealthPass } from './useEditHealthPass';

/**
 * The switch shows hidden as on, the reverse of isHealthPassVisible. Say the details are visible
 * and the switch is off. Turning it on starts the request, and while isToggling holds the value is
 * isHealthPassVisible itself, true, so it stays on. Success makes visibility false and its
 * negation keeps the switch on; failure leaves visibility true and the switch falls back to off.
 */
export function EditHealthPass() {
  const { editHealthPass: styles, healthPassLanding: page } = useHealthPassContext().styles;
  const {
    capturePhotoFlowEnabled,
    capturePhotoFlowRef,
    cardImages,
    content,
    hasError,
    hasVaccineData,
    isHealthPassVisible,
    isLoading,
    isToggleDetailsError,
    isToggling,
    keepsPhotos,
    onErrorClosePress,
    onHealthPassImageToggle,
    onImagePress,
  } = useEditHealthPass();

  // The capture flow and onImagePress depend on the same flag, so tiles are pressable only when
  // the flow is there to answer. A member whose photos are kept still sees the tiles when capture
  // is off, but without the update hint. A toggle error takes the alert's texts ahead of a load
  // error. The loading layer lies over the content, so the page stays in place during a refresh.
  return (
    <View style={page.screen}>
      {capturePhotoFlowEnabled && <CapturePhotoFlow ref={capturePhotoFlowRef} />}
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={page.content}
        pinned={
          hasError && (
            <PageAlert
              body={isToggleDetailsError ? content.errorAlertBody : content.fetchDetailsErrorBody}
              onDismiss={onErrorClosePress}
              title={isToggleDetailsError ? content.errorAlertTitle : content.fetchDetailsErrorTitle}
              type="error"
            />
          )
        }
      >
        {hasVaccineData && (
          <View style={styles.toggleRow}>
            <Text style={styles.toggleLabel}>{content.hideHealthPass}</Text>
            {isToggling && <LoadingIndicator size="small" />}
            <ToggleSwitch
              accessibilityLabel={content.toggleVisibilityAccessibilityLabel}
              onValueChange={onHealthPassImageToggle}
              // Shows what it is being switched to.
              value={isToggling ? isHealthPassVisible : !isHealthPassVisible}
            />
          </View>
        )}
        <Text bodySmall style={page.muted}>
          {content.healthPassInfo}
        </Text>
        {keepsPhotos && (
          <>
            <Text h5 role="heading">
              {content.updatePhotos}
            </Text>
            {capturePhotoFlowEnabled && (
              <Text bodySmall style={page.muted}>
                {content.updatePhotosInfo}
              </Text>
            )}
            <VaccineCardImageContainer
              accessibilityLabelBack={content.updateBackPhotoAccessibilityLabel}
              accessibilityLabelFront={content.updateFrontPhotoAccessibilityLabel}
              cameraGuides
              cardImages={cardImages}
              onImagePress={capturePhotoFlowEnabled ? onImagePress : undefined}
            />
          </>
        )}
      </ScrollView>
      {isLoading && (
        <View style={styles.loading}>
          <LoadingIndicator size="large" />
        </View>
      )}
    </View>
  );
}
