/*
 * Defines what the health pass services accept and return, as opposed to the wire shapes that the
 * adapters read. Photos and upload results are both keyed by side, and sideOf turns a card face
 * into that key.
 */
import type { DateTime } from 'luxon';

import { CustomError } from '@core/errors';
import { HealthPass } from '@core/models';
import type { ServiceContext } from '@core/service';

export type HealthPassServiceContext = Pick<ServiceContext, 'logger' | 'serviceProvider' | 'state'>;

/** Stands for a photo that could not be fetched. */
export class HealthPassImageError extends CustomError {
  constructor(readonly error: string) {
    super(error);
  }
}

export type Side = 'back' | 'front';

/**
 * Every face other than FRONT maps to back.
 */
export const sideOf = (face: HealthPass.CardFace): Side => (face === HealthPass.CardFace.FRONT ? 'front' : 'back');

/** A data URL, a failure, or no photo. */
export type CardImage = string | HealthPassImageError | undefined;
/**
 * A missing key reads the same as a side without a photo, so a failed fetch has to be stored as a
 * HealthPassImageError to be told apart.
 */
export type CardImages = Partial<Record<Side, CardImage>>;

export interface Dose {
  date: DateTime;
  manufacturer?: string;
  provider?: string;
}

export interface CovidPass {
  cardImages: CardImages;
  /**
   * Undefined when the answer has no claims or no dose list.
   */
  doses?: Dose[];
  /** False once the member has hidden the details. */
  verified?: boolean;
}

export interface ImageRequest {
  cardFace: HealthPass.CardFace;
  cardType: HealthPass.CardType;
  mcid: string;
}

export interface UploadRequest extends ImageRequest {
  imageUri: string;
}

export type UploadResult = Partial<Record<Side, { uploadMessage?: string; uploadStatus?: boolean }>>;

export interface SelfReportRequest {
  cardBack: boolean;
  cardFront: boolean;
  mcid: string;
}

export interface VisibilityRequest {
  mcid: string;
  visible: boolean;
}

export interface ViewableMember {
  dateOfBirth: DateTime;
  firstName: string;
  lastName: string;
  userId: string;
}
