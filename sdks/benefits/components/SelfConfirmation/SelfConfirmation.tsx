import { useState } from 'react';

import { formatLabel } from '@core/format';
import { Benefits } from '@core/models';
import { Button, Card, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS, type SelfConfirmationDetails } from '../../contract';
import { getSelfConfirmationBenefitDetails } from '../../utils/costShares';
import { SelfConfirmationDrawer } from './SelfConfirmationDrawer';
import { SelfConfirmationStatus } from './SelfConfirmationStatus';

const { NOT_INITIATED, SUBMITTED } = Benefits.SelfConfirmationStatus;

interface SelfConfirmationProps {
  benefitName: string;
  benefitTypeCode: string;
  coverageKey: string;
}

function SelfConfirmationButton({ loading, onPress }: { loading: boolean; onPress: () => void }) {
  const {
    content: { selfConfirmation: content },
    styles,
  } = useBenefitsContextOnly();
  return (
    <Card flat styles={styles.parts.card}>
      <Text>{content.description}</Text>
      <Button
        small
        loading={loading}
        onPress={onPress}
        testID="benefits.selfconfirmation.button"
        title={content.checkStatus}
      />
    </Card>
  );
}

/** Shows where the member's request for a benefit stands, and offers to make one where there is none. */
export function SelfConfirmation({ benefitName, benefitTypeCode, coverageKey }: SelfConfirmationProps) {
  const { benefitsService, content, logger, metrics } = useBenefitsContextOnly();
  const [benefitClaimStatus, setClaimStatus] = useState<SelfConfirmationDetails>();
  const [loading, setLoading] = useState(false);
  const [isDrawerVisible, setDrawerVisible] = useState(false);

  function show(status: Benefits.SelfConfirmationStatus) {
    const details = getSelfConfirmationBenefitDetails(status, content.nonStrategicSourceSystemsBenefits);
    setDrawerVisible(details.status === NOT_INITIATED);
    if (details.status !== NOT_INITIATED) setClaimStatus(details);
  }

  async function onCheckClaimBenefitStatusPress() {
    setLoading(true);
    metrics.trackAction(formatLabel(BENEFITS_TAGS.ACTIONS.SELF_CONFIRMATION_CHECK_BENEFIT_STATUS, { benefitName }));
    try {
      show((await benefitsService.getBenefitEnableStatus(coverageKey, benefitTypeCode)).status);
    } catch (error) {
      logger.error(`Failed to get benefit claim status api: ${String(error)}`, { error, remote: true });
    }
    setLoading(false);
  }

  return (
    <>
      {benefitClaimStatus ? (
        <SelfConfirmationStatus benefitClaimStatus={benefitClaimStatus} />
      ) : (
        <SelfConfirmationButton loading={loading} onPress={() => void onCheckClaimBenefitStatusPress()} />
      )}
      <SelfConfirmationDrawer
        benefitTypeCode={benefitTypeCode}
        coverageKey={coverageKey}
        onClose={() => setDrawerVisible(false)}
        onSubmitted={() => show(SUBMITTED)}
        visible={isDrawerVisible}
      />
    </>
  );
}
