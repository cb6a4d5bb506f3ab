import { DOCUMENTS_TAGS } from '../../contract';
import {
  BillingNotificationsEmptyAlert,
  GeneralNotificationsEmptyAlert,
  GrievanceAppealsEmptyAlert,
} from './EmptyAlerts';
import { LetterList } from './LetterList';
import { useBillingLetters, useCaseLetters, useClaimsLetters, useGeneralLetters } from './useLetters';

const { STATES } = DOCUMENTS_TAGS;

export function GeneralNotifications() {
  const { letters, noDocumentsFound } = useGeneralLetters();
  const empty = <GeneralNotificationsEmptyAlert noDocumentsFound={noDocumentsFound} />;
  return <LetterList empty={empty} letters={letters} tag={STATES.GENERAL_NOTIFICATIONS} />;
}

export function BillingNotifications() {
  const empty = <BillingNotificationsEmptyAlert />;
  return <LetterList empty={empty} letters={useBillingLetters()} tag={STATES.BILLING_NOTIFICATIONS} />;
}

export function ClaimsNotifications() {
  const empty = <GeneralNotificationsEmptyAlert noDocumentsFound />;
  return <LetterList empty={empty} letters={useClaimsLetters()} tag={STATES.CLAIMS_NOTIFICATIONS} />;
}

export function GrievanceAppeals() {
  const empty = <GrievanceAppealsEmptyAlert />;
  return <LetterList empty={empty} letters={useCaseLetters()} tag={STATES.GRIEVANCE_APPEAL_DOCUMENTS} />;
}
