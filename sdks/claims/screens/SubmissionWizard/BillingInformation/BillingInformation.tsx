/*
 * Lays out the billing step of the form. The fields share one control from the hook and are told
 * apart by name, so each name here has to match a field of that form. The hook also supplies the
 * buttons and decides whether the tax ID is asked for.
 */
import { Tooltip } from '@ui';

import { FormCheckBox } from '../../../components/Form/FormChoices';
import { FormText } from '../../../components/Form/FormText';
import { ExampleBillLink } from '../../../components/Submission/ExampleBillLink';
import { SubmissionStep } from '../../../components/Submission/SubmissionStep';
import { useBillingInformation } from './useBillingInformation';

export function OnlineClaimSubmissionBillingInformation() {
  const { asksTaxId, buttons, control, texts } = useBillingInformation();

  // Used only beside the tax ID field, so it does not appear when that field is left out.
  const tooltip = (
    <Tooltip
      body={texts.taxIDTooltip}
      testID="claims.onlineClaimSubmissionBillingInformation.taxIDTooltip"
      title={texts.infoTaxID}
    />
  );

  return (
    <SubmissionStep buttons={buttons} title={texts.title}>
      <FormText autoCapitalize="words" control={control} label={texts.providerNameLabel} name="providerName" />
      {asksTaxId && (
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
