/*
 * Composes the optional extras of a benefit, each under its own condition. The balance card hides
 * itself when there is no balance, while the other parts are decided here from the benefit's flags
 * and type. The benefit prop picks just four fields, so other benefit shapes that carry them can
 * be passed as well.
 */
import type { Benefits } from '@core/models';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS, BenefitsURLConfig, type RetireeService } from '../../contract';
import { BenefitType, selfConfirmationBenefits } from '../../services/types';
import { CourtesyLink } from '../Courtesy/CourtesyLink';
import { BenefitSsoCard } from '../Partners/BenefitSsoCard';
import { SelfConfirmation } from '../SelfConfirmation/SelfConfirmation';
import { BenefitsBalanceDetails } from './BenefitsBalanceDetails';
import { BenefitsSsbciKey } from './BenefitsSsbciKey';

const OVER_THE_COUNTER: string = BenefitType.OVER_THE_COUNTER;

interface AllowanceDetailsProps {
  benefit: Pick<
    RetireeService,
    'benefitType' | 'enableNationsBenefitsSSO' | 'nationsBenefitsBalanceData' | 'selfConfirmationRequired'
  >;
  benefitsCategoryName: Benefits.BenefitsCategoryName;
  coverageKey: string;
}

/** What a Medicare benefit may have besides its costs: a balance, a vendor's site, a condition to confirm. */
export function AllowanceDetails({ benefit, benefitsCategoryName, coverageKey }: AllowanceDetailsProps) {
  // Store link for over-the-counter benefits. It appears only when single sign-on is off, so a
  // member sees either the vendor card or this link, never both.
  const { overTheCounter } = useBenefitsContextOnly().content.nonStrategicSourceSystemsBenefits.benefitGroups;
  // The empty default lets benefitType serve as a lookup key and as the benefit name without
  // further checks.
  const { benefitType = '', enableNationsBenefitsSSO, nationsBenefitsBalanceData, selfConfirmationRequired } = benefit;
  // Undefined for a type that has no entry in the table. If confirmation is required but there is
  // no code, the confirmation form is left out and the key below is still shown, with
  // hasSelfConfirmationDisclaimer false. With a code, both appear and the flag is true.
  const code = selfConfirmationBenefits[benefitType];

  return (
    <>
      <BenefitsBalanceDetails
        nationsBenefitsBalanceData={nationsBenefitsBalanceData}
        tagBalanceDisplayed={BENEFITS_TAGS.ACTIONS.BALANCE_DISPLAYED}
        tagInfoSpendingAllowance={BENEFITS_TAGS.ACTIONS.INFO_SPENDING_ALLOWANCE}
      />
      {enableNationsBenefitsSSO && (
        <BenefitSsoCard vendor={{ key: BenefitsURLConfig.NATIONS_BENEFITS, name: 'NationsBenefits' }} />
      )}
      {benefitType === OVER_THE_COUNTER && !enableNationsBenefitsSSO && (
        <CourtesyLink linkText={overTheCounter.linkText} linkUrl={overTheCounter.storeLink} />
      )}
      {selfConfirmationRequired && code && (
        <SelfConfirmation benefitName={benefitType} benefitTypeCode={code} coverageKey={coverageKey} />
      )}
      {selfConfirmationRequired && (
        <BenefitsSsbciKey
          benefitsCategoryName={benefitsCategoryName}
          hasSelfConfirmationDisclaimer={code !== undefined}
        />
      )}
    </>
  );
}
