import { type RouteProp, useRoute } from '@react-navigation/native';

import { Field, Input, Radio } from '@ui';

import { DateOfServiceField } from '../../../components/Submission/DateOfServiceField';
import { FraudNotice } from '../../../components/Submission/FraudNotice';
import { SubmissionStep } from '../../../components/Submission/SubmissionStep';
import { type ClaimsParamList, Screen } from '../../../contract';
import { type ServiceInformationParams, useServiceInformation } from './useServiceInformation';

const SCREEN = Screen.ONLINE_CLAIM_SUBMISSION_SERVICE_INFORMATION;

export function ServiceInformation(params: ServiceInformationParams) {
  const { buttons, country, dateOfService, injury, isAbroad, isTestKitFlow, texts } = useServiceInformation(params);

  return (
    <SubmissionStep buttons={buttons} title={texts.title}>
      <DateOfServiceField {...dateOfService} isTestKit={isTestKitFlow} />
      {isAbroad && (
        <Field label={texts.country}>
          <Input {...country} autoCapitalize="words" />
        </Field>
      )}
      {!isTestKitFlow && (
        <Field label={texts.injuryQuestion}>
          <Radio {...injury} />
        </Field>
      )}
      <FraudNotice screen={SCREEN} />
    </SubmissionStep>
  );
}

export function OnlineClaimSubmissionServiceInformation() {
  return <ServiceInformation {...useRoute<RouteProp<ClaimsParamList, typeof SCREEN>>().params} />;
}
