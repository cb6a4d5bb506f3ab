/*
 * Shows the choices of the earlier steps for a last look and sends the change. The hook reads
 * those choices from the shared context, does the sending and reports the outcome through the
 * drawer; this component only lays them out. The section for the current doctor appears only if
 * the member has one.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { getFullName } from '@core/format';
import { ScrollView, Text } from '@ui';

import { RepresentativeNotice } from '../../components/RepresentativeNotice/RepresentativeNotice';
import { NewPcp } from './NewPcp';
import { PcpIdInfo } from './PcpIdInfo';
import { PcpMessageDrawer } from './PcpMessageDrawer';
import { StepButtons } from './StepButtons';
import { useReviewPcpUpdate } from './useReviewPcpUpdate';

export function ReviewPcpUpdate() {
  const review = useReviewPcpUpdate();
  const { content, member, pcpId, planNames, provider, reason, styles } = review;
  // A plain function that returns elements, not a component. A component defined inside the render
  // would be a new type each time, and React would remount its content on each render.
  const section = (title: string, children: ReactNode) => (
    <View style={[styles.subContainer, styles.lineBreakContainer]}>
      <Text h5 role="heading">
        {title}
      </Text>
      {children}
    </View>
  );

  return (
    <ScrollView>
      <Text h2 role="heading">
        {content.heading}
      </Text>
      {section(content.member, <Text style={styles.selectedMember}>{getFullName(member)}</Text>)}
      {section(content.newPcp, <NewPcp {...provider} />)}
      {section(content.office, <PcpIdInfo {...pcpId} />)}
      {section(
        content.plan,
        planNames.map((name) => (
          <Text key={name} style={styles.planName}>
            {name}
          </Text>
        )),
      )}
      {member.pcp && section(content.currentPcp, <Text>{member.pcp.providerName}</Text>)}
      {section(content.reason, <Text>{reason.label}</Text>)}
      <RepresentativeNotice />
      <StepButtons
        disabled={review.isReadOnly}
        loading={review.isSending}
        next={content.submit}
        onNext={review.onSubmit}
        onPrevious={review.onPrevious}
        previous={content.previous}
      />
      <PcpMessageDrawer {...review.pcpMessageDrawerProps} />
    </ScrollView>
  );
}
