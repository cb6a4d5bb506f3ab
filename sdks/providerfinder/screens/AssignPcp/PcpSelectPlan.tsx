/*
 * Lets the user pick the plan for which the doctor is changed. Plans that cannot be picked stay
 * visible in a second, disabled radio, with an alert. No `onPrevious` is passed, so only Next is
 * drawn. The message drawer is needed here too, because Next can check a member directly without
 * opening the member step.
 */
import { ContentRenderer, InlineAlert, Radio, ScrollView, Text } from '@ui';

import { PcpMessageDrawer } from './PcpMessageDrawer';
import { StepButtons } from './StepButtons';
import { StepTitle } from './StepTitle';
import { useSelectPlan } from './useSelectPlan';

export function PcpSelectPlan() {
  const step = useSelectPlan();
  const { alertMessages, content, selectable, styles, unselectable } = step;

  return (
    <ScrollView>
      <StepTitle>{content.title}</StepTitle>
      {selectable.length > 1 && <Text>{content.subtitle}</Text>}
      {alertMessages && (
        <InlineAlert styles={styles.inlineAlert}>
          <ContentRenderer content={alertMessages} noScrollView styles={styles.contentRenderer} />
        </InlineAlert>
      )}
      <Radio
        accessibilityLabel={content.title}
        items={selectable}
        onValueChange={step.onPlanChange}
        value={step.selectedPlanId}
      />
      {unselectable.length > 0 && <Radio accessibilityLabel={content.unavailable} disabled items={unselectable} />}
      <StepButtons disabled={step.isNextDisabled} next={content.next} onNext={step.onNext} />
      <PcpMessageDrawer {...step.pcpMessageDrawerProps} />
    </ScrollView>
  );
}
