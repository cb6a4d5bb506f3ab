/*
 * Shows the question whether an activity helped, with two answers, a submit button and an alert
 * for what was earned. The exported screen only checks that there is an active plan and passes it
 * to Rating. Rating takes its state and actions from useActionPlanRateActivity: an answer sets
 * helpful, submitting sends it, and a reward opens the alert, whose dismissal leads on.
 */
import { Image, View } from 'react-native';

import { formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { Button, InlineAlert, ScrollView, ScrollViewContentNoPadding, Text, Touchable } from '@ui';

import { ActionPlanBadgeAlert } from '../../components/plans/ActionPlanBadgeAlert';
import { NoActionPlan } from '../../components/plans/NoActionPlan';
import { type ActiveActionPlan, useActiveActionPlan } from '../../hooks/useActiveActionPlan';
import { useActionPlanRateActivity } from './useActionPlanRateActivity';

/**
 * Kept apart from the exported screen so that the hook below can rely on a plan being there.
 */
function Rating({ actionPlan }: { actionPlan: ActiveActionPlan }) {
  const rating = useActionPlanRateActivity(actionPlan);
  const { activity, content, getIcon, helpful, image, reward, setHelpful, styles, submit, testId } = rating;

  // Builds one answer. The same comparison with helpful drives the accessibility state and the
  // colour, so the two can't drift apart.
  const renderAnswer = (answer: boolean, icon: Icon, label: string) => {
    // Before a choice helpful is undefined and neither answer matches. After "not helpful" it is
    // false, so the call with false gets the selected style and the call with true gets false,
    // which React Native ignores in a style array.
    const color = helpful === answer && styles.selected;
    return (
      <Touchable
        accessibilityState={{ selected: helpful === answer }}
        onPress={() => setHelpful(answer)}
        style={styles.feedbackButton}
        testID={testId(answer ? 'helpful' : 'notHelpful')}
      >
        {getIcon(icon, { style: [styles.icon, color] })}
        <Text style={[styles.feedbackText, color]}>{label}</Text>
      </Touchable>
    );
  };

  // The button tests for undefined because false is a valid answer. The alert's visibility hangs
  // on the reward itself, so points without a badge open it too.
  return (
    <ScrollView style={styles.container}>
      <ScrollViewContentNoPadding top>
        <View style={styles.headerContainer}>
          {image && (
            <View style={styles.imageContainer}>
              <Image aria-hidden source={{ uri: image.uri }} style={styles.image} />
            </View>
          )}
          <Text h2 role="heading" style={styles.title} testID={testId`title`}>
            {content.title}
          </Text>
          <Text h3 style={styles.description} testID={testId`description`}>
            {rating.subtitle}
          </Text>
        </View>
      </ScrollViewContentNoPadding>
      <Text h4 role="heading" style={styles.feedbackHeader}>
        {formatLabel(content.wasThisHelpful, { activityType: content.activityTypeMap[activity.type] })}
      </Text>
      <View style={styles.feedbackRow}>
        {renderAnswer(true, helpful ? Icon.HAPPY_ALT : Icon.HAPPY, content.helpful)}
        {renderAnswer(false, helpful === false ? Icon.SAD_ALT : Icon.SAD, content.notHelpful)}
      </View>
      <Text style={styles.pleaseRate}>{content.pleaseRate}</Text>
      {submit.error ? <InlineAlert type="error">{content.failed}</InlineAlert> : null}
      <Button
        disabled={helpful === undefined}
        loading={submit.loading}
        onPress={() => void submit.run()}
        testID={testId`submitButton`}
        title={content.submitButton}
      />
      <ActionPlanBadgeAlert
        badge={reward?.earnedBadge}
        onAlertDismiss={rating.onAlertDismiss}
        visible={reward !== undefined}
      />
    </ScrollView>
  );
}

/** Asks whether an activity was helpful, and leads on to what comes next. */
export function ActionPlanRateActivity() {
  const { actionPlan } = useActiveActionPlan();
  return actionPlan ? <Rating actionPlan={actionPlan} /> : <NoActionPlan />;
}
