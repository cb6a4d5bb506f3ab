import { zodResolver } from '@hookform/resolvers/zod';

import { useStepForm } from '@core/forms';
import { Claims } from '@core/models';

import { Screen } from '../../../contract';
import { useTestKitCheck } from '../../../hooks/useTestKitCheck';
import { steps } from '../../../utils/formSteps';
import { useWizard } from '../useWizard';
import { getBillingInformationValidationSchema } from './billingSchema';

export function useBillingInformation() {
  const { content, navigation, nextButton, save, state, values } = useWizard();
  const { medical, testKit } = content.onlineClaimsSubmittingBill;
  const { isTestKitFlow, updatedContent: texts } = useTestKitCheck(medical, testKit);
  const needs = {
    name: !isTestKitFlow,
    taxId: !isTestKitFlow && values.flow !== Claims.OnlineClaimsSubmissionFlowType.INTERNATIONAL,
  };

  const { control, formState, handleSubmit } = useStepForm(steps.billing, state.form, {
    defaultValues: { billItem: false, providerName: '', providerTaxId: '' },
    mode: 'all',
    resolver: zodResolver(getBillingInformationValidationSchema(content, needs)),
  });

  const onNextPress = handleSubmit(({ providerName, providerTaxId }) => {
    save({ providerName, providerTaxId: needs.taxId ? providerTaxId : undefined });
    navigation.navigate(Screen.ONLINE_CLAIM_SUBMISSION_UPLOAD_BILL, { step: 4 });
  });

  return { asksTaxId: needs.taxId, buttons: nextButton(formState.isValid, onNextPress), control, texts };
}
