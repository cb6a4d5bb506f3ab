import { useEffect } from 'react';

import { namesAmong } from '@core/format';
import { getMbrUid } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { Field, Select } from '@ui';

import { useMyHealthDashboardContextOnly } from '../../MyHealthDashboardContext';
import type { EligibleMember } from '../../services/questionnaires/wire';

interface EligibleMemberSelectProps {
  inverted?: boolean;
  onSelectEligibleMember: (member: EligibleMember) => void;
  questionnaireId: string;
  /** Until one is chosen it is the signed-in member or, if they are not on the list, the first. */
  selectedEligibleMember?: EligibleMember;
}

/** Chooses who of the plan takes a questionnaire. Someone who is alone has nothing to choose. */
export function EligibleMemberSelect({
  inverted,
  onSelectEligibleMember,
  questionnaireId,
  selectedEligibleMember,
}: EligibleMemberSelectProps) {
  const { content, questionnaireService, state, styles } = useMyHealthDashboardContextOnly();
  const [readMembers] = useAsyncResource(questionnaireService.getEligibleMembers, questionnaireId);
  const members = readMembers();
  const ownUid = getMbrUid(state.memberContext);
  const selected = selectedEligibleMember ?? members.find(({ memberUid }) => memberUid === ownUid) ?? members[0];
  // The answers are stored for whoever shows here.
  useEffect(() => {
    if (selected && !selectedEligibleMember) onSelectEligibleMember(selected);
  }, [onSelectEligibleMember, selected, selectedEligibleMember]);
  if (members.length < 2) return null;
  const labelOf = namesAmong(members);

  return (
    <Field inverted={inverted} label={content.eligibleMemberSelect.label}>
      <Select
        items={members.map((member) => ({ label: labelOf(member), value: member.memberUid }))}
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
