import type { CareGuideReport } from '../../services/DigitalCareGuideService';

export enum DigitalCareGuideLevel {
  Welcome = 0,
  PrimaryCareProvider = 1,
  PreventiveCareAndMedicalBenefits = 2,
  SupplementalBenefitsAndEssentialExtras = 3,
  PrescriptionBenefitsAndHomeDelivery = 4,
  Summary = 5,
}

enum CareGuideId {
  WC001 = 'WC001',
  WC002 = 'WC002',
  WC003 = 'WC003',
  WC004 = 'WC004',
  WC005 = 'WC005',
  WC006 = 'WC006',
  WC007 = 'WC007',
}

/** The questions that each level answers, by level. */
const QUESTIONS = [
  [],
  [CareGuideId.WC001, CareGuideId.WC002],
  [CareGuideId.WC003],
  [CareGuideId.WC004],
  [CareGuideId.WC005, CareGuideId.WC006],
  [CareGuideId.WC007],
];

const LAST_BEFORE_SUMMARY: number = DigitalCareGuideLevel.PrescriptionBenefitsAndHomeDelivery;

/** What to tell the back end, if it has not heard it yet. The level on screen counts only when the guide is finished. */
export function getReport(
  level: number,
  lastSubmittedLevel: number,
  isFinished: boolean,
): { body: CareGuideReport; reviewedLevel: number } | undefined {
  const reviewedLevel = isFinished ? level : level - 1;
  const onlyFinishIsLeft = lastSubmittedLevel === LAST_BEFORE_SUMMARY;
  if (level === 0 || [level, reviewedLevel].includes(lastSubmittedLevel)) return undefined;
  if (onlyFinishIsLeft && !isFinished) return undefined;

  const questionnaire = QUESTIONS.slice(0, level + 1).flatMap((ids, questionLevel) =>
    ids.map((questionId) => ({ isReviewed: questionLevel <= reviewedLevel, questionId })),
  );
  return { body: { questionnaire }, reviewedLevel };
}
