/*
 * Shows the active plan on the dashboard: the date, a card with the progress, a row for what comes
 * next and a link for choosing another plan. Whether all tasks are completed decides both the
 * action of the card and the content of the row. Presses are tracked first and then passed to the
 * header card view model, which carries them out.
 */
import { BodyCopy, BodyLink, Icon, IconNames, IllustrationCard, IllustrationCardType } from '@components';
import { View } from 'react-native';

import { Touchable } from '@ui';

import { useContent, useLocale, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { TAVRIN_ANALYTICS } from '../../tags';
import { getContentImage } from '../../utils/contentImage';
import { sprintf } from '../../utils/sprintf';
import type { ActionPlan, Task } from '../data/ActionPlan';
import type { ActionPlanMasterData } from '../data/ActionPlanMasterData';

interface ActionPlanHeaderCardProps {
  data: ActionPlanMasterData;
  /**
   * May be absent. A plan with tasks still open then has no row under its card.
   */
  nextTask?: Task;
  plan: ActionPlan;
}

interface NextStepProps {
  content: string;
  icon: IconNames;
  onPress: () => void;
  title: string;
}

/**
 * Serves two purposes: the next task of a running plan, or the invitation to rate a completed one.
 */
function NextStep({ content, icon, onPress, title }: NextStepProps) {
  const styles = useStyles().actionPlans.headerCard;
  return (
    <Touchable onPress={onPress} style={styles.stepContainer} testID="engagement.actionPlans.nextStep">
      <View style={styles.iconContainer}>
        <Icon name={icon} style={styles.icon} />
      </View>
      <View style={styles.stepTexts}>
        <BodyCopy styleOverrides={{ bodyCopy: styles.stepTitle }}>{title}</BodyCopy>
        <BodyCopy styleOverrides={{ bodyCopy: styles.content }}>{content}</BodyCopy>
      </View>
    </Touchable>
  );
}

/**
 * Gives day and month in the order of the locale, without a year: 5 March is "March 5" in en-US
 * and "5 de marzo" in es-US. The date is taken at each render, so a card left open past midnight
 * changes only when it is drawn again.
 */
const formatToday = (locale: string) =>
  new Intl.DateTimeFormat(locale, { day: 'numeric', month: 'long' }).format(new Date());

/** The plan that the member is on, and the step that comes next. */
export function ActionPlanHeaderCard({ data, nextTask, plan }: ActionPlanHeaderCardProps) {
  const [viewModel] = useViewModel('actionPlanHeaderCard');
  const { carousel, progress } = useContent().actionPlans;
  const locale = useLocale();
  const styles = useStyles().actionPlans.headerCard;
  const { headerCard } = carousel;
  const today = formatToday(locale);
  // Builds a press handler, and nothing is tracked until that handler runs. The name "View" gives
  // "My Health Dashboard - My Action Plan - View". These names are fixed English, so the tracking
  // does not vary with the language of the labels.
  const pressing = (button: string, onPress: () => void) => () => {
    viewModel.track(TAVRIN_ANALYTICS.SCREEN.DASHBOARD, `My Health Dashboard - My Action Plan - ${button}`);
    onPress();
  };
  // Shared by the link at the bottom and, once all tasks are completed, by the button of the card,
  // so both are tracked under one name.
  const change = pressing('Try a New One', () => viewModel.handleActionPlanChange());

  // With 2 of 5 tasks completed, the top text is filled with 2 and 5, and the card button leads to
  // the progress. With 5 of 5 the button changes the plan, and the row below shows the feedback
  // text and leads to the rating. The general button text steps in when the plan has none of its
  // own.
  return (
    <View style={styles.rootContainer}>
      <BodyCopy styleOverrides={{ bodyCopy: styles.todaysDate }}>{sprintf(carousel.todayHeader, today)}</BodyCopy>
      <BodyCopy styleOverrides={{ bodyCopy: styles.readyForHealthierYou }}>{headerCard.comment}</BodyCopy>
      <IllustrationCard
        backgroundImage={getContentImage(plan.images.progress)}
        buttonText={plan.getDashboardButtonText(data.widget) || headerCard.buttonText}
        content={plan.widgetSubtitle}
        onPressButton={
          plan.allTasksAreCompleted ? change : pressing('View', () => viewModel.handleActionPlanProgress())
        }
        percentComplete={plan.percentComplete}
        title={plan.getDashboardTitle(carousel)}
        topText={sprintf(progress.stepsProgress, plan.tasksCompleted, plan.totalTasks)}
        type={IllustrationCardType.LARGE_HORIZONTAL_CENTER}
      />
      {plan.allTasksAreCompleted ? (
        <NextStep
          content={data.widget.feedbackText.join('\n')}
          icon={IconNames.THUMB_UP}
          onPress={pressing('Rate', () => viewModel.handleActionPlanRates())}
          title={plan.planName}
        />
      ) : (
        nextTask && (
          <NextStep
            content={nextTask.description}
            icon={IconNames.ANGLE_RIGHT}
            onPress={pressing('Next Step', () => viewModel.handleMoveToActionPlan(nextTask))}
            title={nextTask.title}
          />
        )
      )}
      <View>
        <BodyCopy styleOverrides={{ bodyCopy: styles.notLovingYourPlan }}>{headerCard.notLovingYourPlan}</BodyCopy>
        <BodyLink onPress={change}>{headerCard.tryANewOne}</BodyLink>
      </View>
    </View>
  );
}
