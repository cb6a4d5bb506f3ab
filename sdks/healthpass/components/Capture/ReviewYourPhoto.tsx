/*
 * Shows the cropped photo and lets the member add it, retake it or close. The component keeps no
 * state of its own; the status from useReviewYourPhoto chooses between buttons, progress, error
 * alert and popup.
 */
import { Image, View } from 'react-native';

import { Icon } from '@core/models';
import { Button, LoadingIndicator, PageAlert, Popup, renderIcon, ScrollView, Text, Touchable } from '@ui';

import { useHealthPassContext } from '../../HealthPassContext';
import { sideOf } from '../../services/types';
import { type Review, useReviewYourPhoto } from './useReviewYourPhoto';

/**
 * onClosePress is kept out of the object given to the hook, because closing belongs to the flow
 * and needs no step here.
 */
export function ReviewYourPhoto({ onClosePress, ...review }: Review & { onClosePress: () => void }) {
  const {
    content: { reviewYourPhoto: content, vaccineCardImage },
    getIcon,
    styles: { reviewYourPhoto: styles },
  } = useHealthPassContext();
  // While status is 'processing' the add and retake buttons are gone, so a second upload cannot be
  // started from them, but the close button stays. With 'uploadFailed' the buttons are back below
  // the alert, and pressing add tries again.
  const { onAddPress, onDismiss, onRetakePress, onUseAnywayPress, status } = useReviewYourPhoto(review);

  // In the popup "use anyway" has the cancel style but does send the photo. Leaving the popup by a
  // system request only returns to the buttons, with nothing sent.
  return (
    <>
      <View style={styles.header}>
        <Text h3 role="heading" style={styles.title}>
          {content.title}
        </Text>
        <Touchable aria-label={content.close} onPress={onClosePress} style={styles.close}>
          {renderIcon(getIcon(Icon.DELETE), styles.closeIcon)}
        </Touchable>
      </View>
      <ScrollView
        contentContainerStyle={styles.content}
        pinned={
          status === 'uploadFailed' && (
            <PageAlert
              body={content.uploadErrorBody}
              onDismiss={onDismiss}
              title={content.uploadErrorTitle}
              type="error"
            />
          )
        }
      >
        <Image
          accessible
          aria-label={vaccineCardImage[sideOf(review.cardFace)].photo}
          resizeMode="contain"
          source={{ uri: review.imageUri }}
          style={styles.photo}
        />
        {status === 'processing' ? (
          <View style={styles.processing}>
            <LoadingIndicator />
            <Text aria-live="polite" role="status">
              {content.processing}
            </Text>
          </View>
        ) : (
          <>
            <Text style={styles.hint}>{content.hint}</Text>
            <View>
              <Button onPress={onAddPress} testID="healthPass.review.add" title={content.addToHealthPass} />
              <Button inverted onPress={onRetakePress} testID="healthPass.review.retake" title={content.retakePhoto} />
            </View>
          </>
        )}
      </ScrollView>
      <Popup
        buttons={[
          { onPress: onUseAnywayPress, style: 'cancel', text: content.useAnyway },
          { onPress: onRetakePress, text: content.retakePhoto },
        ]}
        message={content.verificationFailedBody}
        onRequestClose={onDismiss}
        title={content.verificationFailedTitle}
        visible={status === 'notRecognized'}
      />
    </>
  );
}
