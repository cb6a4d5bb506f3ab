import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { Claims } from '@core/models';

import { useClaimsContext } from '../../ClaimsContext';
import { CLAIMS_TAGS, ClaimsFeatures, type ClaimsParamList, Screen } from '../../contract';
import { emptySubmission } from '../../state';
import { toIsoDate } from '../../utils/format';

export function useClaimType() {
  const { features, metrics, navigation, setState, state } = useClaimsContext();
  const isSubmissionCenter =
    useRoute<RouteProp<ClaimsParamList, Screen.ONLINE_CLAIM_SUBMISSION_CLAIM_TYPE>>().params?.isSubmissionCenter ===
    true;
  const [chosenTestKit, setChosenTestKit] = useState<boolean>();
  const [usedPharmacyBenefit, setUsedPharmacyBenefit] = useState<boolean>();
  const [date, setDate] = useState('');

  // The center's questions have settled the kind of claim already.
  const { documentType, durableMedicalEquipmentType } = state;
  const asksClaimType = !isSubmissionCenter && features.isEnabled(ClaimsFeatures.COVID_CLAIM_SUBMISSION);
  const isTestKit = asksClaimType ? chosenTestKit : isSubmissionCenter && documentType === Claims.OnlineClaimType.COVID;
  const isPaidAlready = isTestKit === true && usedPharmacyBenefit === true;
  const isAnswered = isTestKit === false || (isTestKit === true && usedPharmacyBenefit === false);

  function goOn() {
    if (features.isEnabled(ClaimsFeatures.CLAIMS_MODERNIZATION)) {
      if (isSubmissionCenter) navigation.replace(Screen.ONLINE_CLAIM_DOCUMENT_VERIFICATION);
      else navigation.navigate(Screen.ONLINE_CLAIM_DOCUMENT_VERIFICATION);
    } else if (features.isEnabled(ClaimsFeatures.INTERNATIONAL_CLAIM_SUBMISSION)) {
      navigation.navigate(Screen.ONLINE_CLAIM_SUBMISSION_FLOW_SELECTION);
    } else {
      const flow = Claims.OnlineClaimsSubmissionFlowType.DOMESTIC;
      navigation.navigate(Screen.ONLINE_CLAIM_SUBMISSION_SERVICE_INFORMATION, { flow, step: 2 });
    }
  }

  function onNextPress() {
    metrics.trackAction(CLAIMS_TAGS.ACTIONS.ONLINE_CLAIMS.CLAIM_TYPE_NEXT);
    if (isPaidAlready) {
      navigation.navigate(Screen.ONLINE_CLAIM_PHARMACY_BENEFITS_MANAGER_REDIRECT);
      return;
    }
    setState({
      ...emptySubmission,
      ...(isSubmissionCenter && { documentType, durableMedicalEquipmentType }),
      onlineClaimFormValues: { dateOfService: toIsoDate(date), testKitFlow: isTestKit },
    });
    metrics.trackAction(CLAIMS_TAGS.ACTIONS.LANDING.CLAIMS_HUB_SUBMIT_CLAIMS);
    goOn();
  }

  return {
    asksClaimType,
    canGoOn: isPaidAlready || (isAnswered && date !== ''),
    date,
    isSubmissionCenter,
    isTestKit,
    onNextPress,
    setChosenTestKit,
    setDate,
    setUsedPharmacyBenefit,
    usedPharmacyBenefit,
  };
}
