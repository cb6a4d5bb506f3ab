/*
 * Asks a yes-or-no question about one activity, sends the answer on Continue and shows the reward.
 * The activity id comes from the navigation parameters and drives the load on focus; after that
 * the image, the texts and the choices are read from the 'activityRate' view model, which each
 * part asks for itself. Presses go back to that view model, and the update error, the busy overlay
 * and the reward drawer are drawn from `extra`.
 */
import { BodyCopy, Button, ButtonType, ComponentLoadingIndicator, H2, H5 } from '@components';
import { useCallback } from 'react';
import { ActivityIndicator, Image, View } from 'react-native';

import { getStringProp } from '@core/utils';
import { ScrollView, Touchable } from '@ui';

import { ApiErrorInlineAlert } from '../../components/ApiErrorInlineAlert';
import {
  useColorScheme,
  useContent,
  useNavFocusEffect,
  useNavigationParams,
  useStyles,
  useSvgs,
} from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { PlanError } from '../components/PlanError';
import { ActionPlanRewardDrawer } from './ActionPlanRewardDrawer';

function ActivityImage({ image }: { image?: string }) {
  const [viewModel] = useViewModel('activityRate');
  const styles = useStyles().activity.rate;
  // An image named in the navigation parameters wins over the view model's own. With neither,
  // nothing is drawn, so no empty frame is left.
  const uri = image ?? viewModel.rateActivityImage;
  return uri ? (
    <View style={styles.imageContainer}>
      <Image accessible accessibilityLabel={viewModel.rateActivityTitle} source={{ uri }} style={styles.roundedImage} />
    </View>
  ) : null;
}

function Accomplishment() {
  const [viewModel] = useViewModel('activityRate');
  const styles = useStyles().activity.rate;
  // A plain function that returns elements, not a component. A component defined here would be a
  // new type on each render, and React would mount its text afresh each time. The line doubles as
  // its testID, so tests that look it up depend on the wording.
  const text = (line: string) => (
    <BodyCopy accessibilityLabel={line} styleOverrides={{ bodyCopy: styles.accomplishmentText }} testID={line}>
      {line}
    </BodyCopy>
  );
  return (
    <View style={styles.accomplishmentContainer}>
      <H2 styleOverrides={{ h2: styles.accomplishmentHeader }}>{viewModel.rateActivityTitle}</H2>
      {text(viewModel.youCompletedText)}
      {text(viewModel.activityDescription)}
    </View>
  );
}

function Rating() {
  const [viewModel] = useViewModel('activityRate');
  const { rate } = useContent().dashboard.activity.content;
  const { FaceFrown, FaceSmile } = useSvgs();
  const primary = useColorScheme().actionPlans.headerCard.iconContainerBackgroundColor;
  const styles = useStyles().activity.rate;
  // Only the first feedback entry supplies the question. An activity with an empty feedback list
  // gets a blank heading instead of an error.
  const question = viewModel.activity?.feedback[0]?.question ?? '';
  // `as const` keeps each row a tuple, so the destructuring in the map below gets the exact type
  // of each position. Without it the rows would widen to arrays of mixed values. The last item
  // serves as React key and as the end of the testID, as in engagement.activityRate.yes.
  const choices = [
    [FaceSmile, rate.yes, viewModel.isRatedGood, () => viewModel.onChooseRatingGood(), 'yes'],
    [FaceFrown, rate.no, viewModel.isRatedBad, () => viewModel.onChooseRatingBad(), 'no'],
  ] as const;

  return (
    <View style={styles.rating}>
      <H5 style={styles.ratingText}>{question}</H5>
      <View accessibilityLabel={question} role="radiogroup" style={styles.faceContainer}>
        {choices.map(([Face, label, selected, onPress, id]) => (
          <Touchable
            accessibilityLabel={label}
            aria-checked={selected}
            key={id}
            onPress={onPress}
            role="radio"
            style={styles.face}
            testID={`engagement.activityRate.${id}`}
          >
            <Face color={selected ? primary : undefined} filled={selected} />
            <BodyCopy styleOverrides={{ bodyCopy: selected ? { color: primary } : styles.faceLabel }}>{label}</BodyCopy>
          </Touchable>
        ))}
      </View>
      <BodyCopy styleOverrides={{ bodyCopy: styles.ratingText }}>{viewModel.rateActivityRequest}</BodyCopy>
    </View>
  );
}

/** Asks whether an activity has helped, and shows what it has earned. */
export function ActivityRateScreen(props: Parameters<typeof useNavigationParams>[0]) {
  const params = useNavigationParams(props);
  const activityId = getStringProp(params, 'activityId') ?? '';
  const [viewModel, { error, extra, loading }] = useViewModel('activityRate');
  const { errors, loading: loadingText, tryAgain } = useContent().dashboard.activity;
  const { actionPlans, activity: styles } = useStyles();
  // Depends on the activity id too, so opening the screen for another activity yields a new
  // callback that loads that one.
  const load = useCallback(() => void viewModel.loadActivityRate(activityId), [activityId, viewModel]);
  useNavFocusEffect(load);
  const submit = () => void viewModel.onContinuePressed();

  // Loading is tested before the error and the missing activity; otherwise the error page could
  // show while the first load is still running. All hooks have already run by this point, so the
  // early returns do not change their order.
  if (loading) return <ComponentLoadingIndicator isVisible loadingText={loadingText} />;
  // A link may name an activity that the member's plan does not have.
  if (error || !viewModel.activity) {
    // Reached with or without an error object: a load can succeed and still find no such activity.
    // The retry repeats the load with the same id.
    return (
      <View style={actionPlans.page}>
        <ApiErrorInlineAlert
          apiErrorProps={{
            apiErrorResponse: error,
            defaultErrorLabel: 'emptyUnknownGet',
            errorContent: errors.apiErrors,
            reloadButtonText: tryAgain,
          }}
          onPress={load}
        />
      </View>
    );
  }
  return (
    <>
      <ScrollView styles={{ contentContainer: { ...actionPlans.page, ...styles.rate.container } }}>
        <ActivityImage image={getStringProp(params, 'image')} />
        <Accomplishment />
        <Rating />
        {extra.updateError && <PlanError error={extra.updateError} isUpdate onPress={submit} />}
        <View aria-disabled={viewModel.isUnrated} style={viewModel.isUnrated && { opacity: 0.5 }}>
          <Button
            buttonText={viewModel.continueButtonText}
            onPress={submit}
            styleOverrides={styles.rate.button}
            testID="engagement.activityRate.continue"
            type={ButtonType.LARGE_PRIMARY_ACTIVE}
          />
        </View>
      </ScrollView>
      <ActionPlanRewardDrawer {...extra.reward} onClosePressed={() => viewModel.onRewardDrawerClosePressed()} />
      {extra.updating && (
        <View style={styles.rate.updating}>
          <ActivityIndicator accessibilityLabel={loadingText} color="white" size="large" />
        </View>
      )}
    </>
  );
}
