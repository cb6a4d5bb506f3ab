import { useState } from 'react';

import { formatDate } from '@core/format';
import { Claims } from '@core/models';
import { Field, Input, Radio } from '@ui';

import { DateOfServiceField } from '../../../components/Submission/DateOfServiceField';
import { FraudNotice } from '../../../components/Submission/FraudNotice';
import { SubmissionStep } from '../../../components/Submission/SubmissionStep';
import { type ClaimsParamList, Screen } from '../../../contract';
import { useTestKitCheck } from '../../../hooks/useTestKitCheck';
import { useParams } from '../../../navigation/useParams';
import { toIsoDate } from '../../../utils/format';
import { useWizard } from '../useWizard';

const SCREEN = Screen.ONLINE_CLAIM_SUBMISSION_SERVICE_INFORMATION;

export function ServiceInformation({ flow, step }: ClaimsParamList[typeof SCREEN]) {
  const { content, navigation, nextButton, save, values } = useWizard();
  const { medical, testKit } = content.onlineClaimsSubmissionDomestic;
  const { isTestKitFlow, updatedContent: texts } = useTestKitCheck(medical, testKit);
  const [country, setCountry] = useState('');
  const isAbroad = flow === Claims.OnlineClaimsSubmissionFlowType.INTERNATIONAL;
  const isComplete =
    values.dateOfService !== undefined &&
    (!isAbroad || country.trim() !== '') &&
    (isTestKitFlow || values.injuryIndicator !== undefined);

  function onNextPress() {
    save({ country: isAbroad ? country.trim() : undefined, flow });
    navigation.navigate(Screen.ONLINE_CLAIM_SUBMISSION_BILL_INFORMATION, { step: step + 1 });
  }

  return (
    <SubmissionStep buttons={nextButton(isComplete, onNextPress)} title={texts.title}>
      <DateOfServiceField
        isTestKit={isTestKitFlow}
        onChange={(date) => save({ dateOfService: toIsoDate(date) })}
        value={formatDate(values.dateOfService)}
      />
      {isAbroad && (
        <Field label={texts.country}>
          <Input autoCapitalize="words" onChangeText={setCountry} value={country} />
        </Field>
      )}
      {!isTestKitFlow && (
        <Field label={texts.injuryQuestion}>
          <Radio
            items={content.claimForm.yesOrNo}
            onValueChange={(injuryIndicator) => save({ injuryIndicator })}
            value={values.injuryIndicator}
          />
        </Field>
      )}
      <FraudNotice screen={SCREEN} />
    </SubmissionStep>
  );
}

export function OnlineClaimSubmissionServiceInformation() {
  return <ServiceInformation {...useParams(SCREEN)} />;
}
