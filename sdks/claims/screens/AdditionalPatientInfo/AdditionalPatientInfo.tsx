/*
 * Draws the third step of a claim submission: the injury and other insurance questions, preceded
 * by the service date and state when the draft lacks them. Values, validation and the move to the
 * next step come from useAdditionalPatientInfo, and this component only lays them out. While Next
 * is running its button shows loading and cancel is disabled, so the member cannot leave through
 * it halfway.
 */
import { US_STATES_EN } from '@core/models';
import { Tooltip } from '@ui';
import { FormRefusal, FormSelect } from '@ui/form';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { FormDate } from '../../components/Form/DateField';
import { FormRadio } from '../../components/Form/FormChoices';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { useSubmissionNavigation } from '../../hooks/useSubmissionNavigation';
import { todayIso } from '../../utils/format';
import { AdditionalInsuranceCoverage } from './AdditionalInsuranceCoverage';
import { useAdditionalPatientInfo } from './useAdditionalPatientInfo';

const TEST_ID = 'claims.additionalPatientInfo';

export function AdditionalPatientInfo() {
  const { claimForm, onlineClaimAdditionalPatientInfo: content } = useClaimsContextOnly().content;
  // `asksServiceDetails` switches the description and the two service fields together, so the text
  // never speaks of fields that are not there. The insurance entry is held by the hook and not by
  // the section that shows it, so changing the answer to No hides the entry without discarding it.
  const { asksServiceDetails, control, insurance, isLoading, offersInsurance, onNextPress, setInsurance } =
    useAdditionalPatientInfo();
  const { cancel } = useSubmissionNavigation();

  return (
    <SubmissionStep
      buttons={[{ loading: isLoading, onPress: onNextPress, testID: `${TEST_ID}.next`, title: claimForm.next }]}
      cancel={{ disabled: isLoading, onPress: cancel }}
      description={asksServiceDetails ? content.missingFieldsDescription : undefined}
      step={3}
      title={content.title}
    >
      {asksServiceDetails && (
        <>
          <FormDate control={control} label={content.dateOfService} maxDate={todayIso()} name="dateOfService" />
          <FormSelect control={control} items={US_STATES_EN} label={content.providerState} name="providerState" />
        </>
      )}
      <FormRadio
        control={control}
        items={claimForm.yesOrNo}
        label={content.injuryQuestion}
        labelAccessory={<Tooltip {...content.injuryTooltip} />}
        name="injuryIndicator"
        testID={`${TEST_ID}.INJURY_CLAIM_TYPE`}
      />
      <FormRadio
        control={control}
        items={claimForm.yesOrNo}
        label={content.insuranceQuestion}
        name="otherInsuranceIndicator"
        testID={`${TEST_ID}.INSURANCE_CLAIM_TYPE`}
      />
      {offersInsurance && <AdditionalInsuranceCoverage insurance={insurance} onChange={setInsurance} />}
      <FormRefusal control={control} />
    </SubmissionStep>
  );
}
