/*
 * Describes the cards of the submission center as plain data, from which the screen draws them and
 * the hook decides what a press does. The submit and draft cards are recognised by their id, the
 * submitted card by its url, and the shortcuts by their submission type.
 */
import { AppUrl, Claims, Icon } from '@core/models';

import type { ClaimsContent } from '../../content';

const { ClaimsCenterCardType: CardType, SubmissionType: Type } = Claims;

/**
 * A press looks at the id first, then at the url and last at the submission type, so a card with a
 * url never gets as far as its type.
 */
export interface CenterCard {
  adobeTag: string;
  icon: Icon;
  id: string;
  submissionType?: Claims.SubmissionType;
  /**
   * The type ties this to the content, so a card without texts does not compile.
   */
  texts: keyof ClaimsContent['onlineMemberSubmittedClaimsCenter']['cards'];
  url?: AppUrl;
}

export const submitCard: CenterCard = {
  adobeTag: 'submit a claim',
  icon: Icon.PLUS,
  id: CardType.SUBMIT_CLAIM,
  texts: 'submit',
};
export const draftCard: CenterCard = {
  adobeTag: 'view drafts',
  icon: Icon.EDIT,
  id: CardType.VIEW_DRAFTS,
  texts: 'draft',
};
export const submittedCard: CenterCard = {
  adobeTag: 'submitted claims',
  icon: Icon.DOCUMENTS,
  id: 'SUBMITTED',
  texts: 'submitted',
  url: AppUrl.SUBMITTED_CLAIMS,
};

/** Each is offered when the member's questionnaire knows its kind of claim. */
export const shortcutCards: CenterCard[] = [
  { adobeTag: 'medical', icon: Icon.STETHOSCOPE, id: 'MEDICAL', submissionType: Type.MEDICAL_CLAIMS, texts: 'medical' },
  { adobeTag: 'pharmacy', icon: Icon.PILL, id: 'PHARMACY', submissionType: Type.KESTROVA_RX, texts: 'pharmacy' },
  {
    adobeTag: 'supplemental',
    icon: Icon.SUPPLEMENTAL_HEALTH,
    id: 'SUPPLEMENTAL',
    submissionType: Type.SUPPLEMENTAL_CLAIMS_ACCIDENT,
    texts: 'supplemental',
  },
];
