/*
 * Finds out where a member's request for a benefit stands and decides what to show next. The
 * service check and a finished submission both go through the same function, which either opens
 * the drawer or stores the status details.
 */
import { useState } from 'react';

import { formatLabel } from '@core/format';
import { useAction } from '@core/hooks';
import { Benefits } from '@core/models';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS, type SelfConfirmationDetails } from '../../contract';
import { getSelfConfirmationBenefitDetails } from '../../utils/costShares';

const { NOT_INITIATED, SUBMITTED } = Benefits.SelfConfirmationStatus;

export interface SelfConfirmationProps {
  benefitName: string;
  benefitTypeCode: string;
  coverageKey: string;
}

export function useSelfConfirmation({ benefitName, benefitTypeCode, coverageKey }: SelfConfirmationProps) {
  const { benefitsService, content, logger, metrics } = useBenefitsContextOnly();
  const [benefitClaimStatus, setClaimStatus] = useState<SelfConfirmationDetails>();
  const [isDrawerVisible, setDrawerVisible] = useState(false);

  // NOT_INITIATED opens the drawer and leaves the stored status alone; any other status closes the
  // drawer and is stored. The test uses the status in the looked-up details, not the argument.
  function show(status: Benefits.SelfConfirmationStatus) {
    const details = getSelfConfirmationBenefitDetails(status, content.nonStrategicSourceSystemsBenefits);
    setDrawerVisible(details.status === NOT_INITIATED);
    if (details.status !== NOT_INITIATED) setClaimStatus(details);
  }

  // On failure the error is logged and neither state is changed, so the button stays available for
  // another press.
  const check = useAction(
    async () => show((await benefitsService.getBenefitEnableStatus(coverageKey, benefitTypeCode)).status),
    (error) => logger.error(`Failed to get benefit claim status api: ${String(error)}`, { error, remote: true }),
  );

  return {
    benefitClaimStatus,
    isDrawerVisible,
    loading: check.loading,
    onCheckClaimBenefitStatusPress() {
      metrics.trackAction(formatLabel(BENEFITS_TAGS.ACTIONS.SELF_CONFIRMATION_CHECK_BENEFIT_STATUS, { benefitName }));
      void check.run();
    },
    onModalClose: () => setDrawerVisible(false),
    // Shows the submitted status straight away, without asking the service again.
    onSubmitted: () => show(SUBMITTED),
  };
}
