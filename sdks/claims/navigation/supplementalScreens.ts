/*
 * Maps five screens of the claims stack to their components and header titles. Four share a title
 * read from the claims content, while the confirmation takes its title from the route parameters
 * and is marked as an end. `satisfies` checks the map against ClaimsScreens yet keeps its own
 * exact keys in the type.
 */
import type { ClaimsContextValue } from '../ClaimsContext';
import { AdditionalPatientInfo } from '../screens/AdditionalPatientInfo/AdditionalPatientInfo';
import { SupplementalHealthScreeningBenefitForm } from '../screens/HealthScreening/HealthScreening';
import { SupplementalClaim } from '../screens/SupplementalClaim/SupplementalClaim';
import { OnlineSupplementalBenefitClaimsSubmissionConfirmation } from '../screens/SupplementalConfirmation/SupplementalConfirmation';
import { TestKitReceipt } from '../screens/TestKitReceipt/TestKitReceipt';
import { Screen } from './routes';
import type { ClaimsScreens } from './types';

const title = ({ content }: ClaimsContextValue) => content.onlineClaimsSubmission.headerTitle;

export const supplementalScreens = {
  [Screen.ONLINE_CLAIM_ADDITIONAL_PATIENT_INFO]: { getComponent: () => AdditionalPatientInfo, title },
  [Screen.ONLINE_CLAIM_SUBMISSION_COVID_RECEIPT]: { getComponent: () => TestKitReceipt, title },
  [Screen.ONLINE_SUPPLEMENTAL_CLAIM_SUBMISSION]: { getComponent: () => SupplementalClaim, title },
  [Screen.SUPPLEMENTAL_HEALTH_SCREENING_BENEFIT_FORM]: {
    getComponent: () => SupplementalHealthScreeningBenefitForm,
    title,
  },
  [Screen.ONLINE_SUPPLEMENTAL_CLAIM_CONFIRMATION]: {
    getComponent: () => OnlineSupplementalBenefitClaimsSubmissionConfirmation,
    isEnd: true,
    // Whoever navigates here has to pass `title` in the parameters, because the claims content is
    // not consulted for this screen.
    title: (_context, { params }) => params.title,
  },
} satisfies ClaimsScreens;
