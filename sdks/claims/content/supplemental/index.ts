/*
 * Gathers the supplemental claim texts into one object by passing the same translate function to
 * each builder. Most results get a key of their own, while the additional patient texts are spread
 * directly into the top level.
 */
import type { Translate } from '@core/content';

import { additionalPatientInfoTexts } from './additionalPatientInfo';
import { claimInformationTexts } from './claimInformation';
import { claimFormDetailPage, selfAttestation, sharedTexts } from './claimSections';
import { generalQuestions } from './generalQuestions';
import { healthScreening } from './healthScreening';
import { providerAndFacilityTexts } from './providersAndFacilities';
import { testKitReceipt } from './testKitReceipt';

/**
 * In onlineSupplementalClaim three results are merged, and a later spread would silently replace
 * an equal key from an earlier one. Their top-level keys are distinct at present; keep them so
 * when adding texts.
 */
export const supplemental = (t: Translate) => ({
  ...additionalPatientInfoTexts(t),
  claimFormDetailPage: claimFormDetailPage(t),
  onlineClaimsSubmissionCovidReceipt: testKitReceipt(t),
  onlineSupplementalClaim: { ...sharedTexts(t), ...claimInformationTexts(t), ...providerAndFacilityTexts(t) },
  onlineSupplementalClaimGeneralQuestions: generalQuestions(t),
  onlineSupplementalClaimSelfAttestation: selfAttestation(t),
  optionsListDrawer: { cancel: t('Cancel', 'Cancelar'), otherOption: t('Other', 'Otros'), save: t('Save', 'Guardar') },
  supplementalHealthScreeningBenefitForm: healthScreening(t),
});
