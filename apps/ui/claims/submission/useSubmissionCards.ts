/*
 * Turns the submission center's cards into props for the card components. Cards are filtered by
 * display type, then those without a known icon or without texts are dropped, and the rest get
 * analytics properties and a press handler. Pressing any of them opens the form type selection
 * with the card's kind of claim.
 */
import { type SubmissionCard, SubmissionType } from '@models/lib/claims';
import { useMemo } from 'react';

import { asEnumOrUndefined } from '@core/utils';

import { useClaimsNavigation } from '../navigation';
import { useSubmissionCenter } from './useSubmissionCenter';

/** By the card's code. A card with any other code is not for this app. */
const SUBMISSION_CARD_ICONS: Partial<Record<string, string>> = {
  [SubmissionType.Covid19Claims]: 'corona',
  [SubmissionType.DentalClaims]: 'dental',
  [SubmissionType.DurableMedicalEquipment]: 'wheelchair-accessibility',
  [SubmissionType.HealthScreening]: 'preventive-care',
  [SubmissionType.Lab]: 'test-tube',
  [SubmissionType.MedicalClaims]: 'medical',
  [SubmissionType.Rx]: 'prescriptions',
  [SubmissionType.SpecialtyRx]: 'pharmacy',
  [SubmissionType.SpendingAccount]: 'manage-spending-account',
  [SubmissionType.SupplementalClaims]: 'hand-heart-care-outlined',
  [SubmissionType.VisionClaims]: 'vision',
};

const toSubmissionType = asEnumOrUndefined(SubmissionType);

/**
 * Returns an empty array for a card that can't be shown, which `flatMap` removes from the result.
 * The kind of claim comes from the first identifier if it has a value, otherwise from the code: a
 * `Lab` card without identifiers starts a `Lab` claim.
 */
function toShownCard({ actionLabel, cardType: { code, display, text }, identifier = [], tag = [] }: SubmissionCard) {
  const icon = SUBMISSION_CARD_ICONS[code];
  if (!icon || !text || !display) return [];
  return {
    buttonLabel: actionLabel,
    cardCode: code,
    description: display,
    icon,
    submissionType: identifier[0]?.value ?? toSubmissionType(code) ?? SubmissionType.MedicalClaims,
    tags: tag,
    title: text,
  };
}

/** The cards from which a claim can be started: each kind of claim, or the other ways to get money back. */
export function useSubmissionCards(displayType: 'group' | 'single') {
  const { claimSubmissionCard } = useSubmissionCenter();
  const navigation = useClaimsNavigation();
  // Only the filtering and mapping are kept between renders. The objects and handlers returned
  // below are new each time.
  const cards = useMemo(
    () => claimSubmissionCard.filter((card) => card.displayType === displayType).flatMap(toShownCard),
    [claimSubmissionCard, displayType],
  );
  // Takes `submissionType` out of the props, since it is needed only by the handler. It can differ
  // from `cardCode`, which is what analytics gets.
  return cards.map(({ submissionType, ...card }) => ({
    ...card,
    analyticsProperties: { cardCode: card.cardCode, cardTitle: card.title },
    onPress: () => navigation.navigate('ClaimSubmissionFormTypeSelection', { submissionType }),
  }));
}
