/*
 * Draws one step of a plan and the activities in it. The step id comes from the navigation params,
 * and the view model loads that step when the screen gets focus or the member retries. The page
 * then reads the step from the view model and the rows from its extra state. Pressing a row hands
 * the item back to the view model, which opens it.
 */
import { BodyCopy, H2, H3, H5, Icon, IconNames } from '@components';
import { useCallback } from 'react';
import { View } from 'react-native';

import { getStringProp } from '@core/utils';
import { Touchable } from '@ui';

import { useContent, useNavFocusEffect, useNavigationParams, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { sprintf } from '../../utils/sprintf';
import { PlanPage } from '../components/PlanPage';
import { actionPlanStringIDs } from '../data/actionPlanStringIDs';
import { type ActivityItem, ActivityItemStatus } from '../viewModels/ActionPlanStepViewModel';

/**
 * Typed over the whole enum, so a new status does not compile until it has an icon here.
 */
const icons: Record<ActivityItemStatus, IconNames> = {
  [ActivityItemStatus.completed]: IconNames.CIRCLE_CHECKED_INVERSE,
  [ActivityItemStatus.getStarted]: IconNames.CIRCLED_RIGHT,
  [ActivityItemStatus.inProgress]: IconNames.REFRESH,
};

interface ActivityRowProps {
  isFirst: boolean;
  item: ActivityItem;
  onPress: () => void;
}

/**
 * The status picks both the icon and the wording, so the content's progress labels need an entry
 * under each status. The border belongs to the row below it: three rows get two lines, with none
 * above the first.
 */
function ActivityRow({ isFirst, item: { activity, status, title }, onPress }: ActivityRowProps) {
  const { progress } = useContent().actionPlans;
  const styles = useStyles().actionPlans.step;
  return (
    <>
      {!isFirst && <View style={styles.rowBorder} />}
      <Touchable onPress={onPress} style={styles.row} testID={`engagement.actionPlans.activity.${activity.activityId}`}>
        <Icon color={styles.action.color} name={icons[status]} size={24} />
        <View style={styles.rowContent}>
          <H5>{title}</H5>
          <BodyCopy styleOverrides={{ bodyCopy: styles.action }}>{progress[status]}</BodyCopy>
        </View>
      </Touchable>
    </>
  );
}

/** A step of the member's plan, with what they can do for it. */
export function ActionPlanStepScreen(props: Parameters<typeof useNavigationParams>[0]) {
  const stepId = getStringProp(useNavigationParams(props), 'stepId') ?? '';
  const [viewModel, { error, extra, loading }] = useViewModel('actionPlanStep');
  const { progress } = useContent().actionPlans;
  const styles = useStyles().actionPlans.step;
  // Memoised so that its identity changes only with the step or the view model; the focus effect
  // and the retry share it. The promise is dropped on purpose, as the outcome is read from the
  // view model's state.
  const load = useCallback(() => void viewModel.loadStep(stepId), [stepId, viewModel]);
  useNavFocusEffect(load);
  const { step } = viewModel;

  // A step that is not there yet counts as loading, even when the loading flag is already down.
  return (
    <PlanPage error={error} loading={loading || !step} onRetry={load} style={styles.page}>
      {step && (
        <>
          <BodyCopy styleOverrides={{ bodyCopy: styles.action }}>
            {sprintf(progress.stepLabel, step.taskOrder)}
          </BodyCopy>
          <H2>{step.title}</H2>
          <BodyCopy>{progress.challengesTitle}</BodyCopy>
          <H3>{viewModel.getString(actionPlanStringIDs.activityListScreen.activityListTitle)}</H3>
          <View style={styles.container}>
            {extra.items.map((item, index) => (
              <ActivityRow
                isFirst={index === 0}
                item={item}
                key={item.activity.activityId}
                onPress={() => viewModel.openActivity(item)}
              />
            ))}
          </View>
        </>
      )}
    </PlanPage>
  );
}
