/*
 * Shows the star rating for a whole plan, with two buttons that both submit it and an alert for
 * what was earned. The exported screen lets Rating render only when there is an active plan.
 * Rating draws on useActionPlanRatePlan, which holds the stars, sends them and leaves the plan
 * screens, either straight away or once the alert is dismissed.
 */
import { Image, View } from 'react-native';

import { formatLabel } from '@core/format';
import { Button, InlineAlert, ScrollView, ScrollViewContentNoPadding, StarRating, Text } from '@ui';

import { ActionPlanBadgeAlert } from '../../components/plans/ActionPlanBadgeAlert';
import { NoActionPlan } from '../../components/plans/NoActionPlan';
import { type ActiveActionPlan, useActiveActionPlan } from '../../hooks/useActiveActionPlan';
import { isIllustration } from '../../illustrations';
import { useActionPlanRatePlan } from './useActionPlanRatePlan';

/**
 * Takes the plan as a prop, so neither the hook nor the description has to deal with a missing
 * one.
 */
function Rating({ actionPlan }: { actionPlan: ActiveActionPlan }) {
  const plan = useActionPlanRatePlan(actionPlan);
  // The picture is a name that stands for either an illustration or an image. isIllustration
  // decides which getter receives it, and without a name the whole picture container is left out.
  const { content, getIllustration, getImage, picture, rating, reward, styles, submit, testId } = plan;

  // Both buttons wait for a rating. While a submission runs, the first shows its loading state and
  // the second is disabled, since they share one submit action. A failed submission shows the
  // error above them and keeps the chosen stars, so the member can press again.
  return (
    <ScrollView>
      <ScrollViewContentNoPadding top>
        <View style={styles.headerContainer}>
          {picture && (
            <View style={styles.imageContainer}>
              {isIllustration(picture) ? (
                getIllustration(picture, { style: styles.illustrationImage })
              ) : (
                <Image aria-hidden source={getImage(picture)} style={styles.image} />
              )}
            </View>
          )}
          <Text h1 role="heading" style={styles.title} testID={testId`title`}>
            {content.header}
          </Text>
          <Text h5 style={styles.description} testID={testId`description`}>
            {formatLabel(content.description, { planType: content.planTypeMap[actionPlan.category] })}
          </Text>
        </View>
      </ScrollViewContentNoPadding>
      <View style={styles.feedbackContainer}>
        <Text h4 role="heading" style={styles.feedbackHeader}>
          {content.pleaseRateHeader}
        </Text>
        <Text bodySmall style={styles.feedbackDescription}>
          {content.pleaseRate}
        </Text>
        <View style={styles.starContainer}>
          <StarRating maxRating={5} onChange={plan.setRating} rating={rating} size={24} />
        </View>
        <View style={styles.buttonContainer}>
          {submit.error ? <InlineAlert type="error">{content.failed}</InlineAlert> : null}
          <Button
            disabled={rating === undefined}
            loading={submit.loading}
            onPress={plan.onNewPlanPress}
            testID={testId`submitButton`}
            title={content.newPlanButton}
          />
          <Button
            disabled={rating === undefined || submit.loading}
            inverted
            onPress={plan.onDashboardPress}
            testID={testId`submitButton`}
            title={content.dashboardButton}
          />
        </View>
      </View>
      <ActionPlanBadgeAlert
        badge={reward?.earnedBadge}
        onAlertDismiss={plan.onAlertDismiss}
        visible={reward !== undefined}
      />
    </ScrollView>
  );
}

/** Asks for stars for a whole plan, which ends it. */
export function ActionPlanRatePlan() {
  // The plan can be absent here, in which case the rating hook is not run at all.
  const { actionPlan } = useActiveActionPlan();
  return actionPlan ? <Rating actionPlan={actionPlan} /> : <NoActionPlan />;
}
