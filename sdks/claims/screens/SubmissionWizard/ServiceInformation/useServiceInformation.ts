import { formatDate } from '@core/format';
import { useStepValue } from '@core/forms';
import { Claims } from '@core/models';

import { type ClaimsParamList, Screen } from '../../../contract';
import { useTestKitCheck } from '../../../hooks/useTestKitCheck';
import { toIsoDate } from '../../../utils/format';
import { steps } from '../../../utils/formSteps';
import { useWizard } from '../useWizard';

export type ServiceInformationParams = ClaimsParamList[Screen.ONLINE_CLAIM_SUBMISSION_SERVICE_INFORMATION];

export function useServiceInformation({ flow, step }: ServiceInformationParams) {
  const { content, navigation, nextButton, save, state, values } = useWizard();
  const { medical, testKit } = content.onlineClaimsSubmissionDomestic;
  const { isTestKitFlow, updatedContent: texts } = useTestKitCheck(medical, testKit);
  const [country, setCountry] = useStepValue(steps.country, state.form, '');
  const isAbroad = flow === Claims.OnlineClaimsSubmissionFlowType.INTERNATIONAL;
  const isComplete =
    values.dateOfService !== undefined &&
    (!isAbroad || country.trim() !== '') &&
    (isTestKitFlow || values.injuryIndicator !== undefined);

  function onNextPress() {
    save({ country: isAbroad ? country.trim() : undefined, flow });
    navigation.navigate(Screen.ONLINE_CLAIM_SUBMISSION_BILL_INFORMATION, { step: step + 1 });
  }

  return {
    buttons: nextButton(isComplete, onNextPress),
    country: { onChangeText: setCountry, value: country },
    dateOfService: {
      onChange: (date: string) => save({ dateOfService: toIsoDate(date) }),
      value: formatDate(values.dateOfService),
    },
    injury: {
      items: content.claimForm.yesOrNo,
      onValueChange: (injuryIndicator: boolean) => save({ injuryIndicator }),
      value: values.injuryIndicator,
    },
    isAbroad,
    isTestKitFlow,
    texts,
  };
}
