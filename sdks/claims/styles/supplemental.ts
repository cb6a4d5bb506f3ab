import type { Theme } from '@core/host';

import { onlineSupplementalClaimStyles } from '../components/supplemental/styles';
import {
  additionalInsuranceCoverageStyles,
  additionalInsuranceFormStyles,
  additionalInsuranceTypeStyles,
} from '../screens/AdditionalPatientInfo/styles';
import { supplementalHealthScreeningBenefitFormStyles } from '../screens/HealthScreening/styles';
import {
  dimissableFormStyles,
  facilityProviderInformationStyles,
  multipleChoiceDisplayDrawer,
  supplementalBenefitClaimGeneralQuestionsStyle,
  supplementalBenefitClaimStyle,
} from '../screens/SupplementalClaim/styles';
import { onlineClaimCovidClaimReceiptStyles } from '../screens/TestKitReceipt/styles';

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
