/*
 * Lets the user pick the member of the chosen plan who gets the new doctor. The hook splits the
 * members into those who can be picked, shown as radio items valued by `mcid`, and those who
 * cannot, listed under an alert. Next runs a check that either opens the id step or shows the
 * reason for a refusal in the drawer.
 */
import { View } from 'react-native';

import { InlineAlert, Radio, ScrollView, Text } from '@ui';

import { MemberPcpInfo } from './MemberPcpInfo';
import { PcpMessageDrawer } from './PcpMessageDrawer';
import { StepButtons } from './StepButtons';
import { StepTitle } from './StepTitle';
import { usePcpSelectMember } from './usePcpSelectMember';

export function PcpSelectMember() {
  const step = usePcpSelectMember();
  const { content, selectable, styles, unselectable } = step;
  // Empty when no plan is chosen or the plan has no members, so there is nothing to pick. The
  // return comes after the hook call, which keeps the order of hooks the same on each render.
  if (selectable.length === 0) return null;

  return (
    <ScrollView>
      <StepTitle testID="selectMemberTitle">{content.title}</StepTitle>
      <Text>{content.subtitle}</Text>
      <Radio
        accessibilityLabel={content.title}
        items={selectable.map((member) => ({
          accessibilityLabel: step.spokenNameOf(member),
          label: <MemberPcpInfo memberInfo={member} />,
          value: member.mcid,
        }))}
        onValueChange={step.onMemberChange}
        value={step.selectedMemberId}
      />
      {unselectable.length > 0 && (
        <InlineAlert styles={styles.inlineAlert}>
          <Text h5>{unselectable.length === 1 ? content.alertTitleForOneDisabledMember : content.alertTitle}</Text>
          <Text>{content.alertDetail}</Text>
        </InlineAlert>
      )}
      {unselectable.map((member) => (
        <View key={member.mcid} style={styles.lineBreakContainer}>
          <MemberPcpInfo memberInfo={member} />
        </View>
      ))}
      <StepButtons
        disabled={step.isNextDisabled}
        next={content.next}
        onNext={step.onNext}
        onPrevious={step.onPrevious}
        previous={content.previous}
      />
      <PcpMessageDrawer {...step.pcpMessageDrawerProps} />
    </ScrollView>
  );
}
