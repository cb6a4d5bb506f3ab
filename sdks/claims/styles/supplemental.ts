/*
 * Collects the styles for supplemental claims, health screening, additional insurance and the test
 * kit receipt. As in the other groups, the theme goes to each factory and the results are keyed
 * for the merged object.
 */
import type { Theme } from '@core/host';

import { onlineSupplementalClaimStyles } from '../components/Supplemental/supplementalStyles';
import {
  additionalInsuranceCoverageStyles,
  additionalInsuranceFormStyles,
  additionalInsuranceTypeStyles,
} from '../screens/AdditionalPatientInfo/additionalPatientInfoStyles';
import { supplementalHealthScreeningBenefitFormStyles } from '../screens/HealthScreening/healthScreeningStyles';
import {
  dimissableFormStyles,
  facilityProviderInformationStyles,
  multipleChoiceDisplayDrawer,
  supplementalBenefitClaimGeneralQuestionsStyle,
  supplementalBenefitClaimStyle,
} from '../screens/SupplementalClaim/supplementalClaimStyles';
import { onlineClaimCovidClaimReceiptStyles } from '../screens/TestKitReceipt/testKitReceiptStyles';

/**
 * The key dismissableForm and its factory dimissableFormStyles are spelled differently, so a
 * search for one misses the other. In multipleChoiceDisplayDrawer the key and the factory share a
 * name; the call still reaches the imported function, because a property name creates no variable.
 */
export const supplementalStyles = (theme: Theme) => ({
  additionalInsuranceCoverage: additionalInsuranceCoverageStyles(theme),
  additionalInsuranceForm: additionalInsuranceFormStyles(theme),
  additionalInsuranceType: additionalInsuranceTypeStyles(theme),
  dismissableForm: dimissableFormStyles(theme),
  facilityProviderInformation: facilityProviderInformationStyles(theme),
  multipleChoiceDisplayDrawer: multipleChoiceDisplayDrawer(theme),
  onlineClaimCovidClaimReceipt: onlineClaimCovidClaimReceiptStyles(theme),
  onlineSupplementalClaim: onlineSupplementalClaimStyles(theme),
  supplementalBenefitClaim: supplementalBenefitClaimStyle(theme),
  supplementalBenefitClaimGeneralQuestions: supplementalBenefitClaimGeneralQuestionsStyle(theme),
  supplementalHealthScreeningBenefitForm: supplementalHealthScreeningBenefitFormStyles(theme),
});
