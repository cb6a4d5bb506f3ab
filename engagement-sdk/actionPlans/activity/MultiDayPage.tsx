/*
 * Lays out the page that activities of several days share, with the caller's own content as its
 * children. Loading and read errors come in through the page object of useMultiDayActivity, while
 * enrolment, updates and popups are read from the activity view model. The start buttons above and
 * below the content run the same action, and its progress shows up in that view model's state.
 * Once the activity is in progress, the upper button goes and the Enrolled section appears below
 * the content.
 */
import {
  BannerAlert,
  BannerAlertMessage,
  BodyCopy,
  Button,
  ButtonType,
  H2,
  H3,
  ModalLoadingIndicator,
} from '@components';
import { type ReactNode, useMemo } from 'react';
import { View, type ViewStyle } from 'react-native';

import { EngagementRoutes } from '../../contract';
import { useContent, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { sprintf } from '../../utils/sprintf';
import { PlanError } from '../components/PlanError';
import { PlanPage } from '../components/PlanPage';
import { actionPlanStringIDs } from '../data/actionPlanStringIDs';
import { ChallengeRewardDrawer } from './ChallengeRewardDrawer';
import { ChallengeStatusDrawer } from './ChallengeStatusDrawer';
import { ImageIconHeader } from './ImageIconHeader';
import { MultiDayBottomButtonContainer } from './MultiDayBottomButtonContainer';
import { MultiDayPopups } from './MultiDayPopups';
import { TryThisButton } from './TryThisButton';
import type { useMultiDayActivity } from './useMultiDayActivity';

interface MultiDayPageProps extends Pick<ReturnType<typeof useMultiDayActivity>, 'page' | 'stepId'> {
  children: ReactNode;
  /** Under the credit line. */
  copyright: string;
  image?: string;
  /**
   * Whether the caller's content has arrived. It is separate from the loading flag in page, which
   * covers the activity itself.
   */
  isLoaded: boolean;
  style: ViewStyle;
  subtitle?: string;
  title: string;
}

/** What has to be said to a member who is on the activity. */
function Enrolled({ stepId }: Pick<MultiDayPageProps, 'stepId'>) {
  const [viewModel] = useViewModel('actionPlanActivity');
  const { challenge, mealPlan } = useContent().actionPlans;
  const { challenge: challengeStyles, mealPlan: styles } = useStyles().actionPlans;
  const ids = actionPlanStringIDs.challengeScreen;
  // MultiDayBottomButtonContainer makes the same check, so the words about moving on appear
  // together with its button for the next step. Until then the member is offered a way to the
  // other challenges of the step instead.
  if (viewModel.hasEnoughTimeElapsed()) {
    return (
      <View style={styles.moveOnContainer}>
        <H3 styleOverrides={{ h3: styles.moveOnTitle }}>{viewModel.getString(ids.footerTitleEnrolledTxt)}</H3>
        <BodyCopy styleOverrides={{ bodyCopy: styles.moveOnSubtitle }}>{mealPlan.moveOnSubtitle}</BodyCopy>
      </View>
    );
  }
  return (
    <View style={styles.moveOnContainer}>
      <H3 styleOverrides={{ h3: styles.moveOnTitle }}>{viewModel.getString(ids.challengeFooterHeaderTxt)}</H3>
      <BodyCopy styleOverrides={{ bodyCopy: styles.moveOnSubtitle }}>
        {viewModel.getString(ids.challengeFooterBodyTxt)}
      </BodyCopy>
      <Button
        buttonText={challenge.moreChallengesButton}
        onPress={() => viewModel.navigate(EngagementRoutes.ACTION_PLAN_STEP, { params: { stepId } })}
        styleOverrides={challengeStyles.moreChallengesButtonContainer}
        type={ButtonType.SMALL_SECONDARY_ACTIVE}
      />
    </View>
  );
}

/** Says that the activity has begun. */
function StartedAlert({ title }: { title: string }) {
  const [, { extra }] = useViewModel('actionPlanActivity');
  const { multiDay } = useContent().actionPlans;
  const { startedAt } = extra;
  // The end of the display time is counted from startedAt and not from the render, so drawing the
  // page again does not prolong the alert. The memo keeps the same message object until the texts,
  // the title or the start time change. Without a start time there is no message.
  const message = useMemo(
    () =>
      startedAt
        ? new BannerAlertMessage({
            body: sprintf(multiDay.successModalBody, title),
            showUntilTime: startedAt + BannerAlertMessage.defaultDurationMS,
            title: multiDay.successModalTitle,
          })
        : undefined,
    [multiDay, startedAt, title],
  );
  return <BannerAlert message={message} />;
}

/** The page of an activity that lasts several days. */
export function MultiDayPage({ children, copyright, image, isLoaded, page, stepId, ...texts }: MultiDayPageProps) {
  const [viewModel, { extra }] = useViewModel('actionPlanActivity');
  const { multiDay } = useContent().actionPlans;
  const { challenge } = useStyles().actionPlans;
  const { subtitle, title } = texts;
  // Goes through tryActivity, whereas the retry after a failed update calls startActivity
  // directly.
  const start = () => void viewModel.tryActivity();

  // Activity and content load independently, so the page waits for both: with the activity ready
  // and the content still undefined, it keeps loading. The popups, drawers, alert and busy
  // indicator stand beside PlanPage because it leaves out its children while it waits or shows an
  // error.
  return (
    <>
      <PlanPage {...page} loading={page.loading || !isLoaded} style={texts.style}>
        <ImageIconHeader image={image} onPressIcon={() => viewModel.setChallengeRewardPopup(true)} />
        <H2>{title}</H2>
        {subtitle ? <BodyCopy>{subtitle}</BodyCopy> : null}
        {extra.updateError && (
          <PlanError error={extra.updateError} isUpdate onPress={() => void viewModel.startActivity()} />
        )}
        {!extra.inProgress && <TryThisButton onPress={start} text={multiDay.tryThisButton} />}
        {children}
        {extra.inProgress && <Enrolled stepId={stepId} />}
        <MultiDayBottomButtonContainer image={image} onPressStartChallenge={start} />
        <BodyCopy styleOverrides={{ bodyCopy: challenge.copyrightContainer }}>{copyright}</BodyCopy>
      </PlanPage>
      <MultiDayPopups />
      <ChallengeRewardDrawer />
      <ChallengeStatusDrawer image={image} title={title} />
      <StartedAlert title={title} />
      <ModalLoadingIndicator isVisible={extra.updating} />
    </>
  );
}
