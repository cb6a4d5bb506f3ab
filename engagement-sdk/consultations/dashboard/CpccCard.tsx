/*
 * Turns the kind and status of a consultation into an illustrated card with one button. The status
 * picks an entry, the kind picks the group of texts, and the two together give the title,
 * description and button. What a press does is up to the parent, through onAction.
 */
import { IllustrationCard, IllustrationCardType } from '@components';

import type { EligibleQuestionnaire } from '../../clients/QuestionnaireApi';
import { useContent, useImages, useStyles } from '../../core/hooks';
import { IS_TABLET } from '../../styles';
import { AppointmentStatus, AppointmentType } from '../appointments';

/**
 * Keyed by plain strings, because the status comes from the back end. One that isn't listed gives
 * undefined, and the card is then left out.
 */
const entries: Partial<Record<string, 'deferred' | 'scheduled' | 'unscheduled'>> = {
  [AppointmentStatus.SCHEDULED]: 'scheduled',
  [AppointmentStatus.SCHEDULED_QUESTIONNAIRE_DEFERRED]: 'deferred',
  [AppointmentStatus.UNSCHEDULED]: 'unscheduled',
};

/** Begins with what the button shows, so that members can press it by voice. */
function spokenAs(texts: { getStarted: string; getStartedAccessibilityText?: string }): string {
  // Without a spoken text of its own, the button is read as it is shown.
  const { getStarted, getStartedAccessibilityText: spoken = getStarted } = texts;
  // "Start" with "Start your review" stays as it is. "Start" with "Book a call" becomes "Start.
  // Book a call".
  return spoken.startsWith(getStarted) ? spoken : `${getStarted}. ${spoken}`;
}

interface CpccCardProps extends Pick<EligibleQuestionnaire, 'appointmentType' | 'status'> {
  onAction: () => void;
}

/** Where a consultation stands, and what to do next. */
export function CpccCard({ appointmentType, onAction, status }: CpccCardProps) {
  const { cpccCardContent, cpccGitContent } = useContent().cpccContent;
  const { cpccCardView, cpccCardWithPill } = useImages().png;
  const styles = useStyles().cpccCardStyles;
  const isReview = appointmentType === String(AppointmentType.COMPREHENSIVE_MEDICAL_REVIEW);
  const entry = entries[status];
  if (!entry) return null;

  const texts = (isReview ? cpccCardContent : cpccGitContent)[entry];
  return (
    <IllustrationCard
      backgroundImage={IS_TABLET ? cpccCardWithPill : cpccCardView}
      buttonAccessibilityText={spokenAs(texts)}
      buttonText={texts.getStarted}
      content={texts.description}
      onPressButton={onAction}
      styleOverrides={styles}
      testId={`${texts.title} ${texts.description}`}
      title={texts.title}
      type={IllustrationCardType.LARGE_HORIZONTAL}
    />
  );
}
