/*
 * Runs the card scan as a small state machine: stage says which layer is open, image holds the
 * cropped photo, and upload tells how the reading goes. A capture is cropped and shown for review;
 * using it uploads the photo and hands the result to onCardRead. Both asynchronous steps note the
 * scan counter before they wait and give up if close has raised it since.
 */
import { useRef, useState } from 'react';

import { cropCameraImage } from '@core/files';
import { CAMERA_FRAME } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';
import { REGISTRATION_TAGS } from '../../tags';

export enum FlowStage {
  CLOSED = 'CLOSED',
  INFORMATION = 'INFORMATION',
  CAMERA = 'CAMERA',
  REVIEW = 'REVIEW',
}

/**
 * A card may be read in part: one field with text is enough to count as a success.
 */
export interface ScannedCard {
  firstName?: string;
  hcid?: string;
  lastName?: string;
}

export interface IdCardScanProps {
  onCardRead: (card: ScannedCard) => void;
  uploadCardImage: (uri: string) => Promise<ScannedCard>;
}

export function useIdCardScan({ onCardRead, uploadCardImage }: IdCardScanProps) {
  const { logger, metrics } = useAuthContextOnly();
  const [stage, setStage] = useState(FlowStage.CLOSED);
  const [image, setImage] = useState('');
  const [upload, setUpload] = useState<'idle' | 'running' | 'failed'>('idle');
  // A ref and not state, because a waiting function must see the latest number. If cropping starts
  // at 0 and the member closes the flow, the counter is 1 when the photo is ready, and the review
  // does not open.
  const scan = useRef(0);

  /** What was still being cropped or read no longer counts: the member may be typing by now. */
  function close() {
    scan.current += 1;
    setStage(FlowStage.CLOSED);
  }

  async function onImageCapture(photo: { height: number; uri: string; width: number }) {
    const started = scan.current;
    // Clears the error of an earlier photo, and also a "running" left behind when the flow was
    // closed during an upload.
    setUpload('idle');
    const cropped = await cropCameraImage(CAMERA_FRAME, photo);
    if (scan.current !== started) return;
    setImage(cropped);
    setStage(FlowStage.REVIEW);
    metrics.trackAction(REGISTRATION_TAGS.ACTIONS.REGISTRATION_SCAN_ID_CARD_CAPTURE_IMAGE_BUTTON);
    metrics.trackState(REGISTRATION_TAGS.STATES.REGISTRATION_SCAN_MEMBER_REVIEW_ID_CARD_PHOTO);
  }

  async function readCard() {
    const started = scan.current;
    setUpload('running');
    try {
      const card = await uploadCardImage(image);
      if (scan.current !== started) return;
      // Lands in the catch below, so a card without any readable field is logged and shown like a
      // failed upload.
      if (!card.hcid && !card.firstName && !card.lastName) throw new Error('Nothing on the card could be read');
      onCardRead(card);
      setUpload('idle');
      close();
    } catch (error) {
      logger.warn('Could not read the ID card', { error });
      // After a close the failure is still logged, but it must not mark a newer scan as failed.
      if (scan.current === started) setUpload('failed');
    }
  }

  return { close, image, onImageCapture, onUsePhotoPress: () => void readCard(), setStage, stage, upload };
}
