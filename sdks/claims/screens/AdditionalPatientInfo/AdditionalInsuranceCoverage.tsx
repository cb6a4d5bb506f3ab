/*
 * Shows the member's other health insurance as cards: the cases that the profile service returns,
 * then the one entry that belongs to this claim. The entry is owned by the parent, which hears of
 * saves and removals through `onChange`, while only the open state of the modal lives here.
 * Without an entry there is a link to add one. A new entry can be edited or removed, and once it
 * is no longer new its card is read-only and tagged as in review.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { useApi } from '@core/hooks';
import { Icon, Profile } from '@core/models';
import { type AdditionalInsurance, OhiCaseStatus } from '@sdks/profile/contract';
import { Card, Link, Tag, Text } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { IconButton } from '../../components/Form/IconButton';
import { AdditionalInsuranceModal } from './AdditionalInsuranceModal';

const Status = Profile.PolicyStatus;

/**
 * Translates the status of a case into the policy status that its tag shows. Both resolved
 * statuses end up with the success colour, but under different labels: ACTIVE for the auto-closed
 * one and APPROVED for the completed one.
 */
const CASE_STATUS = {
  [OhiCaseStatus.OPEN_CASE_UPDATE]: Status.NEEDS_ATTENTION,
  [OhiCaseStatus.OPEN_REVIEW_INTAKE]: Status.IN_REVIEW,
  [OhiCaseStatus.RESOLVED_AUTOCLOSELINK]: Status.ACTIVE,
  [OhiCaseStatus.RESOLVED_COMPLETED]: Status.APPROVED,
};

const policyStatusColorMap = {
  [Status.ACTIVE]: 'success',
  [Status.APPROVED]: 'success',
  [Status.IN_REVIEW]: 'info',
  [Status.NEEDS_ATTENTION]: 'error',
  [Status.REJECTED]: 'error',
} as const;

interface CoverageCardProps {
  children?: ReactNode;
  name: string;
  policyId?: string;
  status?: Profile.PolicyStatus;
}

/**
 * An entry without a status gets no tag, and one without a policy ID gets no ID line, so a card
 * may hold the name alone.
 */
function CoverageCard({ children, name, policyId, status }: CoverageCardProps) {
  const { content, styles } = useClaimsContext('additionalInsuranceCoverage');
  return (
    <Card styles={{ container: styles.card }}>
      <View style={styles.coverageDetails}>
        <Text h5>{name}</Text>
        {policyId ? <Text bodySmall>{formatLabel(content.policyId, { policyId })}</Text> : null}
      </View>
      {status && <Tag color={policyStatusColorMap[status]} label={content.statuses[status]} />}
      {children}
    </Card>
  );
}

interface CoverageProps {
  insurance?: AdditionalInsurance;
  /**
   * Takes the saved entry, or undefined when the member removes it.
   */
  onChange: (insurance: AdditionalInsurance | undefined) => void;
}

/** The other insurance on file, and the one that the member adds with this claim. */
export function AdditionalInsuranceCoverage({ insurance, onChange }: CoverageProps) {
  const { content, getIconNode, profileService, styles } = useClaimsContext('additionalInsuranceCoverage');
  // Insurance can be added without this list, so a failed lookup only leaves it out.
  const { data } = useApi(profileService.getCoordinationOfBenefitsDetails, []);
  // The modal is mounted only while this is true, so each opening starts a new form from the
  // current `insurance`, and edits that were cancelled do not come back.
  const [isOpen, setIsOpen] = useState(false);
  const open = () => setIsOpen(true);
  // The Medicare form asks for no carrier or policy ID, so the card shows a fixed name and the
  // subscriber ID in their place.
  const isMedicare = insurance?.insuranceType === Profile.AdditionInsuranceType.MEDICARE;

  return (
    <View style={styles.container}>
      <Text h4 role="heading" style={styles.additionalHealthInsuranceTitle}>
        {content.title}
      </Text>
      <Text bodySmall>{content.description}</Text>
      {data?.cases.map(({ carrierName = content.unnamed, policyId, status }) => (
        <CoverageCard
          key={`${carrierName} ${policyId}`}
          name={carrierName}
          policyId={policyId}
          status={CASE_STATUS[status]}
        />
      ))}
      {insurance ? (
        <CoverageCard
          name={isMedicare ? content.medicare : (insurance.carrierName ?? content.unnamed)}
          policyId={isMedicare ? insurance.subscriberId : insurance.policyId}
          status={insurance.isNewInsurance ? undefined : Status.IN_REVIEW}
        >
          {insurance.isNewInsurance && (
            <>
              <Link label={content.edit} onPress={open} />
              <IconButton icon={Icon.DELETE} label={content.remove} onPress={() => onChange(undefined)} />
            </>
          )}
        </CoverageCard>
      ) : (
        <View style={styles.addLink}>
          <Link icon={getIconNode(Icon.PLUS)} label={content.add} onPress={open} />
        </View>
      )}
      {isOpen && <AdditionalInsuranceModal insurance={insurance} onClose={() => setIsOpen(false)} onSave={onChange} />}
    </View>
  );
}
