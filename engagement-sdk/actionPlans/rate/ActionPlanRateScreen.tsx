/*
 * Collects a star rating for the active plan, hands it on when Continue is pressed and shows the
 * reward that comes back. The screen component loads the data on focus and leaves the loading and
 * error states to PlanPage, while the inner component draws the form. Both ask useViewModel for
 * the same key and keep no state of their own: presses go to the view model, and the rating,
 * update error and reward are read from `extra`.
 */
import { BodyCopy, Button, ButtonType, H2, H3, InlineAlert, ModalLoadingIndicator } from '@components';
import { useCallback } from 'react';
import { Image, ImageBackground, View } from 'react-native';

import { useContent, useNavFocusEffect, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { getContentImage } from '../../utils/contentImage';
import { PlanError } from '../components/PlanError';
import { PlanPage } from '../components/PlanPage';
import { actionPlanStringIDs } from '../data/actionPlanStringIDs';
import { ActionPlanRewardDrawer } from './ActionPlanRewardDrawer';
import { Stars } from './Stars';

const { listScreen, rateActivityScreen } = actionPlanStringIDs;

function PlanRating() {
  const [viewModel, { activeActionPlan: plan, data, extra }] = useViewModel('actionPlanRate');
  const { carousel, progress } = useContent().actionPlans;
  const styles = useStyles().actionPlans.rate;
  // Both values are checked here because the code below reads their fields directly. The hooks
  // stand above this return, since React needs the same hooks in the same order on each render.
  if (!plan || !data) {
    return (
      <InlineAlert type="error">
        <BodyCopy>{progress.somethingWrong}</BodyCopy>
      </InlineAlert>
    );
  }
  // Shared by the Continue button and the retry in PlanError, so a retry takes the same path as
  // the first press.
  const submit = () => void viewModel.onContinuePressed();
  return (
    <>
      <ImageBackground
        resizeMode="cover"
        source={getContentImage(data.images.confettiBackground)}
        style={styles.accomplishmentContainer}
      >
        <Image aria-hidden source={getContentImage(plan.images.current)} style={styles.image} />
      </ImageBackground>
      <View style={styles.container}>
        <H2 styleOverrides={{ h2: styles.accomplishmentHeader }}>{plan.getDashboardTitle(carousel)}</H2>
        <BodyCopy styleOverrides={{ bodyCopy: { textAlign: 'center' } }}>
          {`${progress.completed}: ${plan.planName}`}
        </BodyCopy>
        <H3 styleOverrides={{ h3: { textAlign: 'center' } }}>
          {data.widget.feedbackText[0] ?? viewModel.getString(rateActivityScreen.provideFeedbackTxt)}
        </H3>
        <Stars rating={extra.rating} starPressed={(star) => viewModel.onStarPressed(star)} styles={styles} />
        {extra.updateError && <PlanError error={extra.updateError} isUpdate onPress={submit} />}
        <Button
          buttonText={viewModel.getString(listScreen.continueBtnTxt)}
          onPress={submit}
          styleOverrides={styles.button}
          testID="engagement.actionPlans.ratePlan"
          type={extra.rating ? ButtonType.LARGE_PRIMARY_ACTIVE : ButtonType.LARGE_PRIMARY_INACTIVE}
        />
      </View>
    </>
  );
}

/** The member rates the whole plan once its last step is done. */
export function ActionPlanRateScreen() {
  const [viewModel, { error, extra, loading }] = useViewModel('actionPlanRate');
  const styles = useStyles().actionPlans.rate;
  // The function stays the same while the view model does, so the focus effect is not given a new
  // callback on each render. PlanPage uses it again for its retry.
  const load = useCallback(() => void viewModel.loadPlanRate(), [viewModel]);
  useNavFocusEffect(load);
  return (
    <>
      <PlanPage error={error} loading={loading} onRetry={load} style={styles.container}>
        <PlanRating />
      </PlanPage>
      <ActionPlanRewardDrawer {...extra.reward} onClosePressed={() => viewModel.onRewardDrawerClosePressed()} />
      <ModalLoadingIndicator isVisible={extra.updating} />
    </>
  );
}
