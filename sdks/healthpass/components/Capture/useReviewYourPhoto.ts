/*
 * Decides what happens to a photo under review. A back goes straight to upload, while a front is
 * first read for the heading of the card and, if that is not found, sent only after the member
 * confirms. The upload marks the pass for refresh in the shared state, and the flow then closes
 * the review.
 */
import { useState } from 'react';

import { useAnalyticsOnFocus, useIsMounted } from '@core/hooks';
import { HealthPass } from '@core/models';

import { useHealthPassContext } from '../../HealthPassContext';
import { sideOf } from '../../services/types';
import { HEALTH_PASS_TAGS } from '../../tags';
import { looksLikeVaccinationCard } from './photo';

export interface Review {
  cardFace: HealthPass.CardFace;
  imageUri: string;
  onImageUploadComplete: () => void;
  onRetakePhotoPress: () => void;
}

const { ACTIONS, STATES } = HEALTH_PASS_TAGS;
/**
 * Keyed by the same 'back' and 'front' that sideOf returns, so one lookup gives all the tags for
 * the face.
 */
const TAGS = {
  back: {
    add: ACTIONS.REVIEW_BACK_PHOTO_ADD_TO_HEALTH_PASS_BUTTON,
    retake: ACTIONS.REVIEW_BACK_PHOTO_RETAKE_BUTTON,
    view: STATES.BACK_OF_CARD_PHOTO_REVIEW,
  },
  front: {
    add: ACTIONS.REVIEW_FRONT_PHOTO_ADD_TO_HEALTH_PASS_BUTTON,
    retake: ACTIONS.REVIEW_FRONT_PHOTO_RETAKE_BUTTON,
    view: STATES.FRONT_OF_CARD_PHOTO_REVIEW,
  },
};

export function useReviewYourPhoto({ cardFace, imageUri, onImageUploadComplete, onRetakePhotoPress }: Review) {
  const { healthPassService, logger, metrics, setState, state } = useHealthPassContext();
  // Also drives the view: 'notRecognized' opens the popup and 'uploadFailed' shows the alert.
  // Dismissing either returns to 'ready'.
  const [status, setStatus] = useState<'notRecognized' | 'processing' | 'ready' | 'uploadFailed'>('ready');
  const tags = TAGS[sideOf(cardFace)];
  useAnalyticsOnFocus({ tag: tags.view });

  // A ref rather than a plain value, since the functions below go on after an await and must read
  // whether the review is open at that moment.
  const isOpen = useIsMounted();

  async function upload() {
    setStatus('processing');
    try {
      await healthPassService.uploadHealthPassImageAndSelfReport({
        cardFace,
        cardType: HealthPass.CardType.COVID_19,
        imageUri,
        mcid: state.selectedMember.userId,
      });
      // Comes before the check for an open review, because the new photo is on the back end either
      // way and the pass shown is out of date.
      setState({ needsRefresh: true });
      // A member who closed this review may be taking the next photo by now.
      if (isOpen.current) onImageUploadComplete();
    } catch (error) {
      logger.error('Failed to upload the health pass photo', { error, remote: true });
      metrics.trackState(STATES.UNABLE_TO_UPLOAD_ALERT);
      // The photo is kept, so the member can add it again without a retake.
      setStatus('uploadFailed');
    }
  }

  async function onAddPress() {
    metrics.trackAction(tags.add);
    if (cardFace === HealthPass.CardFace.BACK) return upload();

    setStatus('processing');
    // A failure to read the text counts as no match, which leads to the popup and not to an error.
    // The match is loose: against the 32 characters of the heading, an equally long line with 12
    // wrong letters scores 0.625 and passes the limit of 0.6, while 13 score about 0.59 and do
    // not.
    const isCard = await looksLikeVaccinationCard(imageUri).catch(() => false);
    metrics.trackAction(ACTIONS.REVIEW_FRONT_PHOTO_RECOGNIZED_TEXT);
    // A member who has closed the review meanwhile no longer wants the photo sent.
    if (!isOpen.current) return undefined;
    if (isCard) return upload();
    metrics.trackState(STATES.PHOTO_VERIFICATION_FAILED_MODAL);
    return setStatus('notRecognized');
  }

  return {
    onAddPress: () => void onAddPress(),
    onDismiss: () => setStatus('ready'),
    // Tracked before the flow returns to the camera, which drops this photo.
    onRetakePress: () => {
      metrics.trackAction(tags.retake);
      onRetakePhotoPress();
    },
    // Some phones cannot read text, and some cards are worded differently.
    onUseAnywayPress: () => void upload(),
    status,
  };
}
