/*
 * Shows one step of a care plan with its article, a nurse line and a button that marks it done.
 * The step is looked up in the current plan from the route parameters, so the button follows the
 * plan when its status changes. The article has a view model of its own; once a link has put
 * another in its place, the heading takes that title and the button goes, as the text is no longer
 * the step's. With neither step nor topic, the goals are shown instead.
 */
import { BodyCopy, Button, ButtonType, H2, InlineAlert } from '@components';
import { useCallback, useEffect, useRef } from 'react';
import { type HostInstance, View } from 'react-native';

import { getStringProp, hasProp } from '@core/utils';
import { FocusTarget } from '@platform/accessibility/FocusTarget';
import { ScrollView, useStep } from '@ui';

import { EngagementRoutes } from '../../contract';
import { useContent, useNavigationParams, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { useLoadOnOpen } from '../../programs/special/useLoadOnOpen';
import { NurseLine } from '../../questionnaires/welcome/nurseLine';
import { CarePlanArticle } from '../article/CarePlanArticle';
import { useArticle } from '../article/useArticle';
import { CarePlanGoals } from '../goals/CarePlanGoals';
import { isDone, stepsOf, topicIdOf } from '../goalStatus';
import { CarePlanAnalytics } from '../tags';
import { usePlan } from '../usePlan';

type ScreenProps = Parameters<typeof usePlan>[0];

/** The step that the member has pressed, as it is now. */
function useOpenStep(props: ScreenProps) {
  const params = useNavigationParams(props);
  const { plan, state, viewModel } = usePlan(props);
  const topicId = getStringProp(params, 'topicId') ?? '';
  // The parameters may carry the pressed step as data, but only its id is used, since its status
  // may have changed since the press.
  const id = hasProp(params, 'data') ? getStringProp(params.data, 'interventionId') : undefined;
  // An id wins over the topic: if two steps share an article, only the id can tell them apart,
  // while a search by topic takes the first.
  const step = stepsOf(plan).find((each) => (id ? each.interventionId === id : topicIdOf(each) === topicId));
  return { plan, state, step, topicId, viewModel };
}

function DoneButton(props: ScreenProps) {
  const { plan, state, step, viewModel } = useOpenStep(props);
  const texts = useContent().carePlan.carePlanGoalDetailsContent;
  const styles = useStyles().carePlan.carePlanGoalDetails;
  // There is no step while the plan is missing, or when the plan holds none that fits the
  // parameters.
  if (!step) return null;
  // A finished step keeps a button, but one without onPress, so it cannot be sent again from here.
  if (isDone(step)) {
    return (
      <Button
        accessibilityLabel={texts.buttonAccLabel}
        buttonText={texts.completedButtonText}
        styleOverrides={styles.disbledButton}
        testID="engagement.carePlans.completed"
        type={ButtonType.LARGE_PRIMARY_INACTIVE}
      />
    );
  }
  // Inactive while an update is running, and for an emulated user the whole time.
  const canFinish = !state.updating && !viewModel.isEmulatedUser;
  // The view model keeps the id of the step that failed, so the message shows at that step and not
  // at another one opened later.
  return (
    <>
      {state.failedStep === step.interventionId && (
        <InlineAlert type="error">
          <BodyCopy>{texts.updateError}</BodyCopy>
        </InlineAlert>
      )}
      <Button
        buttonText={texts.doneButtonText}
        onPress={() => void viewModel.completeStep(step, plan?.programCode)}
        styleOverrides={styles.enabledButton}
        testID="engagement.carePlans.done"
        type={canFinish ? ButtonType.LARGE_PRIMARY_ACTIVE : ButtonType.LARGE_PRIMARY_INACTIVE}
      />
    </>
  );
}

/** A step of a care plan: its article, and the button that says that it is done. */
export function CarePlanGoalDetails(props: ScreenProps) {
  const { step, topicId, viewModel } = useOpenStep(props);
  const [nurseLine] = useViewModel('questionnaireWelcome');
  const styles = useStyles().carePlan.carePlanGoalDetails;
  const { track } = viewModel;

  // The hours are in the member's language.
  useLoadOnOpen(useCallback(() => void nurseLine.getNurseContent(), [nurseLine]));
  // Runs on opening and whenever the topic changes, so that the outcome of an earlier update is
  // not carried over to this step.
  useEffect(() => viewModel.clearUpdate(), [topicId, viewModel]);
  const { isOther, title } = useArticle(topicId);
  const headingRef = useRef<HostInstance>(null);
  // Gets an empty string for the step's own article and the title for a linked one, so its value
  // changes when a link is followed and again on the way back.
  const pressGuard = useStep(isOther ? title : '', headingRef);
  // The hooks stay above the early return that follows, since React needs the same hooks in the
  // same order on each render.
  useEffect(
    () => track(EngagementRoutes.CAREPLAN_GOAL_DETAILS, CarePlanAnalytics.CAREPLAN_ARTICLE, undefined, 'trackState'),
    [track],
  );

  // A bare link names no step.
  if (!step && !topicId) return <CarePlanGoals {...props} />;
  // Undefined while the step is not found or the linked title is missing; the heading is then left
  // out.
  const heading = isOther ? title : step?.memberText;
  return (
    <>
      <ScrollView styles={{ contentContainer: styles.rootContainer }}>
        {heading ? (
          <FocusTarget ref={headingRef}>
            <H2 maxFontSizeMultiplier={1.4}>{heading}</H2>
          </FocusTarget>
        ) : null}
        <CarePlanArticle />
        <View style={styles.buttonsContainer}>
          {!isOther && <DoneButton {...props} />}
          <NurseLine onPress={() => track(EngagementRoutes.CAREPLAN_GOAL_DETAILS, CarePlanAnalytics.TALK_NURSE_LINK)} />
        </View>
      </ScrollView>
      {pressGuard}
    </>
  );
}
