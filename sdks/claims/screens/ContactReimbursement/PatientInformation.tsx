import { formatAddress, formatPhoneNumber } from '@core/format';
import { Icon } from '@core/models';
import { Card, Link, Text } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { Section } from '../../components/Submission/Section';
import type { ContactInformation } from '../../contract';

interface PatientInformationProps {
  contact: ContactInformation;
  disabled: boolean;
  onEditToggle: () => void;
}

/** The contact details on record. A line that is not on record is left out. */
export function PatientInformation({ contact, disabled, onEditToggle }: PatientInformationProps) {
  const { content, getIconNode, styles } = useClaimsContextOnly();
  const texts = content.onlineClaimSubmissionContactAndReimbursement.patientContactInfo;
  const lines = [
    contact.streetAddress,
    formatAddress(contact),
    formatPhoneNumber(contact.primaryPhoneNumber),
    contact.email,
  ];
  const edit = (
    <Link
      accessibilityLabel={texts.editAccessibilityLabel}
      disabled={disabled}
      icon={getIconNode(Icon.EDIT)}
      label={texts.edit}
      onPress={onEditToggle}
    />
  );
  return (
    <Section action={edit} title={texts.title}>
      <Card flat styles={{ container: styles.submissionStep.card }}>
        {lines.filter(Boolean).map((line) => (
          <Text key={line}>{line}</Text>
        ))}
      </Card>
    </Section>
  );
}
