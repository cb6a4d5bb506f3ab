/*
 * Presents a plan with its picture, description and numbered step titles, and a button to start or
 * continue it. Decisions about the press are left to useActionPlanStart. When another plan is in
 * progress, the hook raises asksToSwitch, and the popup then asks for confirmation before anything
 * is started.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Button, InlineAlert, List, Popup, ScrollView, Text } from '@ui';

import { PictureBackground } from '../../components/plans/PictureBackground';
import { useMyHealthDashboardContextOnly } from '../../MyHealthDashboardContext';
import { useActionPlanStart } from './useActionPlanStart';

/** What a plan is about, and the way to begin it. */
export function ActionPlanStart() {
  // The handlers and the popup flag stay together in screen, while the rest of the hook's result
  // is unpacked.
  const { closeQuestion, content, current, isCurrent, plan, start, styles, testId, ...screen } = useActionPlanStart();
  // Step titles come from the shared content, keyed by plan id, and not from the plan object. A
  // plan without an entry there yields an undefined list content.
  const { actionPlans } = useMyHealthDashboardContextOnly().content;

  // Cancelling and closing the popup both use closeQuestion, so either way the current plan stays
  // as it is.
  return (
    <ScrollView contentContainerStyle={styles.container}>
      <PictureBackground isDim picture={plan.images.card} style={styles.headerContainer}>
        <Text h1 role="heading" style={styles.header}>
          {plan.name}
        </Text>
        <Text style={styles.description}>{plan.planDetailDescription}</Text>
      </PictureBackground>
      <Text h3 role="heading" style={styles.stepsHeader}>
        {content.steps}
      </Text>
      <List styleType="decimal">{actionPlans[plan.id]?.steps.map(({ title }) => title)}</List>
      <View style={styles.buttonContainer}>
        {start.error ? <InlineAlert type="error">{content.failed}</InlineAlert> : null}
        <Button
          loading={start.loading}
          onPress={screen.onStartPress}
          testID={testId`start`}
          title={isCurrent ? content.continue : content.start}
        />
      </View>
      <Popup
        buttons={[
          { onPress: closeQuestion, style: 'cancel', text: content.cancel },
          { onPress: screen.onSwitchPress, testID: testId`switch`, text: content.switch },
        ]}
        message={formatLabel(content.switchBody, { plan: current?.name })}
        onRequestClose={closeQuestion}
        title={content.switchTitle}
        visible={screen.asksToSwitch}
      />
    </ScrollView>
  );
}
