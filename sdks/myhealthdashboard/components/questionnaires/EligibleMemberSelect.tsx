import { getFullName } from '@core/format';
import { useAsyncResource } from '@core/sdk';
import { Field, Select } from '@ui';

import { useMyHealthDashboardContextOnly } from '../../MyHealthDashboardContext';
import type { EligibleMember } from '../../services/questionnaires/wire';

interface EligibleMemberSelectProps {
  inverted?: boolean;
  onSelectEligibleMember: (member: EligibleMember) => void;
  questionnaireId: string;
  /** The first on the list until one is chosen. */
  selectedEligibleMember?: EligibleMember;
}

/** Chooses who of the plan takes a questionnaire. Someone who is alone has nothing to choose. */
export function EligibleMemberSelect({
  inverted,
  onSelectEligibleMember,
  questionnaireId,
  selectedEligibleMember,
}: EligibleMemberSelectProps) {
  const { content, questionnaireService, styles } = useMyHealthDashboardContextOnly();
  const [readMembers] = useAsyncResource(questionnaireService.getEligibleMembers, questionnaireId);
  const members = readMembers();
  const selected = selectedEligibleMember ?? members[0];
  if (members.length < 2) return null;

  return (
    <Field inverted={inverted} label={content.eligibleMemberSelect.label}>
      <Select
        items={members.map((member) => ({ label: getFullName(member), value: member.memberUid }))}
        onValueChange={(_memberUid, index) => {
          const member = members[index];
          if (member) onSelectEligibleMember(member);
        }}
        placeholder={null}
        styles={inverted ? styles.questionnaireLanding.select : undefined}
        value={selected?.memberUid}
      />
    </Field>
  );
}
