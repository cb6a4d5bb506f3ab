import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';

import { Claims } from '@core/models';
import { Tooltip } from '@ui';

import { FormCheckBox } from '../../../components/Form/FormChoices';
import { FormText } from '../../../components/Form/FormText';
import { ExampleBillLink } from '../../../components/Submission/ExampleBillLink';
import { SubmissionStep } from '../../../components/Submission/SubmissionStep';
import { Screen } from '../../../contract';
import { useTestKitCheck } from '../../../hooks/useTestKitCheck';
import { useWizard } from '../useWizard';
import { getBillingInformationValidationSchema } from './billingSchema';

export function OnlineClaimSubmissionBillingInformation() {
  const { content, navigation, nextButton, save, values } = useWizard();
  const { medical, testKit } = content.onlineClaimsSubmittingBill;
  const { isTestKitFlow, updatedContent: texts } = useTestKitCheck(medical, testKit);
  const needs = {
    name: !isTestKitFlow,
    taxId: !isTestKitFlow && values.flow !== Claims.OnlineClaimsSubmissionFlowType.INTERNATIONAL,
  };

  const { control, formState, handleSubmit } = useForm({
    defaultValues: {
      billItem: false,
      providerName: values.providerName ?? '',
      providerTaxId: values.providerTaxId ?? '',
    },
    mode: 'all',
    resolver: zodResolver(getBillingInformationValidationSchema(content, needs)),
  });

  const onNextPress = handleSubmit(({ providerName, providerTaxId }) => {
    save({ providerName, providerTaxId: needs.taxId ? providerTaxId : undefined });
    navigation.navigate(Screen.ONLINE_CLAIM_SUBMISSION_UPLOAD_BILL, { step: 4 });
  });

  const tooltip = (
    <Tooltip
      body={texts.taxIDTooltip}
      testID="claims.onlineClaimSubmissionBillingInformation.taxIDTooltip"
      title={texts.infoTaxID}
    />
  );

  return (
    <SubmissionStep buttons={nextButton(formState.isValid, onNextPress)} title={texts.title}>
      <FormText autoCapitalize="words" control={control} label={texts.providerNameLabel} name="providerName" />
      {needs.taxId && (
        <FormText
          control={control}
          keyboardType="number-pad"
          label={texts.infoTaxID}
          labelAccessory={tooltip}
          name="providerTaxId"
        />
      )}
      <FormCheckBox control={control} label={texts.billItem} name="billItem" />
      <ExampleBillLink />
    </SubmissionStep>
  );
}
