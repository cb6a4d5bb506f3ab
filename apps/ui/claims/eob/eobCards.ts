import { ClaimType, Feature } from '@models/lib/claims';

export const EOB_CARD_TYPES = ['EOB_MEDICAL', 'EOB_DENTAL', 'EOB_VISION', 'EOB_PHARMACY', 'EOB_CHIROPRACTIC'] as const;
export type EobCardType = (typeof EOB_CARD_TYPES)[number];

/** A card shows while one of its flags is on. */
export const eobCardFeatures: Record<EobCardType, readonly Feature[]> = {
  EOB_CHIROPRACTIC: [Feature.EOB_CENTER],
  EOB_DENTAL: [Feature.EOB_CENTER],
  EOB_MEDICAL: [Feature.EOB_CENTER],
  EOB_PHARMACY: [Feature.EOB_CENTER, Feature.EOB_INTEGRATED_PHARMACY],
  EOB_VISION: [Feature.EOB_CENTER, Feature.EOB_VISION_DOWNLOAD],
};

export const eobCardClaimTypes: Record<EobCardType, ClaimType> = {
  EOB_CHIROPRACTIC: ClaimType.Chiropractic,
  EOB_DENTAL: ClaimType.Dental,
  EOB_MEDICAL: ClaimType.Medical,
  EOB_PHARMACY: ClaimType.Pharmacy,
  EOB_VISION: ClaimType.Vision,
};

/** The alternatives stand in for the plain texts, as the member's plan has it. */
export interface EobCardTexts {
  button: string;
  buttonAccessibilityLabel: string;
  buttonAccessibilityLabelViewClaims?: string;
  buttonLabelViewClaims?: string;
  buttonLabelViewPharmacyEobSummary?: string;
  contactLink?: string;
  description: string;
  descriptionClaims?: string;
  descriptionClaimsNoIdCard?: string;
  descriptionNoIdCard?: string;
  descriptionPharmacy?: string;
  icon: string;
  note?: string;
  sortOrder: number;
  title: string;
}

export interface EobLandingCard {
  details: EobCardTexts;
  eobType: EobCardType;
}

const sameButton = (label: string) => ({ button: label, buttonAccessibilityLabel: label });

function chooseTexts(eobType: EobCardType, texts: EobCardTexts, features: ReadonlySet<Feature>): EobCardTexts {
  const details = { ...texts };
  const hasIdCard = features.has(Feature.ID_CARD);
  if (eobType === 'EOB_VISION' && !features.has(Feature.EOB_VISION_DOWNLOAD)) {
    if (texts.buttonLabelViewClaims) Object.assign(details, sameButton(texts.buttonLabelViewClaims));
    details.buttonAccessibilityLabel = texts.buttonAccessibilityLabelViewClaims ?? details.buttonAccessibilityLabel;
    details.description =
      (hasIdCard ? texts.descriptionClaims : texts.descriptionClaimsNoIdCard) ?? details.description;
  }
  const { buttonLabelViewPharmacyEobSummary, descriptionNoIdCard, descriptionPharmacy } = texts;
  if (
    eobType === 'EOB_PHARMACY' &&
    features.has(Feature.EOB_INTEGRATED_PHARMACY) &&
    descriptionPharmacy &&
    buttonLabelViewPharmacyEobSummary
  ) {
    Object.assign(details, sameButton(buttonLabelViewPharmacyEobSummary), { description: descriptionPharmacy });
  }
  if (!hasIdCard && descriptionNoIdCard) details.description = descriptionNoIdCard;
  return details;
}

/** The kinds of EOBs that the member's plan has, in the order of their texts. */
export const getEobCards = (
  texts: Record<EobCardType, EobCardTexts>,
  features: ReadonlySet<Feature>,
): EobLandingCard[] =>
  EOB_CARD_TYPES.filter((eobType) => eobCardFeatures[eobType].some((feature) => features.has(feature)))
    .map((eobType) => ({ details: chooseTexts(eobType, texts[eobType], features), eobType }))
    .sort((a, b) => a.details.sortOrder - b.details.sortOrder);
